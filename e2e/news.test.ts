import { expect, test, type Page } from './app';
import { logIn, openAs, openAsGuest, press } from './steps';

const item = (page: Page, title: string) => page.getByRole('link', { name: title });

async function openNews(page: Page) {
  await expect(item(page, 'Meteors force game seven').first()).toBeVisible();
  await page.getByRole('link', { name: 'View All: Breaking News' }).click();
  await expect(page.getByRole('button', { name: 'All Leagues' })).toBeVisible();
}

async function chooseLeague(page: Page, before: string, league: string) {
  await press(page, before);
  await press(page, league);
}

/** The leagues whose news stand on the page. */
async function leaguesShown(page: Page) {
  const labels = page.getByText(/^(nfl|nba|nhl|mlb|ncaafb|ncaamb)$/).filter({ visible: true });
  return new Set(await labels.allTextContents());
}

test('a league chosen while other news are on their way counts at once', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await expect(item(page, 'Meteors force game seven').first()).toBeVisible();
  await server.delay('/scorecard/newsV2', 1000, 2);
  const late = page.waitForResponse(/perPage=26&sport=nba/);
  await openNews(page);
  await chooseLeague(page, 'All Leagues', 'NBA');
  await chooseLeague(page, 'NBA', 'NFL');
  await expect(item(page, 'Anchors sign a kicker')).toBeVisible();
  await late;
  expect(await leaguesShown(page)).toEqual(new Set(['nfl']));
});

test('all teams stay where a fan has chosen them, not where they stand in for their own', async ({
  page,
}) => {
  const teams = (name: string) => page.getByRole('button', { name, exact: true });
  await openAs(page, 'maya');
  await openNews(page);
  // None of her teams plays there.
  await chooseLeague(page, 'All Leagues', 'NHL');
  await expect(item(page, 'Yetis goalie stops 51 shots')).toBeVisible();
  await expect(teams('All Teams')).toBeVisible();
  await chooseLeague(page, 'NHL', 'NBA');
  await expect(teams('My Teams')).toBeVisible();

  await chooseLeague(page, 'NBA', 'NHL');
  await press(page, 'All Teams');
  await page.getByRole('radio', { name: 'All Teams' }).click();
  await chooseLeague(page, 'NHL', 'NBA');
  await expect(item(page, 'Meteors force game seven').last()).toBeVisible();
  await expect(teams('All Teams')).toBeVisible();
});

test('a fan reads the news of one team, or of the best of a league', async ({ page }) => {
  await openAs(page, 'maya');
  await openNews(page);
  await chooseLeague(page, 'All Leagues', 'NCAAMB');
  await press(page, 'All Teams');
  await expect(page.getByRole('radio', { name: 'Ivybridge Keys' })).toBeVisible();
  await page.getByRole('searchbox', { name: 'Search for a Team' }).fill('marl');
  await expect(page.getByRole('radio', { name: 'Ivybridge Keys' })).toBeHidden();
  await page.getByRole('radio', { name: 'Marlow Sailors' }).click();
  await expect(item(page, 'Sailors rename the free-throw line')).toBeVisible();
  await expect(item(page, 'Keys lose')).toBeHidden();

  await press(page, 'Marlow Sailors');
  await expect(page.getByRole('radio', { name: 'Marlow Sailors' })).toBeChecked();
  await page.getByRole('radio', { name: 'Top 25' }).click();
  await expect(item(page, 'Keys lose')).toBeVisible();
  await expect(item(page, 'Sailors rename the free-throw line')).toBeHidden();
});

test('a guest who wants to read on logs in, and is back at the news', async ({ page, server }) => {
  await openAsGuest(page);
  await server.fail('/zone/teams', 500, 1);
  await openNews(page);
  await press(page, 'All Teams');
  await page.getByRole('button', { name: /Try again/ }).click();
  await expect(page.getByRole('radio', { name: 'Port Alder Anchors' })).toBeVisible();
  await expect(page.getByRole('radio', { name: 'My Teams' })).toBeHidden();
  await press(page, 'Close');
  await item(page, 'Moons lose lead').click();
  await press(page, 'Log In');
  await logIn(page, 'maya');
  await expect(page.getByRole('button', { name: 'My Teams' })).toBeVisible();
  await expect(item(page, 'Anchors sign a kicker')).toBeVisible();
});
