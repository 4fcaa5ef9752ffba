/*
 * Exercises the home feed under slow, failing and missing connections, together with reactions,
 * deleting, hiding, blocking and taps on notifications. Many tests share one method: feedOf
 * fetches the list that the server holds, swipeThrough scrolls until each of its entries has been
 * seen, and pagesAsked records which pages the app requested meanwhile. The app pages by 8, so
 * larger sizes given to feedOf stand for several pages at once. Listeners, delays and failures are
 * put in place before the action that sets off the request, or they would miss it.
 */
import type { Postcard, PushMessage } from '../src/types/records';
import { withoutMarkup } from '../src/screens/post/postText';
import { expect, test, type Locator, type Page } from './app';
import {
  askServer,
  bell,
  chooseInMenu,
  control,
  countOn,
  holdBack,
  holdBackAnswers,
  homePlate,
  likeButton,
  openAs,
  openAsGuest,
  openMenu,
  openPostMenu,
  openTab,
  post,
  press,
  scores,
  scrollToPost,
  tapNotification,
} from './steps';

/**
 * Expected near the top of the feed when a test starts, and written by maya, who can therefore
 * delete it. Its words also find it on screen, so no other post should contain them.
 */
const LATEST_POST = 'Game seven, here we come!';

/**
 * What is needed to recognise a post on screen: its author's name and the beginning of its first
 * line, at most 45 characters, so that a text cut short by the display still matches.
 */
type Entry = { name: string; words: string };

/** The feed in one piece, as the server has it for the person on this phone. */
async function feedOf(page: Page, perPage: number, address = 'feeds-v2'): Promise<Entry[]> {
  // One request for a first page of perPage entries takes the place of many small ones, so nothing
  // can shift between pages. It shows the state at this moment and has to be repeated after a
  // change.
  const { result } = await askServer(page, `/postcard/${address}`, { page: 1, perPage });
  return result.data.map(({ user_display_name: name, news_share_text, text }: Postcard) => ({
    name,
    words: withoutMarkup(news_share_text || text)
      .split('\n')[0]
      .slice(0, 45),
  }));
}

/** A post that shares another one holds the words of both: its own come first. */
function whichOf(feed: Entry[], text: string) {
  // The author's name must stand before the words. If an article holds one entry's words at 12 and
  // those of the post it shares at 80, both are found and the one at 12 wins. An entry without
  // words matches at 0, where no name can precede it, so it is dropped.
  const found = feed
    .map(({ name, words }, index) => ({ index, name, at: text.indexOf(words) }))
    .filter(({ name, at }) => at >= 0 && text.slice(0, at).includes(name))
    .sort((one, other) => one.at - other.at);
  // Gives −1 when the article belongs to none of the entries. Two entries with the same name and
  // words would both lead to the first index, so the posts in a feed need to differ in their first
  // line.
  return found[0]?.index ?? -1;
}

/** Swipes on and on without waiting for anything, until every post has passed. */
async function swipeThrough(page: Page, feed: Entry[]) {
  // Lives outside the retried block, so that what one try has seen still counts in the next.
  const passed = new Set<number>();
  // Wheel events go to whatever lies under the mouse, so it has to rest on the list first.
  await page.mouse.move(195, 600);
  await expect(async () => {
    // Who has come to the end before a page was lost has to ask for it.
    const tryAgain = page.getByRole('button', { name: 'Try again' });
    // Clicks inside the page because this does nothing when there is no such button, whereas an
    // ordinary click would wait for one to appear.
    await tryAgain.evaluateAll((buttons: HTMLElement[]) => buttons.forEach((one) => one.click()));
    // Eight swipes of 500 pixels cover 4000 before the result is checked. A failed check starts
    // the next eight from where the list now stands.
    for (let swipe = 0; swipe < 8; swipe += 1) {
      const texts = await page.evaluate(postsInNextFrame);
      // Beyond the posts that are looked for stand others.
      const shown = texts.map((text) => whichOf(feed, text)).filter((index) => index >= 0);
      // Equal indexes among the articles of one frame mean that a post is drawn twice: [3, 4, 4]
      // has three entries, but its set has two.
      expect(new Set(shown).size, 'no post stands there twice').toBe(shown.length);
      shown.forEach((index) => passed.add(index));
      await page.mouse.wheel(0, 500);
    }
    // Comparing the leftover entries with an empty list, instead of comparing counts, makes a
    // failure name the posts that never came by.
    expect(feed.filter((_, index) => !passed.has(index))).toEqual([]);
  }).toPass();
}

/** A busy machine draws several swipes as one, and leaves out what stands between. So each gets its frame. */
async function postsInNextFrame() {
  // The callback of requestAnimationFrame runs before the frame is painted, and the timeout set in
  // it runs afterwards, so the texts are read from a finished frame. This function is sent to the
  // browser and can use nothing from this module.
  await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
  const posts = document.querySelectorAll('article, [role=article]');
  return Array.from(posts, ({ textContent }) => textContent ?? '');
}

/** As rows above take their height, one flick may end short of the top. */
const flickToTop = (page: Page) =>
  expect(async () => {
    // Far more than the list is expected to need. The flick is repeated until isAtTop finds no
    // scrolled ancestor of the heading.
    await page.mouse.wheel(0, -20_000);
    const heading = page.getByRole('heading', { name: 'Breaking News' });
    expect(await heading.evaluate(isAtTop)).toBe(true);
  }).toPass();

/** The numbers of the pages that the phone asks for. */
function pagesAsked(page: Page) {
  // The array is handed out at once and goes on filling as requests leave, so a test can read it
  // again later or empty it in place. The size of 8 tells the app's paging from the larger
  // requests of feedOf.
  const asked: number[] = [];
  page.on('request', (request) => {
    const isFeed = request.url().includes('/postcard/feeds-');
    if (isFeed && request.postDataJSON().perPage === 8) asked.push(request.postDataJSON().page);
  });
  return asked;
}

test('with a slow server and impatient thumbs no post is missing or doubled', async ({
  page,
  server,
}) => {
  // Has to listen before the app opens, or the request for page 1 would be missed.
  const asked = pagesAsked(page);
  await openAsGuest(page);
  await expect(post(page, LATEST_POST)).toBeVisible();
  expect(asked).toEqual([1]);
  // Fetched before the delay and the failure are set, so that this request does not use up the one
  // refusal meant for the app.
  const feed = await feedOf(page, 48, 'feeds-guest');
  // Empties the very array that the listener writes to. Assigning a new one would cut the
  // connection.
  asked.length = 0;
  await server.delay('/postcard/feeds-guest', 300);
  await server.fail('/postcard/feeds-guest', 503, 1);

  // 48 posts at 8 a page make pages 1 to 6. The first is there already, so 2 meets the failure and
  // is asked for again, followed by 3 to 6.
  await swipeThrough(page, feed);
  // The lost page is asked for once more.
  expect(asked.slice(0, 6)).toEqual([2, 2, 3, 4, 5, 6]);
});

test('the button for a new post makes way while one reads, and never hides a menu', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await expect(post(page, LATEST_POST)).toBeVisible();
  const plus = page.getByRole('button', { name: 'New post' });
  await page.mouse.move(195, 600);
  // The rows of a new list take their height, which may push it up a little, as a finger would.
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    // The short timeout lets a try fail quickly, so that the wheel is turned again instead of
    // waiting for a button that stays.
    await expect(plus).toBeHidden({ timeout: 1000 });
  }).toPass();

  // Whoever moves by keyboard must see what they have reached, so focus brings the button back.
  // The next scroll down hides it again.
  await plus.focus();
  await expect(plus).toBeVisible();
  await page.mouse.wheel(0, 300);
  await expect(plus).toBeHidden();

  await page.mouse.wheel(0, -300);
  await expect(plus).toBeVisible();
  const buttons = page.getByRole('button', { name: /^(Post options|Share)$/ });
  // The list may still come to rest.
  await expect(async () => {
    const [own] = await edgesOf(plus);
    const others = await edgesOf(buttons);
    // An empty list would have no overlaps either, and the check below would pass without having
    // compared anything.
    expect(others).not.toEqual([]);
    // Two spans overlap when each begins before the other ends. With the plus at 700 to 756, a
    // button at 740 to 780 overlaps, while one at 756 to 796 merely touches and is fine. Only
    // heights are compared, so a button beside the plus counts as well.
    expect(others.filter(({ top, bottom }) => own.top < bottom && own.bottom > top)).toEqual([]);
  }).toPass();
});

/**
 * Measures all matches in one go, relative to the viewport, and gives an empty list at once when
 * there are none.
 */
const edgesOf = (buttons: Locator) =>
  buttons.evaluateAll((all) =>
    all.map((one) => {
      const { top, bottom } = one.getBoundingClientRect();
      return { top, bottom };
    }),
  );

test('whatever is pressed fits a finger, and a drag that ends on it is no press', async ({
  page,
}) => {
  await openAs(page, 'maya');
  const like = likeButton(page, LATEST_POST);
  const likes = await countOn(like);
  const menu = post(page, LATEST_POST).getByRole('button', { name: 'Post options' });
  // The mouse works in viewport coordinates, so the button has to be in view before its box is
  // measured.
  await like.scrollIntoViewIfNeeded();

  const { x, y } = (await like.boundingBox())!;
  await page.mouse.move(x + 10, y + 10);
  await page.mouse.down();
  // Goes down 20 pixels in three steps, so that the page receives moves between press and release,
  // as from a dragging finger.
  await page.mouse.move(x + 10, y + 30, { steps: 3 });
  await page.mouse.up();
  await like.press('Enter');
  // Only the Enter may count. Had the drag liked the post too, Enter would have taken the like
  // back and the number would be the old one.
  await expect.poll(() => countOn(like)).toBe(likes + 1);

  const dots = (await menu.boundingBox())!;
  // Clicks 20 pixels above the middle of the dots. If they were 24 high, y would be 12 − 20 = −8,
  // outside the drawn button, so the area that reacts has to reach beyond it.
  await menu.click({ position: { x: dots.width / 2, y: dots.height / 2 - 20 } });
  await expect(page.getByText('Share via')).toBeVisible();
});

test('a like takes the place of a dislike, and stays', async ({ page }) => {
  await openAs(page, 'maya');
  const like = likeButton(page, LATEST_POST);
  const dislike = control(post(page, LATEST_POST), 'Dislike');
  const disliked = page.waitForResponse(/postcard\/dislike/);
  await dislike.click();
  await disliked;
  await expect(dislike).toHaveAttribute('aria-pressed', 'true');
  // Read once the dislike has been answered and is included. The like that follows must therefore
  // add one on its side and take one away on the other.
  const [likes, dislikes] = [await countOn(like), await countOn(dislike)];

  const sent: string[] = [];
  // An address without /postcard/ has no second part and puts undefined into the list, which the
  // filter further down removes.
  page.on('request', (request) => sent.push(request.url().split('/postcard/')[1]));
  await like.click();
  const check = async () => {
    await expect(like).toHaveAttribute('aria-pressed', 'true');
    await expect(dislike).toHaveAttribute('aria-pressed', 'false');
    expect([await countOn(like), await countOn(dislike)]).toEqual([likes + 1, dislikes - 1]);
  };
  await check();
  // One request has to be enough: the server itself drops the dislike, and a second call to take
  // it back would show up here.
  await expect.poll(() => sent.filter(Boolean)).toEqual(['like']);

  await page.mouse.move(195, 600);
  await page.mouse.wheel(0, 9000);
  // A post that is merely scrolled out of view still counts as visible for Playwright, so this
  // waits until its row has been taken out. The check after the way back thus looks at a newly
  // built one.
  await expect(post(page, LATEST_POST)).toBeHidden();
  await flickToTop(page);
  await check();
  // Now the numbers come from a fresh start, which shows that the like was stored and not just
  // drawn.
  await page.reload();
  await check();
});

// Makes one test for each way of refreshing. The function pullDown stands further down, but
// function declarations are available throughout the module.
for (const [way, refresh] of [
  ['the tab', (page: Page) => homePlate(page).click()],
  ['a pull', pullDown],
] as const) {
  test(`${way} brings the newest posts, and paging goes on from there`, async ({
    page,
    server,
  }) => {
    await openAs(page, 'maya');
    // Reads some way down first, so that further pages may be loaded or on their way when the
    // refresh starts again from page 1.
    await scrollToPost(page, 'Cleaned out the closet');
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, 6000);
    await server.seed({ posts: [{ by: 'theo', text: 'Fresh from the press box' }] });
    // Nobody pulls before the top is there.
    if (way === 'a pull') await flickToTop(page);

    // Starts to record before the refresh. Requests left over from the scrolling may come first,
    // which is why the list is later cut at its first 1.
    const asked = pagesAsked(page);
    await refresh(page);
    await expect(post(page, 'Fresh from the press box')).toBeInViewport();
    // Fetched after the new post was added, so it heads this list too. 24 entries are three pages
    // of 8, matching the 1, 2, 3 expected below.
    const feed = await feedOf(page, 24);
    expect(feed[0].words).toBe('Fresh from the press box');
    await swipeThrough(page, feed);
    // The way down may have asked for one more page.
    expect(asked.slice(asked.indexOf(1)).slice(0, 3)).toEqual([1, 2, 3]);
  });
}

/** Whether nothing that holds it can be scrolled back any more. */
function isAtTop(element: Element) {
  // Walks from the element up to the root, as any ancestor may be the one that scrolls. One that
  // has moved by a single pixel is enough for false. It runs in the browser and so has to stand on
  // its own.
  for (let one: Element | null = element; one; one = one.parentElement) {
    if (one.scrollTop > 0) return false;
  }
  return true;
}

async function pullDown(page: Page) {
  await page.mouse.move(195, 300);
  await page.mouse.down();
  // The ten steps give the list a series of moves to follow over 200 pixels. A single jump might
  // not be taken for a pull.
  await page.mouse.move(195, 500, { steps: 10 });
  await page.mouse.up();
}

test('posts with holes in them show what there is, and the others stand', async ({
  page,
  server,
}) => {
  // Each entry lacks something different. Those with an id have to be drawn with what they have,
  // while null and the one without an id are left out.
  const data = [
    { _id: 'a', text: 'No list of media', medias: null },
    { _id: 'b', text: 'No type, no address', medias: [{ url: '/media/none' }, { type: 'image' }] },
    { _id: 'c', text: 'No words in what it shares', shared_postcard: { _id: 'd' } },
    null,
    { text: 'No id' },
    { _id: 'e', text: 'And so on' },
  ];
  const body = { status: 1, message: '', data: { result: { data } } };
  await server.answer('/postcard/feeds-guest', body, 1);
  await openAsGuest(page);
  await scrollToPost(page, 'No words in what it shares');
  await scrollToPost(page, 'And so on');
  // The post after it in the data has been reached by now, so its absence is not a matter of
  // loading.
  await expect(post(page, 'No id')).toBeHidden();
  // The entry carries no number of likes at all, and that has to read as 0.
  expect(await countOn(likeButton(page, 'And so on'))).toBe(0);
});

test('nothing else waits for a feed that doesn’t come', async ({ page, server }) => {
  // A minute is far longer than the checks below wait, so they pass only if news, scores and menu
  // do not depend on the feed.
  await server.delay('/postcard/feeds-v2', 60_000);
  await openAs(page, 'maya');
  await expect(page.getByText('Meteors force game seven').first()).toBeVisible();
  await expect(scores(page)).toBeVisible();
  await openMenu(page);
});

test('without a network the feed stays, and one’s place in it', async ({ page, context }) => {
  await openAs(page, 'maya');
  await scrollToPost(page, 'Cleaned out the closet');
  // A function, because the position has to be measured anew for each comparison.
  const place = () => post(page, 'Cleaned out the closet').boundingBox();
  const before = await place();
  await context.setOffline(true);
  const refused = page.waitForEvent('requestfailed', (request) => /feeds-v2/.test(request.url()));
  await homePlate(page).click();
  // The place is compared after the refresh has really failed. Before that, an unchanged feed
  // would prove nothing.
  await refused;
  await expect(page.getByText('No Internet Connection', { exact: true })).toBeVisible();
  await expect.poll(place).toEqual(before);
});

test('news and favourite zones that were lost come with the network', async ({
  page,
  context,
  server,
}) => {
  await server.fail('/scorecard/newsV2');
  await server.fail('/zone/favourite-zones');
  const refused = page.waitForResponse(/favourite-zones/);
  await openAs(page, 'maya');
  // Makes sure that the zones were asked for and refused, so what appears later comes from another
  // request.
  await refused;
  await context.setOffline(true);
  await expect(page.getByText('No Internet Connection!')).toBeVisible();
  // The server recovers while the phone is still offline. The return of the network is then the
  // one thing that can prompt the app to ask again.
  await server.reset();
  await context.setOffline(false);
  await expect(page.getByText('Meteors force game seven').first()).toBeVisible();
  await expect(page.getByRole('link', { name: 'The Anchor Deck' })).toBeVisible();
});

test('after a start without the server, “Try again” brings all that is missing', async ({
  page,
  server,
}) => {
  const paths = ['/postcard/feeds-v2', '/scorecard/newsV2', '/notifications/count'];
  for (const path of paths) await server.fail(path);
  // The three waits begin before the app opens and are awaited after it, so an early refusal is
  // not missed.
  const refused = Promise.all(paths.map((path) => page.waitForResponse(`**${path}*`)));
  await openAs(page, 'maya');
  await refused;
  await server.reset();
  // A single press has to bring back the feed, the news and the count of the bell, although each
  // failed on its own.
  await press(page, /Try again/);
  await expect(post(page, LATEST_POST)).toBeVisible();
  await expect(page.getByText('Meteors force game seven').first()).toBeVisible();
  await expect(bell(page)).toHaveText('5');
});

test('on a slow line the last tap on a reaction counts', async ({ page, server }) => {
  await openAs(page, 'maya');
  const like = likeButton(page, LATEST_POST);
  const likes = await countOn(like);
  // Half a second keeps the first like under way while the second tap falls, so the app has to put
  // the two in order.
  await server.delay('/postcard/like', 500);
  const last = page.waitForResponse(/postcard\/unlike/);
  await like.click();
  await like.click();
  await last;
  // The screen could be right while the server has kept the like, so the state is read again from
  // a fresh start.
  await page.reload();
  await expect(like).toHaveAttribute('aria-pressed', 'false');
  expect(await countOn(like)).toBe(likes);
});

test('a refresh keeps a like that is still on its way', async ({ page }) => {
  await openAs(page, 'maya');
  const like = likeButton(page, LATEST_POST);
  const likes = await countOn(like);
  // While the like is held, the refresh brings a feed that does not know of it. The old number in
  // that answer must not replace the one on screen.
  const letGo = await holdBack(page, '/postcard/like');
  const told = page.waitForResponse(/postcard\/like/);
  await like.click();
  const refreshed = page.waitForResponse(/feeds-v2/);
  await openTab(page, 'Home Plate');
  await refreshed;
  // Released once the refreshed feed has arrived, which fixes the order that the test is about.
  letGo();
  await told;
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  expect(await countOn(like)).toBe(likes + 1);
});

test('a reaction can be taken back after a refused change', async ({ page, server }) => {
  await openAs(page, 'maya');
  const like = likeButton(page, LATEST_POST);
  const dislike = control(post(page, LATEST_POST), 'Dislike');
  // Sets up a post that is liked on the server. The refused dislike leaves that like in place
  // there, whatever the screen shows.
  await like.click();
  await server.fail('/postcard/dislike');
  const refused = page.waitForResponse(/postcard\/dislike/);
  await dislike.click();
  await refused;
  // The pattern fits any path that begins with un, so it leaves open which reaction the app takes
  // back.
  const last = page.waitForResponse(/postcard\/un/);
  await dislike.click();
  await last;
  await page.reload();
  await expect(like).toHaveAttribute('aria-pressed', 'false');
});

test('a new post of one’s own comes in by itself', async ({ page, server }) => {
  await openAs(page, 'maya');
  // The news of a post goes out when it is added, so the phone has to be connected by then to hear
  // of it.
  await server.waitForPhones(1);
  await server.seed({ posts: [{ by: 'maya', text: 'Straight from the press' }] });
  await expect(post(page, 'Straight from the press')).toBeVisible();
});

test('a guest who likes, shares, posts or opens a menu is asked to log in', async ({ page }) => {
  await openAsGuest(page);
  const like = likeButton(page, LATEST_POST);
  const before = await countOn(like);
  const inPost = (name: string) => post(page, LATEST_POST).getByRole('button', { name });
  for (const button of [
    page.getByRole('button', { name: 'New post' }),
    like,
    inPost('Share'),
    inPost('Post options'),
  ]) {
    await button.click();
    await expect(page.getByText(/Log in to unlock exclusive features/)).toBeVisible();
    await press(page, 'Cancel');
    // The question has to be gone before the next round, as it would lie over the button to be
    // pressed.
    await expect(page.getByRole('alertdialog')).toBeHidden();
  }
  // The like button was among those pressed, and a guest's tap must not have changed its number.
  expect(await countOn(like)).toBe(before);
});

test('who blocks an author sees nothing more of them, and misses nobody else', async ({ page }) => {
  await openAs(page, 'maya');
  await openPostMenu(page, 'Tip-off from the baseline');
  await page.getByRole('button', { name: 'Block' }).click();
  await press(page, 'OK');
  await expect(post(page, 'Tip-off from the baseline')).toBeHidden();

  // Taken after the block, so the author's posts are missing and the rest have moved up. The app
  // has to show each of these 40 although its own pages were counted before the change.
  const feed = await feedOf(page, 40);
  expect(feed.map(({ name }) => name)).not.toContain('KofiOnAir');
  await swipeThrough(page, feed);
});

test('who hides a post further down goes on reading there', async ({ page, server }) => {
  // The word after the number closes it: “Point 2 of” does not fit “Point 20 of”. Thirty posts
  // fill more than three pages, so number 20 lies beyond the first two.
  const texts = Array.from({ length: 30 }, (_, index) => `Point ${index + 1} of thirty`);
  await server.seed({ posts: texts.map((text) => ({ by: 'theo', text })) });
  await openAs(page, 'maya');
  await scrollToPost(page, 'Point 20 of');
  // Recording begins after the way down, so a 1 in the list could only come from reloading the
  // feed, which would lose the reader's place.
  const asked = pagesAsked(page);
  await openPostMenu(page, 'Point 20 of');
  await press(page, 'Hide');
  // The first press chooses Hide in the menu, and the second confirms it.
  await press(page, 'Hide');
  await expect(page.getByText('You won’t see this post again.')).toBeVisible();
  await expect(post(page, 'Point 20 of')).toBeHidden();
  await expect(post(page, 'Point 21 of')).toBeInViewport();
  expect(asked).not.toContain(1);
});

test('of two posts that are deleted on a slow line, both leave', async ({ page, server }) => {
  const texts = ['On second thought …', 'On third thought …'];
  await server.seed({ posts: texts.map((text) => ({ by: 'maya', text })) });
  await openAs(page, 'maya');
  // Holds the first deletion so that the second is made while it is still open. Neither may bring
  // the other's post back.
  const letGo = await holdBack(page, '/postcard/delete', 1);
  for (const text of texts) {
    await openPostMenu(page, text);
    await press(page, 'Delete');
    await press(page, 'Yes, Delete');
  }
  letGo();
  for (const text of texts) await expect(post(page, text)).toBeHidden();
});

test('a deleted post leaves alone', async ({ page }) => {
  await openAs(page, 'maya');
  await expect(post(page, LATEST_POST)).toBeVisible();
  const asked = pagesAsked(page);
  await openPostMenu(page, LATEST_POST);
  await page.getByRole('button', { name: 'Delete' }).click();
  await press(page, 'Yes, Delete');
  await expect(post(page, LATEST_POST)).toBeHidden();
  // The post has to leave by itself, without the list being fetched again.
  expect(asked).toEqual([]);
  // The later posts have moved up on the server.
  const feed = await feedOf(page, 32);
  await swipeThrough(page, feed);
});

test('who reads on while a post is being deleted misses none of the others', async ({ page }) => {
  await openAs(page, 'maya');
  await expect(post(page, LATEST_POST)).toBeVisible();
  const asked = pagesAsked(page);
  // Here the server carries out the deletion and its answer is kept back. The app goes on paging
  // without knowing that the posts have moved.
  const letGo = await holdBackAnswers(page, '/postcard/delete');
  const isHeard = page.waitForRequest(/postcard\/delete/);
  await openPostMenu(page, LATEST_POST);
  await press(page, 'Delete');
  await press(page, 'Yes, Delete');
  // The scrolling must start after the request has left, so that the pages are asked for while the
  // deletion is under way.
  await isHeard;
  await page.mouse.move(195, 600);
  // Page 3 in the list shows that the app has gone past the border where a post slipped through.
  // The short interval keeps the scrolling brisk.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(asked).toContain(3);
  }).toPass({ intervals: [50] });
  letGo();
  // On the server it has moved up, to the end of the first page.
  const passedBy = (await feedOf(page, 8)).slice(-1);
  await swipeThrough(page, passedBy);
});

/**
 * Pairs the data of a notification with the heading it must lead to and a text on that page. An
 * empty text means that the heading is enough. Data that names no target, or a kind that is not
 * known, ends at the notifications.
 */
const tapped: [title: string, data: PushMessage['data'], page: string, told: string][] = [
  [
    'a liked comment',
    { context_type: 'comment', activity: 'like', context_id: 'comment-post-icing-1' },
    'Comments',
    'Now explain offside.',
  ],
  [
    'an invitation',
    { context_type: 'invite accept', created_user_name: 'theo' },
    'Theo Lindqvist',
    'Sweden',
  ],
  ['somebody without a name', { context_type: 'user' }, 'Notifications', ''],
  ['anything else', { context_type: 'weather' }, 'Notifications', ''],
];

for (const [title, data, name, told] of tapped) {
  test(`a tap on the notification of ${title} leads there`, async ({ page }) => {
    await openAs(page, 'maya');
    await expect(post(page, LATEST_POST)).toBeVisible();
    await tapNotification(page, data);
    await expect(page.getByRole('heading', { name }).last()).toBeVisible();
    if (told) await expect(page.getByText(told).last()).toBeVisible();
  });
}

test('a tap on a notification leaves nothing open over the page to which it leads', async ({
  page,
}) => {
  await openAs(page, 'maya');
  // Functions, so that each layer is opened in its own round, after the one before has been left
  // behind.
  const open = {
    menu: () => openPostMenu(page, LATEST_POST),
    question: () => chooseInMenu(page, 'Logout'),
    photo: () => page.getByRole('button', { name: 'Open the photo' }).first().click(),
  };
  for (const openIt of Object.values(open)) {
    await openIt();
    await expect(page.getByRole('dialog').last()).toBeVisible();
    await tapNotification(page, { context_type: 'weather' });
    await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
    // The heading alone could be found beneath a layer that is still open, so the dialogs are
    // checked as well.
    await expect(page.getByRole('dialog')).toBeHidden();
    await press(page, 'Back');
  }
});

test('a tap that starts the app leads there once', async ({ page }) => {
  await openAs(page, 'maya');
  await expect(post(page, LATEST_POST)).toBeVisible();
  // An init script runs before the page's own scripts at each later load, so the reload finds the
  // notification already there, as an app started by a tap would.
  await page.addInitScript(() => {
    window.startedBy = { data: { context_type: 'comment', context_id: 'comment-post-icing-1' } };
  });
  await page.reload();
  const comments = page.getByRole('heading', { name: 'Comments' }).last();
  await expect(comments).toBeVisible();
  await press(page, 'Back');
  // One step back has to leave the comments. Had the tap been handled twice, a second copy would
  // still stand there.
  await expect(comments).toBeHidden();
  await expect(homePlate(page)).toBeInViewport();
});
