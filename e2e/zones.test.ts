import { expect, test, type Page } from './app';
import {
  holdBack,
  logIn,
  logOut,
  openAs,
  openAsGuest,
  openTab,
  press,
  scrollList,
  zone,
} from './steps';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

async function chooseLeague(page: Page, before: string, league: string) {
  await press(page, before);
  await press(page, league);
}

async function chooseTeam(page: Page, before: string, team: string) {
  await press(page, before);
  await page.getByRole('radio', { name: team }).click();
}

test('a guest sees each fan zone of a league once, and is asked to log in at the door of one', async ({
  page,
  server,
}) => {
  const names = Array.from({ length: 23 }, (_, index) => `Rink ${index + 1}`);
  const sketch = { description: '', cover: 'pennants', owner: 'theo', league: 'mlb' };
  await server.seed({ zones: names.map((name) => ({ ...sketch, _id: name, name })) });
  await openAsGuest(page);
  await openTab(page, 'Fan Zone');
  await expect(zone(page, 'The Anchor Deck')).toBeVisible();

  await server.fail('/zone/getZonesToExplore-guest', 500, 1);
  await chooseLeague(page, 'NFL', 'MLB');
  await page.getByRole('button', { name: /Try again/ }).click();
  await server.delay('/zone/getZonesToExplore-guest', 300);
  const seen = new Set<string>();
  const rinks = page.getByRole('button', { name: /^Rink/ });
  const look = async () => {
    const shown = await rinks.evaluateAll((all) => all.map((one) => one.ariaLabel ?? ''));
    expect(new Set(shown).size).toBe(shown.length);
    shown.forEach((label) => seen.add(label.split(',')[0]));
  };
  await expect(zone(page, 'Rink 1')).toBeVisible();
  // Further down each time than up again.
  for (const way of Array(12).fill([400, 400, -500]).flat()) {
    await scrollList(rinks.first(), way);
    await look();
  }
  await expect(async () => {
    await scrollList(rinks.first(), 400);
    await look();
    expect([...seen]).toEqual(names);
  }).toPass({ intervals: [0] });

  await chooseLeague(page, 'MLB', 'NHL');
  await expect(zone(page, 'Wool for Losers')).toBeVisible();
  await expect(rinks).toHaveCount(0);
  await zone(page, 'Wool for Losers').click();
  await expect(page.getByText('Log in to unlock exclusive features')).toBeVisible();
});

test('of several quick choices only the latest counts', async ({ page, server }) => {
  const answerAbout = (address: string, what: string) =>
    page.waitForResponse(
      (reply) =>
        reply.url().includes(address) && Boolean(reply.request().postData()?.includes(what)),
    );
  await openAs(page, 'maya');
  await openTab(page, 'Fan Zone');
  await expect(zone(page, 'The Anchor Deck')).toBeVisible();

  const letGo = await holdBack(page, '/zone/get{Zones,News}ToExplore', 2);
  const ofLeague = answerAbout('getZonesToExplore', 'nba');
  await chooseLeague(page, 'NFL', 'NBA');
  await chooseLeague(page, 'NBA', 'NCAAFB');
  await expect(zone(page, 'Second Row Brass')).toBeVisible();
  letGo();
  await ofLeague;

  await expect(zone(page, 'Film Room, No Popcorn')).toBeVisible();
  await press(page, 'All Division');
  await press(page, 'Inland Division');
  await expect(zone(page, 'Film Room, No Popcorn')).toBeHidden();
  await expect(zone(page, 'Second Row Brass')).toBeVisible();
  await expect(zone(page, 'The Lucky Sock Drawer')).toBeHidden();
  await expect(page.getByRole('link', { name: /^Elks’ quarterback/ }).first()).toBeVisible();

  await server.answer('/zone/match-schedule', { status: 1, data: {} });
  await server.answer('/zone/match-schedule', { status: 1, data: { result: 20 } }, 1, 1000);
  const ofTeam = answerAbout('match-schedule', 'Ashford Elks');
  await chooseTeam(page, 'Select a Team', 'Ashford Elks');
  await chooseTeam(page, 'Ashford Elks', 'Dunmore Towers');
  await ofTeam;
  // Where there are none, it may leave out the list.
  await server.answer('/zone/getZonesToExplore', { status: 1 });
  await press(page, 'Inland Division');
  await press(page, 'Coast Division');
  await expect(page.getByText('No Active Fanzones')).toBeVisible();
  await expect(page.getByRole('button', { name: 'LIVE' })).toBeHidden();
});

test('a fan follows the live match of a team, and starts a fan zone for it', async ({
  page,
  server,
}) => {
  await server.answer('/zone/match-schedule', { status: 1, data: { result: 20 } });
  await openAs(page, 'maya');
  await openTab(page, 'Fan Zone');
  await chooseTeam(page, 'Select a Team', 'Port Alder Anchors');
  await press(page, 'LIVE');
  await expect(page.getByRole('heading', { name: 'Live Match Tracker' })).toBeVisible();
  await server.answer('/zone/match-schedule', { status: 1, data: {} });
  await page.goBack();
  await expect(page.getByRole('button', { name: 'LIVE' })).toBeHidden();

  await press(page, 'Create Fan Zone');
  await expect(page.getByRole('heading', { name: 'Create New Fan Zone' })).toBeVisible();
  await expect(page.getByText('Port Alder Anchors').filter({ visible: true })).toBeVisible();
});

test('the tab of the fan zones keeps its place for members, and guests may only explore', async ({
  page,
}) => {
  await openAsGuest(page);
  await openTab(page, 'Fan Zone');
  await openTab(page, 'Favorites');
  await press(page, 'Log In');
  await logIn(page, 'maya');
  await expect(tab(page, 'Explore')).toHaveAttribute('aria-selected', 'true');

  await openTab(page, 'Favorites');
  await openTab(page, 'Home Plate');
  await openTab(page, 'Fan Zone');
  await expect(tab(page, 'Favorites')).toHaveAttribute('aria-selected', 'true');

  await logOut(page);
  await openTab(page, 'Fan Zone');
  await expect(tab(page, 'Explore')).toHaveAttribute('aria-selected', 'true');
});
