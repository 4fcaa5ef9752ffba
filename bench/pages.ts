import { expect, test } from '../e2e/app';
import { openChats, openConversation, textToMaya } from '../e2e/chatSteps';
import { chooseInMenu, homePlate, openAs, press, swipe } from '../e2e/steps';
import { framesWhile, scrollThrough } from './inPage';
import { line, mb, memoryOf, slowDown, smoothness, speedUp } from './report';

/** What lies beyond the home feed: a long conversation, short videos, and many pages, one after the other. */

const MESSAGES = 2000;
const SECONDS = 15;
const REELS = 10;
const PAGES = 50;

test.use({ actionTimeout: 10_000 });

test('a long conversation and short videos on a slow phone', async ({ page, server }) => {
  for (let count = 1; count <= MESSAGES; count += 1)
    await server.chat(
      'kofi',
      'sendMessage',
      textToMaya(`Reason ${count} to watch that game again`),
    );
  const phone = await page.context().newCDPSession(page);
  const scroll = async () => {
    await expect(page.getByRole('article').first()).toBeVisible();
    await slowDown(page, phone);
    const frames = await page.evaluate(scrollThrough, { seconds: SECONDS });
    await speedUp(phone);
    return frames;
  };
  const swipeThrough = async () => {
    const frames = page.evaluate(framesWhile, 1000 * REELS);
    for (let count = 0; count < REELS; count += 1) {
      await swipe(page, 600, -400);
      await page.waitForTimeout(500);
    }
    return frames;
  };

  await openChats(page);
  await openConversation(page, 'KofiOnAir');
  const chat = await scroll();
  await press(page, 'Back');
  await press(page, 'Back');
  await chooseInMenu(page, 'Varno Sports TV');
  await slowDown(page, phone);
  await page
    .getByRole('button', { name: /views$/ })
    .first()
    .click();
  const reels = await swipeThrough();
  await speedUp(phone);

  await page.goto('/bench/?conversation');
  const plainChat = await scroll();
  await page.goto('/bench/?videos');
  // The app had long begun, too.
  await page.waitForFunction(() => document.querySelector('video')!.currentTime > 0);
  await slowDown(page, phone);
  const plainReels = await swipeThrough();
  console.log(
    [
      '',
      ...smoothness(`A conversation of ${MESSAGES} messages`, chat, plainChat, 200),
      ...smoothness('Short videos', reels, plainReels, 200),
    ].join('\n'),
  );
});

test('pages that are left give their memory back', async ({ page }) => {
  await openAs(page, 'maya');
  await expect(page.getByRole('article').first()).toBeVisible();
  const phone = await page.context().newCDPSession(page);
  const openAndLeave = async (name: string | RegExp) => {
    await press(page, name);
    await page.waitForLoadState('networkidle');
    await press(page, 'Back');
    await expect(homePlate(page)).toBeInViewport();
  };
  const round = [/^Comment, /, /^Chat/, /^Notifications/, 'Search'];

  // Whatever is kept on purpose is there after the first visits.
  for (const name of round) await openAndLeave(name);
  const before = await memoryOf(page, phone);
  for (let count = 0; count < PAGES; count += 1) await openAndLeave(round[count % round.length]);
  const after = await memoryOf(page, phone);
  console.log(
    line(
      `Memory before and after ${PAGES} pages`,
      `${mb(before)}, ${mb(after)}`,
      after <= 1.2 * before,
      'at most a fifth more',
    ),
  );
});
