import { expect, test, type Page } from './app';
import {
  control,
  field,
  holdBack,
  homePlate,
  leaveApp,
  logIn,
  logOut,
  openAs,
  pickFiles,
  post,
  press,
  returnToApp,
  scrollToPost,
  tapNotification,
} from './steps';

const FIRST = 'Game seven, here we come!';
const QUESTION = "What's on your mind?";

const send = (page: Page) => page.getByRole('button', { name: 'Post', exact: true });

async function compose(page: Page, name: string) {
  await openAs(page, name);
  await press(page, 'New post');
}

/** A photo or video of a post or of the composer, by its number. */
const place = (shown: Page | ReturnType<typeof post>, number: string) =>
  shown.getByRole('group', { name: number });

test('a friend who is named in a post can be found there', async ({ page, server }) => {
  await server.seed({
    people: ['Jo', 'Joanna'].map((display_name) => ({
      username: `${display_name.toLowerCase()}_park`,
      name: `${display_name} Park`,
      display_name,
    })),
  });
  await compose(page, 'maya');
  const text = field(page, QUESTION);
  await text.pressSequentially('🏀 with @jo');
  await press(page, '@Joanna');
  await text.pressSequentially('and @jo');
  await press(page, '@Jo');
  await expect(text).toHaveValue('🏀 with @Joanna and @Jo ');

  // One letter less, and the whole name has gone.
  for (let letter = 0; letter < 9; letter++) await text.press('ArrowLeft');
  await text.press('Backspace');
  await expect(text).toHaveValue('🏀 with  and @Jo ');

  await send(page).click();
  await scrollToPost(page, 'with and @Jo');
  await post(page, 'with and @Jo').getByText('@Jo', { exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Jo Park' }).last()).toBeVisible();
});

test('a post that goes out behind another page has closed its composer', async ({ page }) => {
  await compose(page, 'maya');
  await field(page, QUESTION).fill('Only once, please');
  const letGo = await holdBack(page, '/postcard/create');
  await send(page).click();
  await tapNotification(page, { context_type: 'post', context_id: 'post-tip-off' });
  await expect(page.getByText('Tip-off from the baseline').last()).toBeVisible();
  const sent = page.waitForResponse('**/postcard/create');
  letGo();
  await sent;
  await press(page, 'Back');
  await expect(post(page, 'Only once, please')).toBeVisible();
});

test('a text outlasts a refusal, the way back and a log-in that has run out', async ({
  page,
  server,
}) => {
  await compose(page, 'maya');
  await field(page, QUESTION).fill('Who has a spare ticket?');
  const refusal = { status: 0, message: 'Slow down a little.', data: {} };
  await server.answer('/postcard/create', refusal, 1);
  await send(page).click();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(field(page, QUESTION)).toHaveValue('Who has a spare ticket?');

  await press(page, 'Back');
  await press(page, 'New post');
  await expect(field(page, QUESTION)).toHaveValue('Who has a spare ticket?');
  await server.expire('access');
  await server.expire('refresh');
  await send(page).click();
  await logIn(page, 'maya');
  await press(page, 'New post');
  await expect(field(page, QUESTION)).toHaveValue('Who has a spare ticket?');

  await send(page).click();
  await press(page, 'New post');
  await expect(field(page, QUESTION)).toHaveValue('');
  await press(page, 'Back');
  await scrollToPost(page, 'Who has a spare ticket?');
});

test('a text outlasts a reload of the page, but no log-out, in whichever window', async ({
  page,
  context,
}) => {
  await compose(page, 'maya');
  await pickFiles(page, 'Add photos', 'photos/dunk.jpg');
  await field(page, QUESTION).fill('Who has a spare ticket?');
  await page.reload();
  await press(page, 'New post');
  await expect(field(page, QUESTION)).toHaveValue('Who has a spare ticket?');
  // A browser forgets with the page what was picked.
  await expect(page.getByRole('button', { name: 'Crop' })).toBeHidden();

  const other = await context.newPage();
  await other.goto('/');
  await logOut(other);
  await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('spare ticket');
});

test('what was written in two windows waits for its author’s next log-in, and shows to nobody else', async ({
  page,
  context,
  server,
}) => {
  await compose(page, 'maya');
  const other = await context.newPage();
  await other.goto('/');
  await press(other, 'New post');
  await field(page, QUESTION).fill('Who has a spare ticket?');
  await field(other, QUESTION).fill('Row D was mine.');
  const stored = () => page.evaluate(() => JSON.stringify(localStorage));
  await expect.poll(stored).toMatch(/spare ticket.*Row D|Row D.*spare ticket/);

  await server.expire('access');
  await server.expire('refresh');
  await leaveApp(other);
  await returnToApp(other);
  await logIn(other, 'theo');
  await press(other, 'New post');
  await expect(field(other, QUESTION)).toHaveValue('');
  await press(other, 'Back');
  await logOut(other);

  await press(page, 'Log In');
  await logIn(page, 'maya');
  const texts: string[] = [];
  while (texts.length < 2) {
    await press(page, 'New post');
    await expect(field(page, QUESTION)).not.toHaveValue('');
    texts.push(await field(page, QUESTION).inputValue());
    await send(page).click();
  }
  expect(texts.sort()).toEqual(['Row D was mine.', 'Who has a spare ticket?']);
});

test('whose log-in has run out as they post is told so, and is led nowhere but to the log-in', async ({
  page,
  server,
}) => {
  await compose(page, 'maya');
  await field(page, QUESTION).fill('Who has a spare ticket?');
  await server.expire('access');
  await server.expire('refresh');
  await send(page).click();
  await expect(page.getByText('Your session has expired.')).toBeVisible();
  await expect(field(page, 'Password')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Open', exact: true })).toBeHidden();
});

test('photos and a video go out as they were picked, while their owner reads on', async ({
  page,
  newPhone,
}) => {
  const text = 'Three photos and a clip from the weekend.';
  await compose(page, 'maya');
  await expect(send(page)).toBeDisabled();
  await field(page, QUESTION).fill(text);
  await pickFiles(page, 'Add photos', 'photos/dunk.jpg', 'photos/kids.jpg', 'photos/rink.jpg');
  await place(page, '1 of 3').getByRole('button', { name: 'Remove' }).click();
  await pickFiles(
    page,
    'Add photos',
    'photos/selfie.jpg',
    'photos/trophy.jpg',
    'photos/caps-wall.jpg',
  );
  await expect(page.getByText('You can post up to a maximum of 4 medias')).toBeVisible();
  await pickFiles(page, 'Add photos', 'photos/selfie.jpg');
  await expect(place(page, '3 of 3')).toBeAttached();
  await pickFiles(page, 'Add a video', 'video/dunk.mp4');
  await expect(place(page, '4 of 4')).toBeAttached();

  // The first is the last to arrive.
  const letGo = await holdBack(page, '/postcard/getSAStoken', 1);
  await send(page).click();
  await expect(homePlate(page)).toBeVisible();
  await expect(page.getByText('Uploading 4/4')).toBeVisible();
  letGo();

  await scrollToPost(page, text);
  const theo = await newPhone();
  await openAs(theo, 'theo');
  for (const phone of [page, theo]) {
    await scrollToPost(phone, text);
    await expect(post(phone, text)).toHaveCount(1);
    const photo = (number: string) => place(post(phone, text), number).locator('img');
    await expect(photo('1 of 4')).toHaveAttribute('src', /-kids\.jpg$/);
    await expect(photo('2 of 4')).toHaveAttribute('src', /-rink\.jpg$/);
    for (const shown of ['2 / 4', '3 / 4', '4 / 4']) {
      await post(phone, text).getByRole('button', { name: 'Next' }).click();
      await expect(post(phone, text).getByText(shown)).toBeVisible();
    }
    await expect(photo('3 of 4')).toHaveAttribute('src', /-selfie\.jpg$/);
    // Its first frame.
    await expect(photo('4 of 4')).toHaveAttribute('src', /-mediaItemThumbnail$/);
  }
});

test('if one photo gets lost there is no post, and all of it waits for another try', async ({
  page,
  server,
}) => {
  const text = 'Three of a kind.';
  await compose(page, 'maya');
  await field(page, QUESTION).fill(text);
  await pickFiles(page, 'Add photos', 'photos/dunk.jpg', 'photos/kids.jpg', 'photos/rink.jpg');
  await server.delay('-dunk.jpg', 1000, 1);
  await server.fail('-kids.jpg', 500, 1);
  await send(page).click();
  await expect(page.getByText('Your post wasn’t sent.')).toBeVisible();
  await expect(page.getByText(/^Uploading/)).toBeHidden();

  await press(page, 'Open');
  await expect(field(page, QUESTION)).toHaveValue(text);
  await expect(place(page, '3 of 3')).toBeAttached();
  await send(page).click();
  await scrollToPost(page, text);
  await expect(post(page, text)).toHaveCount(1);
});

test('“Open” leads to the words that weren’t sent, past those being written', async ({
  page,
  server,
}) => {
  await compose(page, 'maya');
  await field(page, QUESTION).fill('The first half.');
  await pickFiles(page, 'Add photos', 'photos/dunk.jpg');
  const letGo = await holdBack(page, '/postcard/getSAStoken', 1);
  await server.fail('-dunk.jpg', 500, 1);
  await send(page).click();
  await press(page, 'New post');
  await field(page, QUESTION).fill('The second half.');
  letGo();
  await press(page, 'Open');
  await expect(field(page, QUESTION)).toHaveValue('The first half.');
  await send(page).click();
  await expect(post(page, 'The first half.')).toBeVisible();
  await press(page, 'New post');
  await expect(field(page, QUESTION)).toHaveValue('The second half.');
});

test('a link goes out with what its page says of itself, and comes in without live events', async ({
  page,
  baseURL,
}) => {
  const address = `${baseURL}/site/varno-tourney-mobile-v2`;
  await page.routeWebSocket(/socket\.io/, () => {});
  await compose(page, 'maya');
  await press(page, 'Post a link');
  await field(page, 'Link').fill(address);
  await expect(page.getByText('March Madness & more')).toBeVisible();
  await send(page).click();
  await scrollToPost(page, address);
  await expect(post(page, address)).toContainText('Fill in your bracket');
});

test('a shared post stands in the feed with the words that were written to it', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await scrollToPost(page, FIRST);
  await control(post(page, FIRST), 'Share').click();
  await field(page, 'Say something about this').fill('I will be there!');
  await press(page, 'Share');
  await scrollToPost(page, 'I will be there!');
  await expect(post(page, 'I will be there!')).toContainText(FIRST);
});
