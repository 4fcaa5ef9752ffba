/*
 * Tests the pages of teams and athletes, and checks the sample data behind them. Most tests sign
 * in, find a team or an athlete through the search helper and go on by links, with single requests
 * made to fail where a retry is tested. The last one needs no account: it compares the news of the
 * made-up world with the game results that the site computes in the browser.
 */
import { makeWorld } from '../server/world/make';
import { expect, test, type Page } from './app';
import { openAs, openFound, press, pressAgain, sitePage } from './steps';

/**
 * Takes the last match in the document, since Playwright refuses to act on a locator that fits
 * several elements.
 */
const link = (page: Page, name: string) => page.getByRole('link', { name, exact: true }).last();

test('a team shows its players and, without a scroll of their own, all its games', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await openFound(page, 'Kingsbridge Meteors', 'Teams');
  await expect(page.getByRole('heading', { name: 'Players (11)' })).toBeVisible();

  const games = sitePage(page, 'Team schedule');
  await expect(games.getByText('Neon Bay Moons').first()).toBeVisible();
  // Inside the frame, innerHeight is the height of the frame itself. Content of 900 pixels in a
  // frame of 600 would give 300 left to scroll, and 0 means that the frame has grown to fit.
  const hidden = () =>
    games.locator('html').evaluate((html) => html.scrollHeight - window.innerHeight);
  await expect.poll(hidden).toBe(0);
  await link(page, 'See the whole schedule').click();
  await expect(page.getByRole('heading', { name: 'Team Schedules' })).toBeVisible();
  await press(page, 'Back');

  // The last of eleven shows on the page with all of them only.
  await expect(link(page, 'Quincy Zimm')).toBeHidden();
  await link(page, 'See all players').click();
  await link(page, 'Quincy Zimm').click();
  await expect(page.getByText('Point Guard')).toBeVisible();
  await expect(page.getByText('--')).toHaveCount(5);
});

test('an athlete becomes a favorite, and is one no longer', async ({ page }) => {
  await openAs(page, 'maya');
  await openFound(page, 'Linus Jumper', 'Celebrities');
  await press(page, 'Add To Favorites');
  await expect(page.getByText('Added to your favorites.')).toBeVisible();
  // A second tap in passing would be none.
  const question = page.getByText('Are you sure to remove Linus Jumper');
  await pressAgain(page, 'Remove from Favorites', question);
  // After "Cancel" the athlete must still be a favorite, or the next press would find no button to
  // remove it.
  await press(page, 'Cancel');
  await press(page, 'Remove from Favorites');
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'Add To Favorites' })).toBeVisible();

  await page.getByRole('link', { name: 'Meteors force game seven' }).click();
  await expect(page.getByRole('heading', { name: 'Meteors force game seven' })).toBeVisible();
});

test('what got lost comes with “Try again”, and a team may have no schedule', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await server.fail('/users/getplayersbyteam', 500, 1);
  await openFound(page, 'Marlow Sailors', 'Teams');
  await expect(page.getByText('No schedule found')).toBeVisible();
  await press(page, 'Try again');
  await server.fail('/scorecard/newsforuser', 500, 1);
  await server.fail('/scorecard/playerdetails', 500, 1);
  await link(page, 'Ezra Swift').click();
  // Without the details more values are blank than the five of the loaded player in the first
  // test.
  await expect(page.getByText('--')).toHaveCount(8);
  // Two requests have failed, and this one press has to bring back both the position and the news.
  await press(page, /Try again/);
  await expect(page.getByText('Point Guard')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Breaking News' })).toBeVisible();
});

test('who wins in the sample news has won the latest game by then', async ({ page }) => {
  const { news, people } = makeWorld();
  const wins = news.filter(({ title }) => /\bwins?\b/.test(title));
  // With an empty list the loop below would check nothing and the test would pass.
  expect(wins).not.toHaveLength(0);
  await page.goto('/site/teamschedule-mobile');
  for (const { team, title, time_ago } of wins) {
    const id = people.find((one) => one.sportsdata_team_code === team)?.sportsdata_sr_id?.slice(-4);
    // Passed as a string, so that the import is resolved by the browser against the open page.
    // findLast picks the last listed game before the time of the news, and the team's own score
    // has to be the higher.
    const hasWon = await page.evaluate(`import('/site/assets/games.js').then(({ scheduleOf }) => {
      const game = scheduleOf(${id}, -9, -1).findLast(({ day }) => day < new Date('${time_ago}'));
      return game.scores[0] > game.scores[1];
    })`);
    expect(hasWon, title).toBe(true);
  }
});
