import { expect, test, type Page } from './app';
import { openAsGuest, openTab, press } from './steps';

const zone = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}, `) });

test('a guest explores the fan zones to their end, and is asked to log in at the door of one', async ({
  page,
  server,
}) => {
  await server.fail('/zone/getZonesToExplore-guest', 500, 1);
  await openAsGuest(page);
  await openTab(page, 'Fan Zone');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, 'Try again');

  // The tenth is the last of its page.
  for (const name of ['Film Room, No Popcorn', 'Wool for Losers', 'People of the Crease']) {
    await zone(page, name).scrollIntoViewIfNeeded();
    await expect(zone(page, name)).toHaveCount(1);
  }
  await zone(page, 'People of the Crease').click();
  await expect(page.getByText('Log in to unlock exclusive features')).toBeVisible();
});
