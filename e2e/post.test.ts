import { expect, test, type Page } from './app';
import {
  askServer,
  control,
  countOn,
  field,
  haveAllPages,
  holdBack,
  likeButton,
  openAs,
  openPostMenu,
  post,
  press,
  scrollToPost,
  sitePage,
  tapNotification,
} from './steps';

const CLOSET = 'Cleaned out the closet today.';
const FIRST = 'Game seven, here we come!';
const CAKE = 'Finally somebody explains it.';

// A sharp screen, as phones have.
test.use({ deviceScaleFactor: 3 });

test('a photo of several opens large, and takes reactions of its own', async ({ page }) => {
  await openAs(page, 'maya');
  await scrollToPost(page, CLOSET);
  const closet = post(page, CLOSET);
  const second = page.getByRole('group', { name: '2 of 4' }).last();
  const like = control(second, 'Like');

  await closet.getByRole('button', { name: 'Next' }).click();
  await expect(closet.getByText('2 / 4')).toBeVisible();
  await second.getByRole('button', { name: 'Open the photo' }).click();
  // Its own post record has come.
  await expect(control(second, 'Share')).toBeVisible();
  const before = await countOn(like);
  await like.click();
  await expect.poll(() => countOn(like)).toBe(before + 1);

  await second.getByRole('button', { name: 'Open the photo' }).click();
  const photo = page.getByRole('img', { name: 'Photo' }).last();
  await expect(photo).toBeInViewport({ ratio: 1 });
  await press(page, 'Close');
  await expect(like).toBeInViewport();

  await press(page, 'Back');
  await expect(closet).toBeInViewport();
  await expect(likeButton(page, CLOSET)).toHaveAttribute('aria-pressed', 'false');
  await second.getByRole('button', { name: 'Open the photo' }).click();
  await expect(like).toHaveAttribute('aria-pressed', 'true');
});

test('what people think of a photo comes once the network is back', async ({ page, context }) => {
  await openAs(page, 'maya');
  await scrollToPost(page, CLOSET);
  const photo = post(page, CLOSET).getByRole('button', { name: 'Open the photo' }).first();
  await expect(photo).toBeInViewport();
  await haveAllPages(page);
  await context.setOffline(true);
  await photo.click();
  const share = control(page.getByRole('group', { name: '1 of 4' }).last(), 'Share');
  await expect(page.getByText('1 / 4').last()).toBeVisible();
  await expect(share).toBeHidden();
  await context.setOffline(false);
  await expect(share).toBeVisible();
});

test('from the photos of one post the way leads on to those of another, and back', async ({
  page,
  server,
}) => {
  const [theirs, own] = ['Two of the arena.', 'Two of mine.'];
  const photos = 'scarves tip-off';
  await server.seed({
    posts: [
      { by: 'maya', text: own, photos },
      { by: 'theo', text: theirs, photos },
    ],
  });
  await openAs(page, 'maya');
  const openPhotos = (text: string) =>
    post(page, text).last().getByRole('button', { name: 'Open the photo' }).first().click();

  await openPhotos(theirs);
  await control(page.getByRole('group', { name: '1 of 2' }).last(), 'Comment').click();
  await field(page, 'Post a comment...').fill('Loud, wasn’t it?');
  await press(page, 'Send');
  await page.getByRole('article').filter({ hasText: 'Loud' }).getByText('Maya').click();
  await openPhotos(own);
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'Edit Profile' })).toBeInViewport();
});

test('a post is reported with a reason and a note, and hidden after a question', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await scrollToPost(page, CAKE);
  const openOptions = () => post(page, CAKE).getByRole('button', { name: 'Post options' }).click();

  await openOptions();
  await press(page, 'Report');
  const report = page.getByRole('button', { name: 'Report', exact: true }).last();
  await page.getByRole('radio', { name: 'Spam' }).click();
  await expect(report).toBeDisabled();
  await page.getByLabel('Additional Info').fill('There is no cake.');
  await report.click();
  await expect(page.getByText('Thank you. We’ll have a look at it.')).toBeVisible();

  await scrollToPost(page, CAKE);
  await openOptions();
  await press(page, 'Hide');
  await press(page, 'Hide');
  await expect(page.getByText('You won’t see this post again.')).toBeVisible();
  await expect(post(page, CAKE)).toHaveCount(0);
});

test('a report that is answered late leaves the next menu open', async ({ page }) => {
  await openAs(page, 'theo');
  const letGo = await holdBack(page, '/postcard/report');
  await openPostMenu(page, FIRST);
  await press(page, 'Report');
  await page.getByRole('radio', { name: 'Spam' }).click();
  await page.getByLabel('Additional Info').fill('Again.');
  await press(page, 'Report');
  await press(page, 'Back');
  await openPostMenu(page, FIRST);
  letGo();
  await expect(page.getByText('Thank you. We’ll have a look at it.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Share via' })).toBeInViewport();
});

test('the author sees who reported a post', async ({ page, newPhone }) => {
  const theo = await newPhone();
  await openAs(theo, 'theo');
  await scrollToPost(theo, FIRST);
  await post(theo, FIRST).getByRole('button', { name: 'Post options' }).click();
  await press(theo, 'Report');
  await theo.getByRole('radio', { name: 'False information' }).click();
  await theo.getByLabel('Additional Info').fill('It is game six.');
  await theo.getByRole('button', { name: 'Report', exact: true }).last().click();
  await expect(theo.getByText('Thank you. We’ll have a look at it.')).toBeVisible();
  await theo.close();

  await openAs(page, 'maya');
  await scrollToPost(page, FIRST);
  await post(page, FIRST).getByRole('button', { name: 'Post options' }).click();
  await press(page, 'Flags Reported');
  await expect(page.getByText('Total Reports : 1')).toBeVisible();
  await expect(page.getByText('Description: It is game six.')).toBeVisible();
});

test('a long text opens where it stands, also in a post that shares it', async ({ page }) => {
  await openAs(page, 'maya');
  await scrollToPost(page, CAKE);
  const heightOf = async () => (await post(page, CAKE).boundingBox())!.height;
  const folded = await heightOf();
  await post(page, CAKE).getByText('See More').click();
  await expect.poll(heightOf).toBeGreaterThan(folded + 100);
  await post(page, CAKE).getByText('See Less').click();
  await expect.poll(heightOf).toBe(folded);
});

test('a linked video plays in its card, and nothing of it loads before the tap', async ({
  page,
  server,
}) => {
  const video = 'https://www.youtube.com/watch?v=abcdefghijk';
  const link = { says: 'Ten saves', picture: 'hockey-goal' };
  await server.seed({ posts: [{ by: 'theo', text: video, link }] });
  const asked: string[] = [];
  await page.route('https://www.youtube.com/**', (route) => {
    asked.push(route.request().url());
    return route.fulfill({ contentType: 'text/html', body: 'The player' });
  });

  await openAs(page, 'maya');
  await scrollToPost(page, 'Ten saves');
  expect(asked).toEqual([]);
  await press(page, 'Play Ten saves');
  await expect(sitePage(page, 'Ten saves').getByText('The player')).toBeVisible();
  expect(asked).toEqual([video]);
});

/** Opens a post with nothing but its id, as a tap on a notification does. */
const openAlone = (page: Page, context_id: string) =>
  tapNotification(page, { context_type: 'post', context_id });

/** What stands on the buttons under a post in front, with a star at the reaction chosen. */
const countsOn = (page: Page, text: string) =>
  post(page, text)
    .getByRole('button', { name: /, \d+$/ })
    .evaluateAll((buttons) =>
      buttons.map((button) => {
        const isOn = button.getAttribute('aria-pressed') === 'true';
        return button.getAttribute('aria-label') + (isOn ? '*' : '');
      }),
    );

const TIP_OFF = 'Tip-off from the baseline';

test('a post has the same counts on its own page, in the feed and on another phone', async ({
  page,
  newPhone,
  server,
}) => {
  const theo = await newPhone();
  await openAs(theo, 'theo');
  await openAs(page, 'maya');
  await expect(post(page, TIP_OFF)).toBeVisible();
  await server.waitForPhones(2);
  const before = await countsOn(page, TIP_OFF);
  expect(before).toHaveLength(5);

  await openAlone(page, 'post-tip-off');
  await expect(post(page, FIRST)).toBeHidden();
  await expect.poll(() => countsOn(page, TIP_OFF)).toEqual(before);
  const reread = page.waitForResponse(/postcard\/post-tip-off/);
  await likeButton(page, TIP_OFF).click();
  const comment = { postcard: 'post-tip-off', comment: 'Same here.', tags: [] };
  await askServer(theo, '/postcard/comment', comment);
  await press(page, /^Share, /);
  await press(page, 'Home Plate');
  await press(page, 'Fan Zone');
  await page.getByRole('checkbox', { name: /^Pencils Only/ }).click();
  await press(page, 'Share');
  await expect(control(post(page, TIP_OFF), 'Share')).toHaveText(/^1/);
  await reread;

  await expect.poll(async () => (await countsOn(page, TIP_OFF))[3]).not.toBe(before[3]);
  const alone = await countsOn(page, TIP_OFF);
  expect(alone[0]).toMatch(/\*$/);
  await press(page, 'Back');
  await expect(post(page, FIRST)).toBeVisible();
  await expect.poll(() => countsOn(page, TIP_OFF)).toEqual(alone);
  await expect
    .poll(() => countsOn(theo, TIP_OFF))
    .toEqual(alone.map((count) => count.replace('*', '')));
});

test('a finger on the middle of a button means the button, on its number the people', async ({
  browser,
  baseURL,
}) => {
  const page = await browser.newPage({ baseURL, hasTouch: true });
  await openAs(page, 'maya');
  const like = likeButton(page, TIP_OFF);
  const before = await countOn(like);
  await like.tap();
  await expect.poll(() => countOn(like)).toBe(before + 1);
  await like.getByText(String(before + 1), { exact: true }).tap();
  await expect(page.getByRole('heading', { name: 'Likes' })).toBeVisible();
  await page.close();
});

test('a post that is gone says so and closes, but no page that was opened meanwhile', async ({
  page,
}) => {
  const gone = page.getByText('This post has been deleted or is currently unavailable.');
  await openAs(page, 'maya');
  await expect(post(page, FIRST)).toBeVisible();
  await openAlone(page, 'post-icing');
  await openAlone(page, 'post-of-yesteryear');
  // It closes by itself a second later. Only the page is always quick enough to press before.
  await page.evaluate(async () => {
    const isGone = () => document.body.textContent?.includes('This post has been deleted');
    while (!isGone()) await new Promise(requestAnimationFrame);
    Array.from(document.querySelectorAll<HTMLElement>('[aria-label=Back]')).at(-1)?.click();
  });
  await expect(gone).toBeVisible();
  await expect(gone).toBeHidden();
  await expect(post(page, 'what icing is')).toBeVisible();

  await openAlone(page, 'post-of-yesteryear');
  await expect(post(page, 'what icing is')).toBeHidden();
  await expect(gone).toBeVisible();
  await expect(post(page, 'what icing is')).toBeVisible();
});

test('without an answer nobody is told that a post is gone, and it comes when it can', async ({
  page,
  context,
  server,
}) => {
  await openAs(page, 'maya');
  await expect(post(page, FIRST)).toBeVisible();
  await context.setOffline(true);
  await openAlone(page, 'post-dunk');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await context.setOffline(false);
  await expect(post(page, 'Filmed with one hand')).toBeVisible();

  await press(page, 'Back');
  await server.fail('/postcard/post-dunk', 502, 1);
  await openAlone(page, 'post-dunk');
  await press(page, 'Try again');
  await expect(post(page, 'Filmed with one hand')).toBeVisible();
});

test('who deletes a post on its own page finds it nowhere any more', async ({ page }) => {
  await openAs(page, 'maya');
  await expect(post(page, FIRST)).toBeVisible();
  await openAlone(page, 'post-game-seven');
  await expect(post(page, TIP_OFF)).toBeHidden();
  await openPostMenu(page, FIRST);
  await press(page, 'Delete');
  await expect(page.getByText('Are you sure you want to delete?')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('Post deleted successfully')).toBeVisible();
  await expect(post(page, TIP_OFF)).toBeVisible();
  await expect(post(page, FIRST)).toBeHidden();
});
