import { expect, test, type Page } from './app';
import { openAs, openAsGuest, press } from './steps';

const zone = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}, `) });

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
  await server.order({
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
});

test('a guest is asked to log in for favorites', async ({ page }) => {
  await openAsGuest(page);
  await viewAll(page);
  await expect(page.getByText('Log in to unlock exclusive features')).toBeVisible();
});
