import { expect, test, type Page } from './app';
import {
  field,
  homePlate,
  logIn,
  openAs,
  post,
  press,
  pressAgain,
  scores,
  tapNotification,
} from './steps';

/** The small app of an official account, around its one fan zone. */

const NAME = 'The Anchor Deck';
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** A private fan zone of a club, with somebody before its door. */
const club = {
  people: [
    {
      username: 'club',
      name: 'Harbour Club',
      display_name: 'Harbour Club',
      role: 'zazarazoveriz' as const,
      official_zone_id: 'zone-club',
    },
  ],
  zones: [
    {
      _id: 'zone-club',
      cover: 'pennants',
      name: 'Club House',
      description: undefined,
      owner: 'club',
      team: 'PAA',
      isPrivate: true,
      asking: 'rafa',
    },
  ],
};

async function logOut(page: Page) {
  await press(page, 'Logout');
  await expect(page.getByText('Are you sure you want to logout?')).toBeVisible();
  await press(page, 'Logout');
}

test('an official account runs its fan zone, and after the log-out nothing of it is left', async ({
  page,
}) => {
  await openAs(page, 'official');
  await expect(heading(page, NAME)).toBeVisible();
  await expect(scores(page)).toBeVisible();
  await expect(homePlate(page)).toBeHidden();

  await press(page, 'New post');
  await field(page, "What's on your mind?").fill('Gates open at 6.');
  await press(page, 'Post');
  await expect(post(page, 'Gates open at 6.')).toBeVisible();

  await press(page, 'Edit Details');
  await field(page, 'Zone Name').fill('The Anchor Bar');
  await press(page, 'Update Zone');
  await expect(heading(page, 'The Anchor Bar')).toBeVisible();

  await logOut(page);
  await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
  await expect(heading(page, 'The Anchor Bar')).toBeHidden();
  const remembered = () =>
    page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  await expect.poll(remembered).not.toMatch(/official|anchor/i);
});

test('whoever asks to come into a private fan zone is let in by its official account', async ({
  page,
  server,
}) => {
  await server.seed(club);
  await openAs(page, 'club');
  await press(page, 'Requests, 1 new');
  await press(page, 'Accept');
  await expect(page.getByRole('button', { name: 'Requests', exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: '1 Follower | Private' })).toBeVisible();
});

test('the zone editor takes no odd names, keeps what was typed, and waits for the server', async ({
  page,
  server,
}) => {
  await server.seed(club);
  await openAs(page, 'club');
  await press(page, 'Edit Details');
  const name = field(page, 'Zone Name');

  await name.fill('   ');
  await press(page, 'Update Zone');
  await expect(page.getByText('Please enter Zone Name')).toBeVisible();

  await name.fill('Café ⚓ №1✂🏈');
  await expect(name).toHaveValue('Café ⚓ №1');
  await press(page, 'Privacy, Private');
  await page.getByRole('checkbox', { name: 'Public' }).click();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await press(page, 'Close');
  await expect(name).toBeHidden();

  await press(page, 'Edit Details');
  await tapNotification(page, { context_type: 'post', context_id: 'post-game-seven' });
  await expect(post(page, 'Game seven, here we come!')).toBeVisible();
  await expect(name).toBeHidden();
  await press(page, 'Back');
  await expect(name).toHaveValue('Café ⚓ №1');
  await server.fail('/zone/update-zone/zone-club', 500, 1);
  await press(page, 'Update Zone');
  await expect(page.getByRole('button', { name: 'Update Zone' })).toBeEnabled();
  await expect(name).toHaveValue('Café ⚓ №1');

  const update = page.waitForRequest((request) => request.method() === 'PATCH');
  await pressAgain(page, 'Update Zone', heading(page, 'Café ⚓ №1'));
  await expect(name).toBeHidden();
  // A zone without a description stays one.
  expect((await update).postDataJSON()).not.toHaveProperty('description');
  // Who had asked to come in is in.
  await expect(page.getByText('1 Follower | Public')).toBeVisible();
});

test('"+" posts into the zone before the zone itself has arrived', async ({ page, server }) => {
  await server.delay('/zone/zone-anchor-deck', 20_000, 1);
  await openAs(page, 'official');
  await press(page, 'New post');
  const sent = page.waitForRequest((request) => request.url().endsWith('/postcard/create'));
  await field(page, "What's on your mind?").fill('First in line.');
  await press(page, 'Post');
  expect((await sent).postDataJSON()).toMatchObject({ zone_id: 'zone-anchor-deck' });
  await expect(post(page, 'First in line.')).toBeVisible();
});

test('what leads to a page that this app lacks does nothing, nor for the next person', async ({
  page,
  server,
}) => {
  const text = 'Who has a spare ticket?';
  const photos = 'rink dunk kids hoop-sunset';
  await server.seed({ posts: [{ by: 'theo', zone: 'zone-anchor-deck', text, photos }] });
  await openAs(page, 'official');
  await press(page, 'See All');
  await expect(page).toHaveTitle('Fan Zone Photos · Varno');
  await press(page, 'Back');
  await expect(heading(page, NAME)).toBeVisible();
  await tapNotification(page, { context_type: 'post', context_id: 'post-game-seven' });
  await expect(post(page, 'Game seven, here we come!')).toBeVisible();
  await press(page, 'Back');
  await tapNotification(page, { context_type: 'user', created_user_name: 'theo' });
  await post(page, text).getByText('Theo', { exact: true }).click();
  await expect(post(page, text).getByRole('button', { name: 'Theo' })).toHaveCount(0);
  await expect(heading(page, NAME)).toBeVisible();

  await logOut(page);
  await press(page, 'Log In');
  await logIn(page, 'maya');
  await expect(homePlate(page)).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Theo Lindqvist')).toBeHidden();
});
