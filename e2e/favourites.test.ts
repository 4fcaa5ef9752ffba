/*
 * Drives the favorites pages of a locker room in a browser: adding players and teams step by step
 * or by search, refusing a save, and removing a team. The tests start as maya, whose data begins
 * with three favorite teams and no favorite players, and the counts in headings and buttons follow
 * from that. Choices are checkboxes spread over several steps, so most checks ask whether a choice
 * survives going back, a search or a server error. Failures and held requests are set up before
 * the press that meets them.
 */
import { Strings } from '../src/theme/strings';
import { expect, test, type Page } from './app';
import { holdBack, openAs, openTab, post, press, pressAgain, sitePage } from './steps';

/**
 * Takes the last match, so where one name occurs more than once the later one in the document is
 * meant. Playwright ignores exact for a pattern, so /Holloway/ also finds a longer label.
 */
const choice = (page: Page, name: string | RegExp) =>
  page.getByRole('checkbox', { name, exact: true }).last();

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** Favourites of the person whose locker room is open. */
const openFavourites = (page: Page) => press(page, 'Favorites');

/**
 * Relies on a person without favorite players, because the zero is part of the button's name. It
 * stops at the first step, where sports are chosen.
 */
async function startToAddPlayers(page: Page) {
  await openAs(page, 'maya');
  await openTab(page, 'Locker Room');
  await openFavourites(page);
  await openTab(page, 'Players');
  await press(page, 'Add: Favorite Players (0)');
}

test('players found on the way and by a search become favorites together', async ({ page }) => {
  await startToAddPlayers(page);

  await choice(page, 'BASKETBALL').click();
  await press(page, 'Next');
  await choice(page, 'NBA').click();
  await press(page, 'Next');
  await choice(page, 'Kingsbridge Meteors').click();
  await press(page, 'Next');
  await choice(page, 'Linus Jumper').click();
  // Searching happens in the middle of the steps, with Linus already checked. Both ways of
  // choosing have to feed the same selection.
  await page.getByRole('searchbox').fill('holloway');
  await choice(page, /Holloway/).click();
  await press(page, 'Clear');
  await expect(page.getByRole('searchbox')).toBeFocused();

  // The phone's way back leads one step back, and what was chosen stays.
  await page.goBack();
  await expect(choice(page, 'Kingsbridge Meteors')).toBeChecked();
  await press(page, 'Next');
  await expect(choice(page, 'Linus Jumper')).toBeChecked();
  // The third choice beside Linus and Holloway, which gives the 3 in the heading below. A choice
  // lost on the way back or through the search would make that number smaller.
  await choice(page, 'Gus Tallman').click();
  await press(page, 'Add');
  await expect(heading(page, 'Favorite Players (3)')).toBeVisible();

  // What is removed on an athlete's own page is gone here, too.
  await page.getByRole('link', { name: 'Gus Tallman' }).click();
  await press(page, 'Remove from Favorites');
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'Add To Favorites' })).toBeVisible();
  await press(page, 'Back');

  // Three less the one removed on the athlete's page gives 2, so this name also proves that the
  // list behind has been updated.
  await press(page, 'Add: Favorite Players (2)');
  await page.getByRole('searchbox').fill('linus');
  const held = choice(page, 'Linus Jumper, in your favorites');
  await expect(held).toBeChecked();
  await expect(held).toBeDisabled();
});

test('teams of a league that was given up bring no players', async ({ page }) => {
  await startToAddPlayers(page);
  await choice(page, 'BASKETBALL').click();
  await choice(page, 'HOCKEY').click();
  await press(page, 'Next');
  await choice(page, 'NBA').click();
  await press(page, 'Next');
  await choice(page, 'Kingsbridge Meteors').click();
  await page.goBack();
  // A second click unchecks the NBA while the Meteors are still chosen beneath it. Hockey was
  // checked at the start so that the NHL is on offer here.
  await choice(page, 'NBA').click();
  await choice(page, 'NHL').click();
  await press(page, 'Next');
  await expect(choice(page, 'Frostmere Yetis')).toBeVisible();
  // If the Meteors still counted, there would be a chosen team and Next would have no reason to
  // bring up this text.
  await pressAgain(page, 'Next', page.getByText(Strings.chooseTeams));
});

test('a refused choice can be sent again, and the newest search counts', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await openTab(page, 'Locker Room');
  await openFavourites(page);
  // It only tells what is a favorite already.
  await server.fail('/favourites/getUserLatestData');
  await press(page, 'Add: Favorite Teams (3)');
  await expect(choice(page, 'BASKETBALL')).toBeVisible();
  const letGo = await holdBack(page, '/users/search', 1);
  // The wait is set up before the typing, since a request sent earlier than the listener would be
  // missed.
  const asked = page.waitForRequest(/users\/search$/);
  await page.getByRole('searchbox').fill('moons');
  // Kept as a promise without awaiting it. The answer comes after letGo, so waiting here would
  // block the test for good.
  const late = (await asked).response();
  await page.getByRole('searchbox').fill('yetis');
  await choice(page, 'Frostmere Yetis').click();
  letGo();
  // The old answer has to be in before the next check, which would otherwise pass simply because
  // nothing had arrived. A request that failed or was cancelled has no response, hence the
  // question mark.
  await (await late)?.finished();
  await expect(choice(page, 'Neon Bay Moons')).toBeHidden();

  await server.fail('/favourites/addFavTeams', 500, 1);
  await press(page, 'Next');
  await expect(page.getByText('The server is taking a time-out.')).toBeVisible();
  await expect(choice(page, 'Frostmere Yetis')).toBeChecked();
  // The first attempt was refused and the choice kept, so the same button sends it again: 3 teams
  // and the Yetis make 4.
  await pressAgain(page, 'Next', heading(page, 'Favorite Teams (4)'));
});

test('only their owner removes favorites, after a question', async ({ page, server }) => {
  await server.seed({ posts: [{ by: 'theo', text: 'Come and see my teams.' }] });
  await openAs(page, 'maya');
  await openTab(page, 'Locker Room');
  await openFavourites(page);
  await server.fail('/favourites/removeTeam', 500, 1);
  // The first round meets the refused removal and must still show 3, and the second succeeds and
  // shows 2.
  for (const outcome of ['Favorite Teams (3)', 'Favorite Teams (2)']) {
    await press(page, 'Remove Maplewood Acorns');
    await expect(page.getByText('Are you sure you want to remove Maplewood')).toBeVisible();
    await press(page, 'OK');
    // Without this wait the first round would find the old heading with its 3 before the refusal
    // had come back.
    await expect(page.getByLabel('Removing')).toBeHidden();
    await expect(heading(page, outcome)).toBeVisible();
  }
  // The games of one's own teams come first. The Acorns' was the third.
  await expect(sitePage(page, 'Live scores').locator('article').nth(3)).toContainText('NPM');
  await press(page, 'Back');

  await openTab(page, 'Home Plate');
  await post(page, 'Come and see').getByText('Theo').click();
  await openFavourites(page);
  await expect(heading(page, 'Favorite Teams (2)')).toBeVisible();
  // The heading above proves that the list is there. Only then does the absence of buttons mean
  // something, as toBeHidden also passes on a page that is still empty.
  await expect(page.getByRole('button', { name: /^(Add|Remove)/ })).toBeHidden();
});
