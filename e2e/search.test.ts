import { expect, test, type Page } from './app';
import { holdBack, openAs, press } from './steps';

const field = (page: Page) => page.getByRole('searchbox', { name: 'Search for Users' });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const row = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
const startView = (page: Page) => page.getByText('Find players, teams, and moments');
const nothing = (page: Page) => page.getByText('No results found');

async function openSearch(page: Page) {
  await openAs(page, 'maya');
  await press(page, 'Search');
  await expect(field(page)).toBeFocused();
}

test('whoever types quickly sees fans, athletes and teams of the last word only', async ({
  page,
  server,
}) => {
  await server.seed({
    people: [
      { username: 'marge', name: 'Marge Quill' },
      { username: 'hat_trick', name: 'Gordie Marsh', role: 'celebrity' },
      { username: 'mates', name: 'Matt Quill' },
    ],
  });
  await openSearch(page);
  await page.keyboard.type('mar', { delay: 40 });
  await expect(tab(page, 'Users (2)')).toBeVisible();
  await expect(row(page, 'Marge Quill')).toBeVisible();
  await expect(row(page, 'Matt Quill')).toBeHidden();
  await tab(page, 'Celebrities (1)').click();
  await expect(row(page, 'Gordie Marsh')).toBeVisible();
  await expect(page.getByText("Search results for 'mar' in Celebrities (1)")).toBeVisible();
  await tab(page, 'Teams (1)').click();
  await row(page, 'Marlow Sailors').getByRole('link').click();
  await expect(page.getByRole('heading', { name: 'Team Profile' })).toBeVisible();

  await press(page, 'Back');
  await expect(row(page, 'Marlow Sailors')).toBeVisible();
  await press(page, 'Clear');
  await expect(field(page)).toBeFocused();
  await expect(startView(page)).toBeVisible();

  // An answer that comes after that belongs to nothing any more.
  const letGo = await holdBack(page, '/users/searchall', 1);
  const asked = page.waitForRequest(/searchall/);
  await page.keyboard.type('m');
  const late = (await asked).response();
  await press(page, 'Clear');
  letGo();
  await (await late)?.finished();
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn))));
  await expect(startView(page)).toBeVisible();
  await expect(page.getByRole('tab', { name: /Users/ })).toBeHidden();
});

test('what is known shows while the rest comes, and nobody hears too early that there is nothing', async ({
  page,
  server,
}) => {
  await openSearch(page);
  await field(page).fill('o');
  await expect(row(page, 'Omar Haddad')).toBeVisible();

  const letGo = await holdBack(page, '/users/searchall', 1);
  await field(page).fill('omar');
  await expect(tab(page, 'Users (1)')).toBeVisible();
  await tab(page, 'Teams').click();
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await expect(nothing(page)).toBeHidden();
  letGo();
  await expect(tab(page, 'Teams (0)')).toBeVisible();
  await expect(nothing(page)).toBeVisible();

  await server.fail('/users/searchall', 500, 1);
  await tab(page, 'Users (1)').click();
  await field(page).fill('omar h');
  await page.getByRole('button', { name: 'Try again' }).first().click();
  await expect(tab(page, 'Teams (0)')).toBeVisible();
  await expect(row(page, 'Omar Haddad')).toBeVisible();
});

test('a team found becomes a favorite, and a fan is asked to become a teammate', async ({
  page,
}) => {
  await openSearch(page);
  await field(page).fill('sailor');
  await page.getByRole('tab', { name: /Teams/ }).click();
  const options = row(page, 'Marlow Sailors').getByRole('button', { name: 'Options' });
  await options.click();
  await press(page, 'Add to Favorites');
  await expect(page.getByText('Added to your favorites.')).toBeVisible();
  await options.click();
  await press(page, 'Remove from Favorites');
  await expect(page.getByText('Removed from your favorites.')).toBeVisible();

  await field(page).fill('iris');
  await page.getByRole('tab', { name: /Users/ }).click();
  await row(page, 'Iris Okafor').getByRole('button', { name: 'Options' }).click();
  await press(page, 'Add Teammate');
  await expect(page.getByText('Teammate request sent to Iris')).toBeVisible();
});

test('what the server leaves out of an answer isn’t so, and stands in nobody’s way', async ({
  page,
  server,
}) => {
  const iris = { _id: 'user-iris', username: 'iris', display_name: 'Iris', name: 'Iris Okafor' };
  const linus = { _id: 'linus', name: 'Linus Jumper', role: 'celebrity' };
  const answer = (path: string, data: object) =>
    server.answer(path, { status: 1, message: 'Success', data });
  await answer('/users/searchall', { resultData: { user: [iris], player: [linus] } });
  await answer('/users/iris', { result: { user: { _id: iris._id } } });

  await openSearch(page);
  await field(page).fill('i');
  await expect(tab(page, 'Teams (0)')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeHidden();
  await row(page, 'Iris Okafor').getByRole('link').click();
  await expect(page.getByRole('button', { name: 'Add as Teammate' })).toBeEnabled();
  await press(page, 'Back');
  await row(page, 'Iris Okafor').getByRole('button', { name: 'Options' }).click();
  await press(page, 'Add Teammate');
  await expect(page.getByText('Teammate request sent to Iris')).toBeVisible();
});
