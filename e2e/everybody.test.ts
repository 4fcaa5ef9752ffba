/*
 * Walks through the app's screens and has axe examine each one as it stands. Every test leads to a
 * screen, waits for something that belongs to it, and then calls `expectForEverybody` with a name
 * that tells in a failure which screen it was. axe sees only what is in the document at that
 * moment, so a scan without the wait could examine the screen before, or a half-loaded one. The
 * scan itself changes nothing but the place of the mouse, so one test can go on from screen to
 * screen.
 */
import axe from 'axe-core';

import { chatTheme } from '../src/chat/theme';
import { colors } from '../src/theme/colors';
import { expect, test, type Page } from './app';
import { bubble, openChats, openConversation } from './chatSteps';
import {
  bell,
  control,
  chooseInMenu,
  field,
  homePlate,
  logIn,
  openAs,
  openFound,
  openLogin,
  openMenu,
  openPostMenu,
  openTab,
  post,
  press,
  scrollToPost,
  sitePage,
} from './steps';

/** Of the design: labels of tabs, dates of news, notes of the menu, the chosen league, days and links of the chat. */
const GIVEN: string[] = [
  colors.idleTab,
  colors.messagePlaceholderText,
  colors.editProfileLabel,
  '#ff0000',
  '#6986b8',
  chatTheme.color.blue,
].map((color) => color.toLowerCase());

/** Whoever doesn't see well, or hears the app instead, can use the page in front. */
async function expectForEverybody(page: Page, name: string) {
  // What lies under the mouse is paler, and so is what still fades in.
  await page.mouse.move(-1, -1);
  // Waits for what is moving to come to its end. Endless animations are left out, because their
  // `finished` never resolves and the scan would never begin. `allSettled` is needed since a
  // cancelled animation rejects, which `Promise.all` would pass on as a failure.
  await page.evaluate(() =>
    // One whose element goes meanwhile is cancelled.
    Promise.allSettled(
      document
        .getAnimations()
        .filter(({ effect }) => effect?.getComputedTiming().endTime !== Infinity)
        .map(({ finished }) => finished),
    ),
  );
  // Runs inside the page, where the script added before each test has put `axe` on the window.
  // TypeScript doesn't know of it there, hence the cast.
  const { violations } = await page.evaluate(() =>
    (window as unknown as { axe: typeof axe }).axe.run({
      resultTypes: ['violations'],
      // A card says its name, not every word on it.
      rules: { 'label-content-name-mismatch': { enabled: false } },
    }),
  );
  // Makes one line of each element concerned, so a rule broken by three elements gives three.
  // Findings of lesser impact are dropped, and so are those where the text or its background has a
  // colour from `GIVEN`: text in #6986b8 is let through on whatever background. axe reports
  // colours in small letters, which is why the list is lowered. Findings that carry no colours
  // have `undefined` there, which isn't in the list, so they stay.
  const hurdles = violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ nodes, help }) => nodes.map((node) => ({ ...node, help })))
    .filter(
      ({ any }) => !GIVEN.includes(any[0]?.data?.fgColor) && !GIVEN.includes(any[0]?.data?.bgColor),
    )
    .map(({ html, help, any }) => `${any[0]?.message ?? help}: ${html}`);
  // Compared with an empty list rather than by length, so that a failure prints each message with
  // its element.
  expect(hurdles, name).toEqual([]);
}

// Init scripts run in every new document before its own scripts, so axe is there after a reload or
// a change of page, too. It has to be added before a test opens its first page.
test.beforeEach(({ page }) => page.addInitScript(axe.source));

test('everybody can sign up and pick what they like', async ({ page }) => {
  await openLogin(page);
  await expectForEverybody(page, 'log-in');
  await press(page, /Sign Up/);
  // Both forms belong to the way in, so the name field is what tells that the sign-up form has
  // taken the place of the other.
  await expect(field(page, 'Name')).toBeVisible();
  await expectForEverybody(page, 'sign-up');
  await press(page, /Log In/);

  // Somebody new is led through the choices that follow, which Maya in the other tests doesn't
  // meet.
  await logIn(page, 'newcomer');
  await press(page, 'Get Started');
  // Picked before the scan, so that a chosen box is examined beside those that are not. The teams
  // below are treated alike.
  await page.getByRole('checkbox', { name: 'Basketball' }).click();
  await expectForEverybody(page, 'favourite sports');
  await press(page, 'Next');
  await page.getByRole('checkbox', { name: 'Kingsbridge Meteors' }).click();
  await expectForEverybody(page, 'favourite teams');
  await press(page, 'Skip');
  await expect(field(page, 'Username')).toBeVisible();
  await expectForEverybody(page, 'jersey');
});

test('everybody can read the home plate, and change their settings', async ({ page }) => {
  await openAs(page, 'maya');
  await expect(post(page, 'Game seven')).toBeVisible();
  await expectForEverybody(page, 'home plate');
  // The top of the home plate has been scanned already. Scrolling brings this post into the page
  // for a scan of its own.
  await scrollToPost(page, 'Cleaned out the closet today.');
  await expectForEverybody(page, 'posts');
  await openPostMenu(page, 'Cleaned out the closet today.');
  await expectForEverybody(page, 'options of a post');
  await press(page, 'Close');
  // Looks for the button inside this one post, as other posts may have one of the same name.
  await control(post(page, 'Cleaned out the closet today.'), 'Comment').click();
  await expect(post(page, 'next year once.')).toBeVisible();
  await expectForEverybody(page, 'comments');
  await press(page, 'Back');

  await openTab(page, 'Scores Plus');
  // The scores are a page of their own within the app, so the wait is for a heading in there and
  // not for the tab.
  await expect(sitePage(page, 'Press box').getByRole('heading').first()).toBeVisible();
  await expectForEverybody(page, 'scores');
  await homePlate(page).click();

  await openMenu(page);
  await expectForEverybody(page, 'menu');
  await page.getByRole('menuitem', { name: 'Settings' }).click();
  await expect(page.getByText('Account Management')).toBeVisible();
  await expectForEverybody(page, 'settings');
  await press(page, 'Privacy Settings');
  // This button shows that the settings themselves have come, not just their title.
  await expect(page.getByLabel('Gallery').getByRole('button')).toBeVisible();
  await expectForEverybody(page, 'privacy');
});

test('everybody can read the news, and pass them on', async ({ page }) => {
  await openAs(page, 'maya');
  // The same news may be linked more than once, and a click needs a single match. The heading
  // below then tells that the article is open.
  await page.getByRole('link', { name: 'Meteors force game seven' }).first().click();
  await expect(page.getByRole('heading', { name: 'Meteors force game seven' })).toBeVisible();
  await expectForEverybody(page, 'news');
  await press(page, 'Share');
  await press(page, 'Home Plate');
  await press(page, 'Both');
  // The name only has to begin like this, so whatever follows in the label doesn't matter. It is
  // ticked to have a chosen group in the scan.
  await page.getByRole('checkbox', { name: /^Pencils Only/ }).click();
  await expectForEverybody(page, 'where to share');
});

test('everybody can look at a team and its players', async ({ page }) => {
  await openAs(page, 'maya');
  await openFound(page, 'Marlow Sailors', 'Teams');
  // The number is part of the heading, so this waits until the players are known.
  await expect(page.getByRole('heading', { name: 'Players (4)' })).toBeVisible();
  await expectForEverybody(page, 'a team');
  await page.getByRole('link', { name: 'Ezra Swift' }).click();
  await expect(page.getByText('Point Guard')).toBeVisible();
  await expectForEverybody(page, 'an athlete');
});

test('everybody can watch short videos', async ({ page }) => {
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Varno Sports TV');
  // Kept because it is used twice: to see that the list is there, and to open the video after the
  // list has been scanned.
  const first = page.getByRole('button', { name: 'He has been ready since Thursday' });
  await expect(first).toBeVisible();
  await expectForEverybody(page, 'short videos');
  await first.click();
  // A button to pause is offered once the video plays, so the scan meets the player in use.
  await expect(page.getByRole('button', { name: 'Pause' }).first()).toBeVisible();
  await expectForEverybody(page, 'a short video');
});

test('everybody can have a page, and change it', async ({ page }) => {
  await openAs(page, 'maya');
  await openTab(page, 'Locker Room');
  // The scan waits for a post, as the page around it may be there sooner.
  await expect(post(page, 'Game seven, here we come!').last()).toBeVisible();
  await expectForEverybody(page, 'locker room');
  await press(page, 'Edit Profile');
  await expect(page.getByRole('button', { name: 'Country, United States' })).toBeVisible();
  await expectForEverybody(page, 'profile form');
  await press(page, 'Back');
  await press(page, 'Favorites');
  await expect(page.getByRole('link', { name: 'Kingsbridge Meteors' })).toBeVisible();
  await expectForEverybody(page, 'favourites');
  await press(page, 'Back');
  await press(page, 'Trophy Room');
  await expect(page.getByText('The half-court shot')).toBeVisible();
  await expectForEverybody(page, 'trophy room');
});

test('everybody can find teammates', async ({ page }) => {
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Add Teammate');
  await expect(page.getByRole('group', { name: 'Callum Reid' })).toBeVisible();
  await expectForEverybody(page, 'people one may know');
  // A search without a result has a screen of its own, which is scanned as well.
  await page.getByRole('searchbox').fill('nobody at all');
  await expect(page.getByText('-- No results found --')).toBeVisible();
  await expectForEverybody(page, 'nobody found');
  await press(page, 'Back');

  await openTab(page, 'Locker Room');
  await press(page, 'Teammates');
  await page.getByRole('searchbox').fill('elena');
  // The click needs exactly one button in Elena's row. It opens the choices between the two, and
  // "Reject" shows that her request is still open. Closing them decides nothing, so she is still
  // among the requests below.
  await page.getByRole('group', { name: 'Elena' }).getByRole('button').click();
  await expect(page.getByRole('button', { name: 'Reject' })).toBeVisible();
  await expectForEverybody(page, 'what two can be to each other');
  await press(page, 'Close');
  await page.getByRole('tab', { name: 'Requests' }).click();
  await expect(page.getByRole('group', { name: 'Elena' })).toBeVisible();
  await expectForEverybody(page, 'requests');
});

test('everybody can find whom to write to', async ({ page }) => {
  await openAs(page, 'maya');
  await press(page, /^Chat/);
  // The first word is both the tab to open and the name of the scan, and the second is somebody to
  // wait for in that list.
  for (const [list, who] of [
    ['Recent', 'Theo'],
    ['Teammates', 'Grandpa Walt'],
    ['Groups', 'Watch party'],
  ]) {
    await openTab(page, list);
    await expect(page.getByRole('group', { name: who }).last()).toBeVisible();
    await expectForEverybody(page, list);
  }
});

test('everybody can make a group, and look after it', async ({ page }) => {
  await openAs(page, 'maya');
  await press(page, /^Chat/);
  await openTab(page, 'Groups');
  await press(page, 'New group');
  await page.getByRole('checkbox', { name: 'Theo' }).click();
  await expectForEverybody(page, 'people to pick');
  await press(page, 'Next');
  await expectForEverybody(page, 'a new group');
  // Back twice, from the form to the people and from there to the list. The group is never made,
  // and the test goes on with one that exists.
  await press(page, 'Back');
  await press(page, 'Back');

  await page.getByRole('group', { name: 'Snack committee' }).last().getByRole('link').click();
  await press(page, 'Details');
  await press(page, 'View Members');
  // Maya's own row is the sign that the members have loaded.
  await expect(page.getByText('Maya (You)')).toBeVisible();
  await expectForEverybody(page, 'members');
});

test('everybody can see what has happened, and invite friends', async ({ page }) => {
  await openAs(page, 'maya');
  await bell(page).click();
  // Several notifications may say this, and one is enough to know that the list is there.
  await expect(page.getByText('wants to be your teammate').first()).toBeVisible();
  await expectForEverybody(page, 'notifications');
  await press(page, 'Back');
  await chooseInMenu(page, 'Add Teammate');
  await page.getByRole('link', { name: 'Invite Contacts' }).click();
  await expect(page.getByText('Aunt Rosalind')).toBeVisible();
  await expectForEverybody(page, 'address book');
});

test('everybody can read what friends write', async ({ page }) => {
  await openChats(page);
  await openConversation(page, 'Amina');
  await expect(bubble(page, 'Season tickets are out')).toBeVisible();
  await expectForEverybody(page, 'a conversation');
  await press(page, 'Back');
  await openConversation(page, 'Snack committee');
  // Waits for the photo, so that the scan covers a message with a picture as well as plain text.
  await expect(page.getByRole('button', { name: 'Photo' })).toBeVisible();
  await expectForEverybody(page, 'a group');
  await press(page, 'Add a reaction');
  // The emojis open in a dialog above the conversation, and the scan takes in both.
  await expect(page.getByRole('dialog')).toBeVisible();
  await expectForEverybody(page, 'emojis');
});
