import { expect, test, type Page } from './app';
import {
  askServer,
  chooseInMenu,
  control,
  field,
  holdBack,
  logIn,
  openAs,
  openAsGuest,
  press,
  swipe,
} from './steps';

const DOG = 'He has been ready since Thursday';
const BALL = 'Eight seconds on one finger.';
const HOT_DOGS = 'Lot C, 9 a.m. Kick-off is at four.';

const open = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`^${title}.*views$`) }).click();

const reel = (page: Page, title: string) => page.getByRole('group', { name: title });

/** The film of each reel that plays, and whether it is heard. */
const playing = (page: Page) =>
  page.evaluate(() =>
    Array.from(document.querySelectorAll('video'))
      .filter(({ paused, currentTime }) => !paused && currentTime > 0)
      .map(({ currentSrc, muted }) => currentSrc.split('/').at(-2) + (muted ? ', muted' : '')),
  );

const plays = (page: Page, ...films: string[]) =>
  expect.poll(() => playing(page), { message: 'what plays' }).toEqual(films);

const swipeOn = (page: Page) => swipe(page, 600, -400);

test('one short video plays at a time; a tap mutes it, and a finger that rests stops it', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Varno Sports TV');
  await open(page, DOG);
  await plays(page, 'game-day');
  await swipeOn(page);
  await plays(page, 'one-finger');
  // It plays before it has come to rest.
  await expect(reel(page, BALL)).toBeInViewport({ ratio: 1 });

  await page.mouse.click(200, 300);
  await expect(page.getByRole('status', { name: 'Muted' })).toBeVisible();
  await plays(page, 'one-finger, muted');
  await page.mouse.move(200, 300);
  await page.mouse.down();
  await plays(page);
  await page.mouse.move(201, 304, { steps: 4 });
  await plays(page);
  await page.mouse.up();
  await plays(page, 'one-finger, muted');

  await control(reel(page, BALL), 'Comment').click();
  await plays(page);
  await press(page, 'Back');
  await plays(page, 'one-finger, muted');
  await press(page, 'Back');
  await plays(page);
});

test('a short video that something else has stopped can be played on', async ({ page }) => {
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Varno Sports TV');
  await open(page, DOG);
  await plays(page, 'game-day');
  // As a phone does it for a call.
  await page.evaluate(() => document.querySelectorAll('video').forEach((video) => video.pause()));
  await reel(page, DOG).getByRole('button', { name: 'Play' }).click();
  await plays(page, 'game-day');
});

test('a lost network says so, and brings the lost page when it returns', async ({
  page,
  context,
}) => {
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Varno Sports TV');
  await open(page, DOG);
  await expect(reel(page, HOT_DOGS)).toBeAttached();
  await plays(page, 'game-day');
  const pages: number[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/varnoTvDetails')) pages.push(request.postDataJSON().page);
  });

  await context.setOffline(true);
  for (const title of [BALL, HOT_DOGS, 'Thirty-eight saves', 'CHAMPIONS!!!']) {
    await swipeOn(page);
    await expect(reel(page, title)).toBeInViewport({ ratio: 1 });
  }
  const notice = reel(page, 'CHAMPIONS!!!').getByText('No Internet Connection');
  await expect(notice).toBeInViewport();
  expect(pages).toEqual([2]);

  await context.setOffline(false);
  await plays(page, 'champions');
  await expect(notice).toBeHidden();
  await expect(reel(page, 'CHAMPIONS!!!')).toBeInViewport({ ratio: 1 });
  expect(pages).toEqual([2, 2]);
  await swipeOn(page);
  await plays(page, 'bat-swing');
});

test('a guest who likes a short video logs in, and is back at it', async ({ page }) => {
  await openAsGuest(page);
  await page.getByRole('link', { name: 'Varno Sports TV' }).click();
  await open(page, DOG);
  await plays(page, 'game-day');
  await swipeOn(page);
  await plays(page, 'one-finger');
  await expect(reel(page, BALL)).toBeInViewport({ ratio: 1 });
  const like = control(reel(page, BALL), 'Like');
  await like.click();
  await press(page, 'Log In');
  await expect(field(page, 'Email')).toBeVisible();
  await plays(page);

  await logIn(page, 'maya');
  await plays(page, 'one-finger');
  await expect(like).toHaveAttribute('aria-pressed', 'false');
  await like.click();
  await expect(like).toHaveAttribute('aria-pressed', 'true');
});

test('a like stays, however late the server tells of the video', async ({ page, server }) => {
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Varno Sports TV');
  await open(page, DOG);
  const like = control(reel(page, DOG), 'Like');
  await like.click();
  await server.delay('/varnotv/', 60_000);
  await server.delay('/varnotv/varnoTvDetails', 60_000);
  await press(page, 'Back');
  await open(page, DOG);
  await expect(like).toHaveAccessibleName('Like, 52');
  await expect(like).toHaveAttribute('aria-pressed', 'true');
});

test('on a slow line the last tap on a like counts', async ({ page }) => {
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Varno Sports TV');
  await open(page, DOG);
  const like = control(reel(page, DOG), 'Like');
  const letGo = await holdBack(page, '/varnotv/like');
  const [isLiked, isUnliked] = [/varnotv\/like/, /varnotv\/unlike/].map((path) =>
    page.waitForResponse(path),
  );
  await like.click();
  await expect(async () => {
    await like.click();
    await expect(like).toHaveAttribute('aria-pressed', 'false', { timeout: 100 });
  }).toPass();
  letGo();
  await Promise.all([isLiked, isUnliked]);
  await page.reload();
  await chooseInMenu(page, 'Varno Sports TV');
  await open(page, DOG);
  await expect(like).toHaveAttribute('aria-pressed', 'false');
});

test('who likes as a guest what they had liked before counts once', async ({ page, newPhone }) => {
  const before = await newPhone();
  await openAs(before, 'maya');
  await askServer(before, '/varnotv/like', { varnoTv: 'reel-game-day' });
  await before.close();

  await openAsGuest(page);
  await page.getByRole('link', { name: 'Varno Sports TV' }).click();
  await open(page, DOG);
  const like = control(reel(page, DOG), 'Like');
  await like.click();
  await press(page, 'Log In');
  const letGo = await holdBack(page, '/varnotv/varnoTvDetails');
  await logIn(page, 'maya');
  await like.click();
  letGo();
  await expect(like).toHaveAccessibleName('Like, 52');
  await expect(like).toHaveAttribute('aria-pressed', 'true');
});

test('the times beside the bar follow the thumb', async ({ page }) => {
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Varno Sports TV');
  await open(page, DOG);
  await plays(page, 'game-day');
  const bar = (await reel(page, DOG).getByRole('slider').boundingBox())!;
  const y = bar.y + bar.height / 2;
  await page.mouse.move(bar.x + 20, y);
  await page.mouse.down();
  await page.mouse.move(bar.x + bar.width - 5, y, { steps: 3 });
  await expect(reel(page, DOG)).toContainText('00:05- 00:00');
  await page.mouse.up();
  await plays(page, 'game-day');
});

test('a like on its way survives the way back to all videos', async ({ page }) => {
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Varno Sports TV');
  await open(page, DOG);
  const like = control(reel(page, DOG), 'Like');
  const letGo = await holdBack(page, '/varnotv/like');
  await like.click();
  await expect(like).toHaveAccessibleName('Like, 52');
  const renewed = page.waitForResponse(/\/varnotv\/?(\?|$)/);
  await press(page, 'Back');
  await renewed;
  await open(page, DOG);
  await expect(like).toHaveAccessibleName('Like, 52');
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  letGo();
});
