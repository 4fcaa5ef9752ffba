import type { Postcard } from '../src/types/records';
import { expect, test, type Page } from './app';
import {
  askServer,
  control,
  field,
  holdBack,
  openAs,
  openPostMenu,
  post,
  press,
  pressAgain,
  scrollToPost,
  tapTwice,
} from './steps';

const NEWS = 'Meteors force game seven';
const POST = 'Game seven, here we come!';
const CLOSET = 'Cleaned out the closet today.';
const CAPTION = 'Say something about this';

/** The posts of a fan zone, as the server knows them. */
async function postsOf(page: Page, zone_id: string): Promise<Postcard[]> {
  const { result } = await askServer(page, '/zone/feeds', { zone_id, page: 1, perPage: 20 });
  return result.data;
}

test('a post goes to the home plate and to two fan zones at once', async ({ page }) => {
  const words = 'Everybody must see this';
  await openAs(page, 'maya');
  await scrollToPost(page, POST);
  await control(post(page, POST), 'Share').click();
  await field(page, CAPTION).fill(words);
  await press(page, 'Home Plate');
  await press(page, 'Both');
  await press(page, 'Share');
  await expect(page.getByText('No Fan zones selected')).toBeVisible();

  await page.getByRole('checkbox', { name: /^Pencils Only/ }).click();
  await page.getByRole('checkbox', { name: /^The Anchor Deck/ }).click();
  await press(page, 'Share');
  await scrollToPost(page, words);
  await expect(post(page, words)).toHaveCount(1);
  for (const zone of ['zone-pencils', 'zone-anchor-deck']) {
    expect((await postsOf(page, zone))[0].text).toBe(words);
  }
});

test('a share counts until it is deleted', async ({ page }) => {
  await openAs(page, 'theo');
  const share = control(post(page, POST).last(), 'Share');
  await share.click();
  await field(page, CAPTION).fill('For a moment only');
  await press(page, 'Share');
  await expect(post(page, 'For a moment only')).toBeVisible();
  await expect(share).toHaveText(/^1/);
  await openPostMenu(page, 'For a moment only');
  await press(page, 'Delete');
  await press(page, 'Yes, Delete');
  await expect(share).toHaveText(/^0/);
});

test('who has gone on hears that a share failed, and finds its words again', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await scrollToPost(page, POST);
  await control(post(page, POST), 'Share').click();
  await field(page, CAPTION).fill('Who is in?');
  await server.fail('/postcard/sharePost', 500, 1);
  const letGo = await holdBack(page, '/postcard/sharePost');
  await press(page, 'Share');
  await press(page, 'Back');
  letGo();
  await expect(page.getByText('Your post wasn’t sent.')).toBeVisible();
  await press(page, 'Open');
  await expect(field(page, CAPTION)).toHaveValue('Who is in?');
});

test('words for a post don’t go out with one of its photos', async ({ page }) => {
  await openAs(page, 'maya');
  await scrollToPost(page, CLOSET);
  await control(post(page, CLOSET), 'Share').click();
  await field(page, CAPTION).fill('All of it?');
  await page.getByText(CLOSET).last().click();
  const photo = page.getByRole('group', { name: '1 of 4' }).last();
  await photo.getByRole('button', { name: 'Open the photo' }).click();
  await control(photo, 'Share').click();
  await expect(field(page, CAPTION).last()).toHaveValue('');
});

test('on a small phone with its keyboard open one sees the name that one is typing', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await control(post(page, POST), 'Share').click();
  await page.setViewportSize({ width: 320, height: 268 });
  await field(page, CAPTION).pressSequentially('With @ma');
  await expect(page.getByRole('button', { name: /^@/ }).first()).toBeVisible();
  await expect(field(page, CAPTION)).toBeInViewport({ ratio: 0.8 });
});

test('a clip that is shared without its post shows its first frame', async ({ page, server }) => {
  const text = 'Watch his left hand.';
  await server.seed({ posts: [{ by: 'theo', text, video: 'dunk', photos: 'kids' }] });
  await openAs(page, 'maya');
  await post(page, text).getByRole('button', { name: 'Play the video' }).click();
  await control(page.getByRole('group', { name: '1 of 2' }).last(), 'Share').click();
  await field(page, CAPTION).fill('Both hands!');
  await press(page, 'Share');
  await expect(field(page, CAPTION)).toBeHidden();
  await press(page, 'Back');
  await scrollToPost(page, 'Both hands!');
  await expect(post(page, 'Both hands!').locator('img[src$="/video/dunk.jpg"]')).toBeVisible();
});

test('news goes to the home plate and to a fan zone, with words that outlast a refusal', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await page.getByRole('link', { name: NEWS }).first().click();
  await expect(page.getByText(/Nobody has promised anything/).last()).toBeVisible();
  await press(page, 'Share');
  await field(page, CAPTION).fill('I will bring the popcorn');
  await press(page, 'Home Plate');
  await press(page, 'Both');
  await page.getByRole('checkbox', { name: /^Pencils Only/ }).click();

  const refusal = { status: 0, message: 'Too much news today.' };
  await server.answer('/postcard/shareMultipleNews', refusal, 1);
  await press(page, 'Share');
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(field(page, CAPTION)).toHaveValue('I will bring the popcorn');

  await pressAgain(page, 'Share', page.getByText('News shared'));
  await scrollToPost(page, 'I will bring the popcorn');
  await expect(post(page, 'I will bring the popcorn')).toContainText(NEWS);
  const [latest] = await postsOf(page, 'zone-pencils');
  expect(latest.news_share_text).toBe('I will bring the popcorn');

  // Whoever passes it on passes on the words, too.
  await control(post(page, 'I will bring the popcorn'), 'Share').click();
  await expect(page.getByText('I will bring the popcorn').last()).toBeVisible();
});

/** A strip with a red end, which lies on its side until its mark has been read: then red is on top. */
async function stripOf(page: Page) {
  const drawn = await page.evaluate(() => {
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [1600, 400];
    const paint = canvas.getContext('2d')!;
    paint.fillStyle = 'blue';
    paint.fillRect(0, 0, 1600, 400);
    paint.fillStyle = 'red';
    paint.fillRect(0, 0, 400, 400);
    return canvas.toDataURL('image/jpeg').split(',')[1];
  });
  const photo = Buffer.from(drawn, 'base64');
  // The mark of a camera that was held upright.
  const mark = 'ffe1002245786966000049492a0008000000010012010300010000000600000000000000';
  return Buffer.concat([photo.subarray(0, 2), Buffer.from(mark, 'hex'), photo.subarray(2)]);
}

test('a cropped photo shows its crop in the post', async ({ page }) => {
  await openAs(page, 'maya');
  await press(page, 'New post');
  await press(page, 'Add photos');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Select from library...');
  const file = { name: 'strip.jpg', mimeType: 'image/jpeg', buffer: await stripOf(page) };
  await (await chooser).setFiles(file);
  const send = page.getByRole('button', { name: 'Post', exact: true });
  const { x, y, height } = (await send.boundingBox())!;
  await press(page, 'Crop');
  await press(page, 'Whole photo');
  await press(page, 'Whole photo');
  await page.mouse.move(200, 120);
  await page.mouse.down();
  await page.mouse.move(200, 800, { steps: 10 });
  await page.mouse.up();
  // "Post" comes up where "Done" was: a second tap there publishes nothing.
  await tapTwice(page, x + 5, y + height / 2, send);
  await field(page, "What's on your mind?").fill('Seeing red');
  await send.click();
  await scrollToPost(page, 'Seeing red');
  const photo = post(page, 'Seeing red').getByRole('button', { name: 'Open the photo' });
  const seen = await photo.locator('img').evaluate(async (picture: HTMLImageElement) => {
    await picture.decode();
    const canvas = document.createElement('canvas');
    const paint = canvas.getContext('2d')!;
    paint.drawImage(picture, 0, 0);
    const [red, , blue] = paint.getImageData(200, 100, 1, 1).data;
    return { shape: picture.naturalWidth / picture.naturalHeight, red, blue };
  });
  expect(seen).toEqual({ shape: 1, red: 254, blue: 0 });
});
