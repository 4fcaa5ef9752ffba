import { expect, test, type Page } from './app';
import { field, holdBack, openAs, openTab, pickFiles, post, press, pressAgain } from './steps';

const album = (page: Page, title: string) => page.getByRole('group', { name: title }).last();
const slides = (page: Page) => page.getByRole('dialog').getByRole('group', { name: /^\d of \d$/ });

const addPhotos = (page: Page, ...names: string[]) =>
  pickFiles(page, 'Add Image', ...names.map((name) => `photos/${name}.jpg`));

async function openOwnTrophyRoom(page: Page) {
  await openAs(page, 'maya');
  await openTab(page, 'Locker Room');
  await press(page, 'Trophy Room');
}

async function openTrophyRoomOfAuthor(page: Page, text: string) {
  await post(page, text).getByRole('button').first().click();
  await press(page, 'Trophy Room');
}

test('a trophy whose upload failed goes out at the next try, and opens with its three photos', async ({
  page,
  server,
}) => {
  await openOwnTrophyRoom(page);
  await press(page, 'See All: My Hall of Fame');
  await press(page, 'Add');
  await field(page, 'Title').fill('perfect attendance');
  await field(page, 'Description').fill('Forty-one games, one pair of socks.');
  await addPhotos(page, 'trophy', 'scarves');
  await addPhotos(page, 'trophy');
  await expect(slides(page)).toHaveCount(3);

  await server.fail('/fandom/create', 500, 1);
  await press(page, 'Add');
  await expect(page.getByText('The server is taking a time-out.')).toBeVisible();
  await expect(field(page, 'Title')).toHaveValue('perfect attendance');
  await expect(field(page, 'Description')).toHaveValue('Forty-one games, one pair of socks.');
  await expect(slides(page)).toHaveCount(3);

  // The page has been open for longer than its token lasts.
  await server.expire('access');
  const entry = page.getByRole('button', { name: 'Perfect attendance', exact: true });
  await pressAgain(page, 'Add', entry);
  await expect(page.getByRole('dialog')).toBeHidden();
  await entry.click();
  await expect(
    page.getByRole('heading', { name: 'Perfect Attendance', exact: true }),
  ).toBeVisible();
  await expect(slides(page)).toHaveCount(3);
  await expect(page.getByText('Forty-one games, one pair of socks.')).toBeVisible();
  await press(page, 'Photo 3');
  await expect(slides(page).nth(2).getByRole('img')).toBeInViewport();

  await press(page, 'Close');
  await server.answer('/fandom/delete', { status: 0, message: 'Not before the season ends.' }, 1);
  await press(page, 'Delete: Perfect attendance');
  await press(page, 'OK');
  await expect(page.getByText('Not before the season ends.')).toBeVisible();
  // It needn't be asked for again to be gone.
  await server.fail('/users/sporthistory');
  await press(page, 'Delete: Perfect attendance');
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'Perfect attendance' })).toHaveCount(0);
});

test('whoever leaves the page while a trophy goes out finds it in the room, or in the dialog', async ({
  page,
  server,
}) => {
  await openOwnTrophyRoom(page);
  const write = async () => {
    await press(page, 'Add');
    await field(page, 'Title').fill('Found my seat');
    await field(page, 'Description').fill('At the third try.');
    await addPhotos(page, 'ticket-stubs');
    await press(page, 'Add');
    await page.goBack();
    await expect(page.getByRole('dialog')).toBeHidden();
  };
  await press(page, 'See All: My Hall of Fame');
  const letGo = await holdBack(page, '/fandom/create', 1);
  await write();
  await press(page, 'Back');
  await expect(album(page, 'My Family')).toBeVisible();
  letGo();
  await expect(page.getByText('Added to “My Hall of Fame”')).toBeVisible();
  await expect(album(page, 'My Hall of Fame').getByText('Found my seat')).toBeVisible();

  await press(page, 'See All: My Hall of Fame');
  await server.fail('/fandom/create', 500, 1);
  const letFail = await holdBack(page, '/fandom/create', 1);
  await write();
  letFail();
  await expect(page.getByText('“Found my seat” wasn’t added.')).toBeVisible();
  await press(page, 'Open');
  await expect(field(page, 'Title')).toHaveValue('Found my seat');
  await expect(slides(page)).toHaveCount(1);
});

test('others may look at a trophy room, but change nothing, and a locked one stays shut', async ({
  page,
  server,
}) => {
  await server.seed({ posts: [{ by: 'quinn', text: 'Nothing to see here, either.' }] });
  await openAs(page, 'theo');
  await openTrophyRoomOfAuthor(page, 'Nothing to see here');
  // Like the page below, with her posts.
  await expect(page.getByText('This Account is Locked')).toHaveCount(2);
  await press(page, 'Back');
  await press(page, 'Back');

  await openTrophyRoomOfAuthor(page, 'Game seven');
  await expect(album(page, 'My Family').getByRole('button')).toHaveCount(4);
  await expect(album(page, 'Special Moments').getByText('- No data found -')).toBeVisible();
  await press(page, 'See All: My GOATs');
  // Its twelve entries, and nothing to add or to delete.
  await expect(album(page, 'My GOATs').getByRole('button')).toHaveCount(12);
  await expect(page.getByRole('button', { name: 'Add' })).toHaveCount(0);
});
