import { expect, test } from '../e2e/app';
import { openChats, openConversation, textToMaya } from '../e2e/chatSteps';
import { chooseInMenu, homePlate, openAs, press, swipe } from '../e2e/steps';
import { framesWhile, scrollThrough } from './inPage';
import { SLOWDOWN, line, mb, memoryOf, ms } from './report';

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

  await openChats(page);
  await openConversation(page, 'KofiOnAir');
  await expect(page.getByRole('article').first()).toBeVisible();
  await phone.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const chat = await page.evaluate(scrollThrough, { seconds: SECONDS });
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await press(page, 'Back');
  await press(page, 'Back');

  await chooseInMenu(page, 'Varno Sports TV');
  await page
    .getByRole('button', { name: /views$/ })
    .first()
    .click();
  await phone.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const watched = page.evaluate(framesWhile, 1000 * REELS);
  for (let count = 0; count < REELS; count += 1) {
    await swipe(page, 600, -400);
    await page.waitForTimeout(500);
  }
  const reels = await watched;

  const isSmooth = ({ rate, longest }: typeof reels) => rate >= 50 && longest <= 200;
  const figures = ({ rate, longest }: typeof reels) =>
    `${rate.toFixed(1)} frames a second, the longest ${ms(longest)}`;
  const aim = 'at least 50, and at most 200 ms';
  console.log(
    [
      '',
      line(`A conversation of ${MESSAGES} messages`, figures(chat), isSmooth(chat), aim),
      line('Short videos', figures(reels), isSmooth(reels), aim),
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
