/*
 * Follows the page of a person, one's own and that of others: its posts, the jersey, being locked
 * or blocked, and the change of user on one phone. A post is the usual way in, through its
 * author's button, and changes made on such a page are then looked for on the home plate too.
 * Where something has to be absent, the tests first wait for a sign that the page has loaded. Two
 * phones are used where one person's answer changes what the other may see.
 */
import { expect, test, type Page } from './app';
import {
  field,
  homePlate,
  logIn,
  logOut,
  openAs,
  openMenu,
  openPostMenu,
  openTab,
  post,
  press,
  scrollList,
} from './steps';

/**
 * Takes the last match, as the same name may also stand in a heading earlier in the document.
 */
const name = (page: Page, text: string) => page.getByRole('heading', { name: text }).last();
const jersey = (page: Page, text: string) => page.getByRole('img', { name: `Jersey ${text}` });
/**
 * Counts on the author being the first button in a post.
 */
const openAuthor = (page: Page, text: string) =>
  post(page, text).getByRole('button').first().click();

test('the Locker Room tab shows who one is and what one has posted, with a new post on top', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await openTab(page, 'Locker Room');
  await expect(jersey(page, 'BROOKS 7')).toBeVisible();
  await expect(page.getByText('United States').last()).toBeVisible();
  await expect(post(page, 'Game seven')).toBeVisible();

  await press(page, 'New post');
  await field(page, "What's on your mind?").fill('From my own locker room');
  await press(page, 'Post');
  await expect(post(page, 'From my own locker room')).toBeVisible();

  // Goes through the other list and back, so the new post has to be in the list of all posts and
  // not just in the one that was open.
  await press(page, 'Own Posts');
  await press(page, 'All Posts');
  await expect(post(page, 'From my own locker room')).toBeVisible();
  // An article without maya's name proves that this list also holds what others have posted.
  await expect(page.getByRole('article').filter({ hasNotText: 'Maya' }).first()).toBeVisible();

  await openTab(page, 'Home Plate');
  await expect(post(page, 'From my own locker room')).toBeVisible();
});

test('23 posts stand there once each, the newest first, and a deleted one is gone everywhere', async ({
  page,
  server,
}) => {
  // The full stop after the number matters: “No. 1.” does not fit “No. 10.”, so each text finds a
  // single post.
  const posts = Array.from({ length: 23 }, (_, index) => ({
    by: 'many',
    text: `No. ${index + 1}.`,
  }));
  await server.seed({ people: [{ username: 'many', name: 'Mandy Many' }], posts });
  await openAs(page, 'many');
  await openTab(page, 'Locker Room');
  await expect(post(page, 'No. 1.')).toBeVisible();

  // Collects across the tries, because the list may hold just some of the 23 at a time.
  const passed = new Set<string>();
  const articles = page.getByRole('article');
  await expect(async () => {
    const texts = await articles.allTextContents();
    // An article without a number makes this line throw, and the block is tried again.
    const shown = texts.map((text) => text.match(/No\. \d+/)![0]);
    expect(new Set(shown).size).toBe(shown.length);
    shown.forEach((text) => passed.add(text));
    // Scrolls before the total is checked, so that a try that falls short has still moved on. With
    // no pause between tries, the 400 pixels follow quickly on one another.
    await scrollList(articles.first(), 400);
    expect(passed.size).toBe(23);
  }).toPass({ intervals: [0] });

  await server.seed({ posts: [{ by: 'many', text: 'Brand new' }] });
  // Pressing the tab that is already open has to fetch the post that was added behind the app's
  // back.
  await openTab(page, 'Locker Room');
  await openPostMenu(page, 'Brand new');
  await page.getByText('Delete', { exact: true }).click();
  await press(page, 'Yes, Delete');
  await expect(post(page, 'Brand new')).toBeHidden();
  await homePlate(page).click();
  // Shows that the feed is there, so the absence checked next is a real one.
  await expect(post(page, 'No. 1.')).toBeVisible();
  await expect(post(page, 'Brand new')).toBeHidden();
});

test('a post leads to its author, whose name stands there at once; what is lost comes again', async ({
  page,
  server,
}) => {
  await server.seed({ posts: [{ by: 'theo', text: 'Icing, explained' }] });
  await openAs(page, 'maya');
  // The profile comes a second late and then as an error. The name seen before that can only stem
  // from the post that was tapped.
  await server.delay('/users/theo', 1000, 1);
  await server.fail('/users/theo', 500, 1);
  await openAuthor(page, 'Icing, explained');
  await expect(name(page, 'Theo Lindqvist')).toBeVisible();
  await press(page, /Try again/);
  await expect(name(page, 'Theo Lindqvist')).toBeVisible();
  await expect(jersey(page, 'LINDQVIST 21')).toBeVisible();

  // His name under his own post leads nowhere else.
  await openAuthor(page, 'Icing, explained');
  // A single step back reaches the home plate, so the tap on his name above has not put a second
  // copy of the page on top.
  await press(page, 'Back');
  await expect(homePlate(page)).toBeVisible();
  await openAuthor(page, 'Icing, explained');
  await expect(name(page, 'Theo Lindqvist')).toBeVisible();
});

test('becoming a teammate opens what was locked, on whichever phone it happens', async ({
  page,
  newPhone,
  server,
}) => {
  // The cast lets the seed name one privacy setting without the others that the type asks for.
  await server.seed({
    people: [{ username: 'shy', name: 'Shy Sherman', privacy: { timeline: 'Private' } as never }],
    posts: [{ by: 'shy', text: 'Hello from the back row' }],
  });
  const shy = await newPhone();
  await openAs(shy, 'shy');
  await openAuthor(shy, 'Game seven');
  await press(shy, 'Add as Teammate');
  // The button changes its name when the request has been made, and maya can respond only after
  // that.
  await expect(shy.getByRole('button', { name: 'Cancel Request' })).toBeVisible();

  await openAs(page, 'maya');
  await openAuthor(page, 'Hello from the back row');
  await expect(page.getByText('This Account is Locked')).toBeVisible();
  // Both phones have to be connected, since later steps rely on each hearing what the other does.
  await server.waitForPhones(2);
  await press(page, 'Respond');
  await press(page, 'Accept');
  await expect(post(page, 'Hello from the back row')).toBeVisible();
  await press(page, 'Remove Teammate');
  await press(page, 'Remove');
  await expect(page.getByText('This Account is Locked')).toBeVisible();
  // Now the request goes the other way. Shy accepts on the second phone, and maya's page has to
  // open without a touch.
  await press(page, 'Add as Teammate');
  await press(shy, 'Respond');
  await press(shy, 'Accept');
  await expect(post(page, 'Hello from the back row')).toBeVisible();
});

test('whoever logs in next finds a locker room of their own', async ({ page, server }) => {
  await openAs(page, 'maya');
  await openTab(page, 'Locker Room');
  await expect(jersey(page, 'BROOKS 7')).toBeVisible();
  // The next start shows it before the server has said anything.
  await server.delay('/users/maya', 60_000);
  await page.reload();
  await openTab(page, 'Locker Room');
  await expect(jersey(page, 'BROOKS 7')).toBeVisible();

  await logOut(page);
  await press(page, 'Log In');
  // Theo's profile is refused so that nothing covers up what maya may have left behind. An error
  // is right here, and her name would be wrong.
  await server.fail('/users/theo');
  await logIn(page, 'theo');
  await openTab(page, 'Locker Room');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await expect(page.getByText('Maya Brooks')).toBeHidden();
  await openMenu(page);
  // The login itself brings enough for the menu to name theo, even without his profile.
  await expect(page.getByRole('dialog').getByText('Theo')).toBeVisible();
});

test('a post hidden on a person’s page is gone everywhere, and once they are blocked, so is the rest', async ({
  page,
  server,
}) => {
  const posts = ['Wrong, but loud', 'Louder still'].map((text) => ({ by: 'hank', text }));
  await server.seed({ posts });
  await openAs(page, 'maya');
  await openAuthor(page, 'Wrong, but loud');
  await expect(jersey(page, 'HANK 2')).toBeVisible();
  await openPostMenu(page, 'Louder still');
  await press(page, 'Hide');
  // Confirms the choice made in the menu by the press before.
  await press(page, 'Hide');
  await expect(page.getByText('You won’t see this post again.')).toBeVisible();
  await expect(post(page, 'Louder still')).toBeHidden();

  await openPostMenu(page, 'Wrong, but loud');
  await page.getByText('Block', { exact: true }).click();
  await press(page, 'OK');
  await expect(page.getByText('This profile is unavailable.')).toBeVisible();
  await press(page, 'Back');
  await expect(homePlate(page)).toBeVisible();
  // Counts instead of asking for hidden, because the pattern may fit several elements, and none of
  // them may be left, on any page still held in the document.
  await expect(page.getByText(/Louder still|Wrong, but loud/)).toHaveCount(0);
});
