import { expect, test, type Page } from './app';
import { control, field, openAs, post, press, scrollToPost } from './steps';

const FIRST = 'Game seven, here we come!';
const QUESTION = "What's on your mind?";
const TEXT = 'Two photos and a clip from the weekend.';

/** Files stand in for what lies on a phone. */
async function pick(page: Page, button: string, ...files: string[]) {
  await press(page, button);
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Select from library...');
  await (await chooser).setFiles(files.map((file) => `server/media/${file}`));
}

test('photos and a video go out as they were picked, or not at all', async ({ page, server }) => {
  await openAs(page, 'maya');
  await press(page, 'New post');
  const send = page.getByRole('button', { name: 'Post', exact: true });
  await expect(send).toBeDisabled();
  await field(page, QUESTION).fill(TEXT);
  await pick(page, 'Add photos', 'photos/dunk.jpg', 'photos/rink.jpg', 'photos/kids.jpg');
  await page.getByRole('button', { name: 'Remove the photo' }).nth(1).click();
  await pick(page, 'Add photos', 'photos/selfie.jpg', 'photos/trophy.jpg', 'photos/caps-wall.jpg');
  await expect(page.getByText('You can post up to a maximum of 4 medias')).toBeVisible();
  await pick(page, 'Add a video', 'video/dunk.mp4');
  await expect(page.getByRole('button', { name: 'Play the video' })).toBeVisible();

  await server.fail('-kids.jpg', 500, 1);
  await send.click();
  await expect(page.getByText('Unknown error. Please try again')).toBeVisible();
  await expect(field(page, QUESTION)).toHaveValue(TEXT);

  // The button rests for two seconds after a press.
  await expect(async () => {
    if (await send.isVisible()) await send.click({ timeout: 1000 });
    await expect(send).toBeHidden({ timeout: 1000 });
  }).toPass();
  await scrollToPost(page, TEXT);
  await expect(post(page, TEXT)).toHaveCount(1);
  const place = (name: string) => post(page, TEXT).getByRole('group', { name });
  await expect(place('1 of 3').locator('img')).toHaveAttribute('src', /-dunk\.jpg$/);
  await expect(place('2 of 3').locator('img')).toHaveAttribute('src', /-kids\.jpg$/);
  await post(page, TEXT).getByRole('button', { name: 'Next' }).click();
  await expect(place('3 of 3').getByRole('button', { name: 'Play the video' })).toBeAttached();
});

test('a shared post stands in the feed with the words that were written to it', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await scrollToPost(page, FIRST);
  await control(post(page, FIRST), 'Share').click();
  await field(page, QUESTION).fill('I will be there!');
  await press(page, 'Share');
  await scrollToPost(page, 'I will be there!');
  await expect(post(page, 'I will be there!')).toContainText(FIRST);
});
