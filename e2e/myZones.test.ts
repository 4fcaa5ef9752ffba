import { expect, test, type Page } from './app';
import { bell, holdBack, openAs, openAsGuest, openTab, press, zone } from './steps';

const viewAll = (page: Page) =>
  page.getByRole('link', { name: 'View All: My Favorite Fan Zones' }).click();

/** Ticks one in the sheet with the filters. */
async function tick(page: Page, name: string) {
  await press(page, 'Filters');
  await page.getByRole('checkbox', { name }).click();
}

test('a fan reads all her favorites on a slow server, and finds some by league, team and name', async ({
  page,
  server,
}) => {
  const teams = ['PAA', 'KBM', 'IRH'];
  const numbers = Array.from({ length: 23 }, (_, index) => index + 1);
  await server.seed({
    zones: numbers.map((number) => ({
      _id: `zone-${number}`,
      name: `Block ${number}`,
      description: '',
      cover: 'arena-court',
      owner: 'theo',
      team: teams[number % 3],
      favouriteOf: 'maya',
    })),
  });
  await openAs(page, 'maya');
  await expect(page.getByRole('link', { name: 'Block 1', exact: true })).toBeAttached();
  await server.fail('/zone/favourite-zones', 500, 1);
  await viewAll(page);
  await server.delay('/zone/favourite-zones', 300);
  await press(page, 'Try again');
  for (const number of numbers) {
    await zone(page, `Block ${number}`).scrollIntoViewIfNeeded();
    await expect(zone(page, `Block ${number}`)).toHaveCount(1);
  }
  await zone(page, 'Pencils Only').scrollIntoViewIfNeeded();

  await tick(page, 'NFL');
  await expect(page.getByRole('checkbox', { name: 'Kingsbridge Meteors' })).toBeHidden();
  await press(page, 'Apply');
  await expect(zone(page, 'Block 2')).toBeVisible();
  await expect(zone(page, 'Block 1')).toBeHidden();
  await tick(page, 'Ironfield Hammers');
  await press(page, 'Apply');
  await expect(zone(page, 'Block 3')).toBeHidden();
  await press(page, 'Search a Zone');
  await page.getByRole('searchbox').fill('block 1 ');
  await expect(zone(page, 'Block 11')).toBeVisible();
  await expect(zone(page, 'Block 2')).toBeHidden();

  await page.getByRole('searchbox').fill('pencils');
  await expect(page.getByText('No Favorite Fan Zones Found')).toBeVisible();
  await press(page, 'Filters');
  await press(page, 'Clear');
  await expect(zone(page, 'Pencils Only')).toBeVisible();

  // What was found here is not what the home plate shows.
  await server.fail('/zone/favourite-zones');
  await press(page, 'Back');
  await expect(page.getByRole('link', { name: 'Block 1', exact: true })).toBeAttached();
});

test('a fan finds the way to her first favorite, and to the next', async ({ page }) => {
  await openAs(page, 'iris');
  const add = page.getByRole('link', { name: 'Add Favorite Fan Zones' });
  await add.click();
  await press(page, 'Add');
  await expect(page.getByRole('button', { name: 'Remove' })).toBeVisible();
  await press(page, 'Done');
  await expect(page.getByRole('link', { name: 'People of the Crease' })).toBeVisible();

  await viewAll(page);
  await press(page, 'Add Favorite Fan Zones');
  await press(page, 'Remove');
  await expect(page.getByRole('button', { name: 'Add', exact: true })).toBeVisible();
  await press(page, 'Done');
  await expect(add.last()).toBeVisible();
  await expect(zone(page, 'People of the Crease')).toBeHidden();
});

test('a favorite that is still on its way comes into the list opened meanwhile', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await viewAll(page);
  await press(page, 'Add Favorite Fan Zones');
  const letGo = await holdBack(page, '/zone/favourite');
  await page.getByRole('group', { name: 'Front Row Rumours' }).getByRole('button').last().click();
  const listed = page.waitForResponse('**/zone/favourite-zones');
  await press(page, 'Done');
  await listed;
  letGo();
  await expect(zone(page, 'Front Row Rumours')).toBeVisible();
});

test('a guest is asked to log in for favorites', async ({ page }) => {
  await openAsGuest(page);
  await viewAll(page);
  await expect(page.getByText('Log in to unlock exclusive features')).toBeVisible();
});

const card = (page: Page, name: string) => page.getByRole('group', { name }).last();

async function openMyZones(page: Page, view: string) {
  await openTab(page, 'Fan Zone');
  await openTab(page, 'Zones I Created');
  await choose(page, 'Zones I Created', view);
}

async function choose(page: Page, shown: string, view: string) {
  await press(page, shown);
  await press(page, view);
}

test('an invitation is answered once, and leads into the zone', async ({
  page,
  newPhone,
  server,
}) => {
  const otherPhone = await newPhone();
  await openAs(otherPhone, 'maya');
  await openMyZones(otherPhone, 'Invites');
  await expect(card(otherPhone, 'The Lucky Sock Drawer')).toContainText('from Amina');

  await openAs(page, 'maya');
  await openMyZones(page, 'Invites');
  await server.delay('/zone/acceptRejectInviteRequest', 300, 1);
  await card(page, 'The Lucky Sock Drawer').getByRole('button', { name: 'Accept' }).dblclick();
  await expect(card(page, 'The Lucky Sock Drawer').getByLabel('Accepted')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Reject' })).toBeHidden();
  await bell(page).click();
  await expect(page.getByText('You can look around now in The Lucky')).toBeVisible();
  await press(page, 'Back');
  await choose(page, 'Invites', 'Zones I Follow');
  await expect(zone(page, 'The Lucky Sock Drawer')).toBeVisible();
  await choose(page, 'Zones I Follow', 'Zones I Created');
  await expect(zone(page, 'Front Row Rumours')).toBeVisible();
  await expect(zone(page, 'The Lucky Sock Drawer')).toBeHidden();

  await card(otherPhone, 'The Lucky Sock Drawer').getByRole('button', { name: 'Reject' }).click();
  await expect(otherPhone.getByText('answered or taken back')).toBeVisible();
  await expect(card(otherPhone, 'The Lucky Sock Drawer').getByLabel('Accepted')).toBeVisible();
});

test('a zone that one has left is gone from the list, however far down it stood', async ({
  page,
  server,
}) => {
  const sketch = { description: '', cover: 'pennants', owner: 'theo', league: 'nba', with: 'maya' };
  const names = Array.from({ length: 20 }, (_, index) => `Row ${index + 1}`);
  await server.seed({ zones: names.map((name) => ({ ...sketch, _id: name, name })) });
  await openAs(page, 'maya');
  await openMyZones(page, 'Zones I Follow');
  await zone(page, 'Row 12').scrollIntoViewIfNeeded();
  await zone(page, 'Row 16').click();
  await press(page, 'Unfollow');
  await expect(page.getByRole('button', { name: 'Follow', exact: true })).toBeVisible();
  await press(page, 'Back');
  await expect(zone(page, 'Row 15')).toBeVisible();
  await expect(zone(page, 'Row 16')).toBeHidden();
});

test('a zone that is no favorite any more is gone from the list, however far down it stood', async ({
  page,
  server,
}) => {
  const sketch = { description: '', cover: 'pennants', owner: 'maya', favouriteOf: 'maya' };
  const names = Array.from({ length: 20 }, (_, index) => `Row ${index + 1}`);
  await server.seed({ zones: names.map((name) => ({ ...sketch, _id: name, name })) });
  await openAs(page, 'maya');
  await viewAll(page);
  await zone(page, 'Row 12').scrollIntoViewIfNeeded();
  await expect(zone(page, 'Row 16')).toBeAttached();
  const add = page.getByRole('button', { name: 'Add Favorite Fan Zones' });
  await add.scrollIntoViewIfNeeded();
  await add.click();
  await page.getByRole('searchbox').fill('Row 16');
  await press(page, 'Remove');
  await expect(page.getByRole('button', { name: 'Add', exact: true })).toBeVisible();
  await press(page, 'Done');
  await zone(page, 'Row 15').scrollIntoViewIfNeeded();
  await expect(zone(page, 'Row 16')).toHaveCount(0);
});

test('an invitation declined among the notifications is so in the list below', async ({ page }) => {
  await openAs(page, 'maya');
  await openMyZones(page, 'Invites');
  await expect(card(page, 'The Lucky Sock Drawer')).toBeVisible();
  await bell(page).click();
  await card(page, 'Amina invites').getByRole('button', { name: 'Reject' }).click();
  await expect(page.getByText('Amina invited you')).toBeVisible();
  await press(page, 'Back');
  await expect(card(page, 'The Lucky Sock Drawer').getByLabel('Rejected')).toBeVisible();

  await tick(page, 'Pending');
  await expect(page.getByText('Invites Pending')).toBeVisible();
  await expect(page.getByText('No Invites Found')).toBeVisible();
});
