/*
 * Follows comments and replies from writing to deletion, on one phone or two, and checks that
 * list, title and feed agree on the count. Many tests are about order in time: they hold an answer
 * back, make it fail, or let something happen between the reading of a list and its arrival, and
 * then check that the older news doesn't win over the newer. The helpers at the top do the tapping
 * through `post`, `field` and `press`. Those that only tap don't wait for a result, so the tests
 * can look at the state in between.
 */
import { expect, test, type Locator, type Page } from './app';
import {
  askServer,
  control,
  countOn,
  field,
  holdBack,
  homePlate,
  logIn,
  openAs,
  openAsGuest,
  post,
  press,
  scrollList,
  scrollToPost,
  tapNotification,
} from './steps';

/**
 * The post that `openComments` takes unless told otherwise. The service knows it as
 * `post-game-seven`, and it starts with 13 comments, the base of the counts 13 and 14 below.
 */
const FIRST = 'Game seven, here we come!';

/**
 * Scrolls first, as the post may stand further down. The heading is matched in part, so "Comments
 * (13)" will do as well as "Comments".
 */
async function openComments(page: Page, text = FIRST) {
  await scrollToPost(page, text);
  await control(post(page, text), 'Comment').click();
  await expect(page.getByRole('heading', { name: 'Comments' })).toBeVisible();
}

const writing = (page: Page) => field(page, 'Post a comment...');

/**
 * Replaces whatever the field holds and returns after the tap on Send. Whether the comment has
 * arrived is for the caller to find out.
 */
async function say(page: Page, text: string) {
  await writing(page).fill(text);
  await press(page, 'Send');
}

/** What somebody said. Comments look like posts to the browser, too. */
const comment = post;

/**
 * Has to match exactly: "Comments" must not be satisfied by "Comments (1)", which one test relies
 * on. It gives back a promise, so it needs an `await`.
 */
const title = (page: Page, text: string) =>
  expect(page.getByRole('heading', { name: text, exact: true })).toBeVisible();

/** The menus of a comment and of the reply to it: only what one has said oneself has one. */
const menus = (said: Locator) => said.getByRole('button', { name: 'Comment options' });

/**
 * Takes the menu and not the comment, because a comment shown with one's own reply can hold two
 * menus. The caller has to hand over a single one, or the click fails.
 */
async function takeBack(page: Page, menu: Locator) {
  await menu.click();
  await press(page, 'Delete Comment');
  await press(page, 'OK');
}

test('all comments of a long conversation come, each once, although a page gets lost', async ({
  page,
  server,
}) => {
  const asked: number[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/commentslist')) asked.push(request.postDataJSON().page);
  });
  await openAs(page, 'maya');
  await openComments(page, 'Cleaned out the closet');
  await title(page, 'Comments (23)');
  await expect(page.getByRole('article').first()).toBeVisible();
  // Set once the first page is there, so that the second is the one that gets lost.
  await server.fail('/commentslist', 503, 1);

  const passed = new Set<string>();
  const again = page.getByRole('button', { name: 'Try again' });
  // The wheel turns whatever lies under the pointer, so that has to be above the list.
  await page.mouse.move(195, 500);
  await expect(async () => {
    const texts = await page.getByRole('article').allTextContents();
    // Who said what, without the time, which runs on.
    const shown = texts.map((text) => text.replace(/\d+ \w+ ago|Just now/g, ''));
    // Checked in every round: a comment that stood twice in the list would make the set smaller.
    expect(new Set(shown).size).toBe(shown.length);
    shown.forEach((text) => passed.add(text));
    await page.mouse.wheel(0, 400);
    // Part of the loop, because the button comes up at some point of the scrolling that isn't
    // known beforehand.
    if (await again.isVisible()) await again.click();
    expect(passed.size).toBe(23);
  }).toPass({ intervals: [50], timeout: 20_000 });
  await page.mouse.wheel(0, 2000);
  await expect(comment(page, 'I laughed so loudly').last()).toBeVisible();
  // The second page is asked for twice, once lost and once by "Try again", the others once. The
  // extra scrolling before this must not ask for a fourth.
  expect(asked).toEqual([1, 2, 2, 3]);
});

test('who reads older comments stays there while others write', async ({
  page,
  newPhone,
  server,
}) => {
  const theo = await newPhone();
  await openAs(theo, 'theo');
  await openAs(page, 'maya');
  // Both phones have to be connected before Theo writes, since Maya's is to hear of it without a
  // reload.
  await server.waitForPhones(2);
  await openComments(page, 'Cleaned out the closet');
  const rows = page.getByRole('article');
  await expect(rows.first()).toBeVisible();
  // Past the first page, with a bit of a comment above the edge.
  for (let way = 0; way < 5; way += 1) await scrollList(rows.first(), 300);
  // Keeps the rows that lie wholly between 60 and 700, with their rounded top in front of the
  // text, such as "212 Mine, too.". Equal lists therefore mean the same comments at the same
  // heights. The age is cut out, as it changes by itself.
  const inSight = () =>
    rows.evaluateAll((all) =>
      all.flatMap((row) => {
        const { top, bottom } = row.getBoundingClientRect();
        const said = row.textContent?.replace(/\d+ \w+ ago/g, '');
        return top > 60 && bottom < 700 ? `${Math.round(top)} ${said}` : [];
      }),
    );
  const before = await inSight();
  // Guards the comparison at the end: two empty lists would be equal, too.
  expect(before.length).toBeGreaterThan(1);
  for (const comment of ['Mine, too.', 'All of it?']) {
    await askServer(theo, '/postcard/comment', { postcard: 'post-closet', comment, tags: [] });
    // Waits until Maya's phone has taken in the comment: 23 become 24, then 25. Without that the
    // places could be compared before anything had changed.
    await title(page, `Comments (${comment === 'Mine, too.' ? 24 : 25})`);
  }
  await expect.poll(inSight).toEqual(before);
});

test('an own comment is in sight at once, names somebody, and can be taken back', async ({
  page,
  newPhone,
}) => {
  const other = await newPhone();
  await openAs(other, 'theo');
  const count = (on: Page) => countOn(control(post(on, FIRST), 'Comment'));
  await openAs(page, 'maya');
  await expect(post(page, FIRST)).toBeVisible();
  // Read from the feed instead of being written down, so the test holds for whatever number the
  // post starts with.
  const before = await count(page);

  await openComments(page);
  await writing(page).pressSequentially('Bring the scarf, @the');
  await press(page, '@Theo');
  await press(page, 'Send');
  const own = comment(page, 'Bring the scarf');
  await expect(own).toBeInViewport();
  await expect(writing(page)).toHaveValue('');
  await title(page, `Comments (${before + 1})`);
  await expect.poll(() => count(other)).toBe(before + 1);

  await own.getByText('@Theo').click();
  await expect(page.getByRole('heading', { name: 'Theo Lindqvist' }).last()).toBeVisible();
  await page.goBack();

  // What has been replied to it makes no difference.
  await own.getByRole('button', { name: '0 Reply' }).click();
  await say(page, 'Both scarves.');
  await expect(comment(page, 'Both scarves.')).toBeVisible();
  await press(page, 'Back');
  // By now the comment shows one's own reply as well, and both have a menu. The first is that of
  // the comment.
  await takeBack(page, menus(own).first());
  await expect(own).toBeHidden();
  // One comment and its reply go, and the count falls by one, from `before` + 1 to `before`:
  // replies are not part of it.
  await title(page, `Comments (${before})`);
  await press(page, 'Back');
  await expect.poll(() => count(page)).toBe(before);
  await other.reload();
  await expect.poll(() => count(other)).toBe(before);
});

test('the count agrees with the comments, also when nobody has told of a change', async ({
  page,
  newPhone,
  server,
}) => {
  const QUIET = 'Nobody here yet?';
  // A post of its own without comments, so that 0 and 1 can be expected outright.
  await server.seed({ posts: [{ by: 'maya', text: QUIET }] });
  await openAs(page, 'maya');
  await openComments(page, QUIET);
  await expect(page.getByText('No Comments Yet')).toBeVisible();

  const other = await newPhone();
  await openAs(other, 'theo');
  await openComments(other, QUIET);
  await say(other, 'I am.');
  await expect(comment(page, 'I am.')).toBeVisible();
  await title(page, 'Comments (1)');

  await press(page, 'Back');
  const count = () => countOn(control(post(page, QUIET), 'Comment'));
  await expect.poll(count).toBe(1);
  // Starts waiting before the deletion and is awaited before Maya opens the list. Otherwise she
  // could be given the list from before, with the comment still in it.
  const isGone = other.waitForResponse(/comments\/delete/);
  await takeBack(other, menus(comment(other, 'I am.')));
  await isGone;
  await openComments(page, QUIET);
  await expect(page.getByText('No Comments Yet')).toBeVisible();
  await press(page, 'Back');
  // The feed still said 1 when the comments were opened. Reading the empty list has to correct it.
  await expect.poll(count).toBe(0);
});

test('a comment that comes as the page opens shows there, and counts', async ({
  page,
  newPhone,
  server,
}) => {
  const theo = await newPhone();
  await openAs(theo, 'theo');
  await openAs(page, 'maya');
  await server.waitForPhones(2);
  await scrollToPost(page, FIRST);
  // The list is read before the comment, and arrives after it.
  await page.route(
    /commentslist/,
    async (route) => {
      // The order of these steps is the test. The list is read with 13 comments, then Theo writes,
      // and the title says 14 as soon as Maya's phone knows. After that the list of 13 arrives,
      // and must not take the fourteenth away.
      const response = await route.fetch();
      const comment = { postcard: 'post-game-seven', comment: 'Just in time.', tags: [] };
      await askServer(theo, '/postcard/comment', comment);
      await title(page, 'Comments (14)');
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  await openComments(page);
  // Attached is enough here: the comment may stand outside the part of the list that is in sight.
  await expect(comment(page, 'Just in time.')).toBeAttached();
  await title(page, 'Comments (14)');
});

test('no count stands above an empty list', async ({ page, server }) => {
  const QUIET = 'Nobody here yet?';
  await server.seed({ posts: [{ by: 'maya', text: QUIET }] });
  await openAs(page, 'maya');
  await openComments(page, QUIET);
  await say(page, 'Only me.');
  await title(page, 'Comments (1)');
  // Keeps the deletion unanswered, so that the moment between can be seen: the list is empty
  // already, and the title has to drop its number at once, not say 1 or 0.
  const letGo = await holdBack(page, '/comments/delete/*', 1);
  await takeBack(page, menus(comment(page, 'Only me.')));
  await expect(page.getByText('No Comments Yet')).toBeVisible();
  await title(page, 'Comments');
  letGo();
  await press(page, 'Back');
  await expect.poll(() => countOn(control(post(page, QUIET), 'Comment'))).toBe(0);
});

test('from the comments below somebody’s post the way back leads to their page', async ({
  page,
}) => {
  await openAs(page, 'theo');
  await openComments(page);
  await page.getByText('@maya').click();
  // The last match is taken, here and for the post below, since pages further back can remain in
  // the document with the same words.
  const maya = page.getByRole('heading', { name: 'Maya Brooks' }).last();
  await expect(maya).toBeVisible();
  await control(post(page, FIRST).last(), 'Comment').click();
  await title(page, 'Comments (13)');
  await press(page, 'Back');
  await expect(maya).toBeVisible();
  // The way was home, comments, Maya, comments. The first Back returns to Maya's page and the
  // second goes straight home: the comments opened first don't come up again.
  await press(page, 'Back');
  await expect(homePlate(page)).toBeVisible();
});

test('a post that the home feed lacks says how many comments it has, too', async ({ page }) => {
  await openAs(page, 'official');
  await expect(page.getByRole('heading', { name: 'The Anchor Deck' })).toBeVisible();
  // Opened from a notification, as this account's feed isn't where the post comes from. The number
  // in the title then can't have been taken over from there.
  await tapNotification(page, { context_type: 'post', context_id: 'post-game-seven' });
  await control(post(page, FIRST), 'Comment').click();
  await title(page, 'Comments (13)');
});

test('without a network a comment stays in its field until it can be sent', async ({
  page,
  context,
}) => {
  await openAs(page, 'maya');
  await openComments(page);
  await expect(comment(page, 'LETS GO')).toBeVisible();
  await context.setOffline(true);
  // Begins a mention without a network. The search for names must neither go on loading for ever
  // nor put up an error of its own.
  await writing(page).pressSequentially('@the');
  await expect(page.getByLabel('Loading')).toBeHidden();
  await expect(page.getByText('Unknown error')).toBeHidden();
  await say(page, 'Is anybody there?');
  await expect(page.getByText('No Internet Connection', { exact: true })).toBeVisible();
  await expect(writing(page)).toHaveValue('Is anybody there?');
  await press(page, 'Back');
  await openComments(page);
  // The text has to outlive the page: it was left with Back and opened anew, still offline.
  await expect(writing(page)).toHaveValue('Is anybody there?');

  await context.setOffline(false);
  await expect(comment(page, 'LETS GO')).toBeVisible();
  await press(page, 'Send');
  // Exactly one: the attempt without a network must not be sent later in addition to this one.
  await expect(comment(page, 'Is anybody there?')).toHaveCount(1);
  await expect(comment(page, 'Is anybody there?')).toBeInViewport();
});

test('a comment that is slow to arrive holds up no other', async ({ page }) => {
  await openAs(page, 'maya');
  await openComments(page);
  // Holds up the first comment alone, so the second can overtake it.
  const letGo = await holdBack(page, '/postcard/comment', 1);
  await say(page, 'Slow and steady.');
  await press(page, 'Back');
  await openComments(page);
  await say(page, 'Quick one.');
  await expect(comment(page, 'Quick one.')).toBeInViewport();
  letGo();
  await expect(comment(page, 'Slow and steady.')).toHaveCount(1);
  // The late answer to the first comment must not put anything back into the field, which has been
  // emptied since.
  await expect(writing(page)).toHaveValue('');
});

test('what somebody else says shows, though one’s own comment got lost at that moment', async ({
  page,
  newPhone,
  server,
}) => {
  const theo = await newPhone();
  await openAs(theo, 'theo');
  await openAs(page, 'maya');
  await server.waitForPhones(2);
  await openComments(page);
  await title(page, 'Comments (13)');
  // Theo's comment is sent and has reached Maya's page before hers is refused with a 503. His own
  // request passes, because the route covers Maya's page and not his phone. When her comment is
  // withdrawn, the state from before must not be restored as a whole, or his would vanish with it.
  await page.route('**/postcard/comment', async (route) => {
    const comment = { postcard: 'post-game-seven', comment: 'Me first.', tags: [] };
    await askServer(theo, '/postcard/comment', comment);
    await title(page, 'Comments (14)');
    await route.fulfill({ status: 503, json: {} });
  });
  await say(page, 'After you.');
  await expect(comment(page, 'Me first.')).toBeAttached();
  await expect(writing(page)).toHaveValue('After you.');
});

test('a comment that has been taken shows although the list gets lost', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await openComments(page);
  await expect(comment(page, 'LETS GO')).toBeVisible();
  // The comment itself is accepted, but the list fails twice after it. What was said has to show
  // from the answer to the sending, and the field must be empty, so that nobody sends it again.
  await server.fail('/commentslist', 500, 2);
  await say(page, 'Once is enough.');
  await expect(comment(page, 'Once is enough.')).toBeInViewport();
  await expect(writing(page)).toHaveValue('');
});

test('a comment knows how many replies it has, and shows the latest', async ({ page, server }) => {
  await openAs(page, 'maya');
  await openComments(page);
  const fridge = comment(page, 'I’ve also cleared the fridge.');
  await fridge.scrollIntoViewIfNeeded();
  await expect(fridge).toContainText('Always orange.');
  // The replies are counted through the test: 4 at first, 6 with the lemon and the lime, 5 when
  // the lemon is gone, and 4 again at the end.
  await fridge.getByRole('button', { name: '4 Replies' }).click();
  await say(page, 'Mine is a lemon.');
  const lemon = comment(page, 'Mine is a lemon.');
  await expect(lemon).toBeVisible();

  // The next one comes while the menu of the last is open.
  const letGo = await holdBack(page, '/comments/replylist', 1);
  // The new list of replies is held back until the menu for the lemon is open. It then changes the
  // list underneath, and OK must still delete the lemon, not whatever has taken its place.
  await say(page, 'Or a lime.');
  await menus(lemon).click();
  await press(page, 'Delete Comment');
  letGo();
  await expect(comment(page, 'Or a lime.')).toBeVisible();
  await press(page, 'OK');
  await expect(lemon).toBeHidden();
  await expect(comment(page, 'Or a lime.')).toBeVisible();

  // What the comment says of its replies, it knows from their page.
  await server.fail('/commentslist');
  await press(page, 'Back');
  await expect(fridge).toContainText('Or a lime.');
  await expect(fridge).toContainText('5 Replies');
  // One reply is shown below the comment, so 5 leave 4 to view.
  await expect(fridge).toContainText('View more replies (4)');

  // Below the comment stands Maya's lime, and the one menu found here is the reply's. Once that is
  // deleted, the reply before it has to move up as the latest.
  await takeBack(page, menus(fridge));
  await expect(fridge).toContainText('Always orange.');
  await expect(fridge).toContainText('4 Replies');
});

test('a comment further down hears of its replies, also when their page has closed', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await openComments(page);
  await expect(comment(page, 'LETS GO')).toBeVisible();
  // Works for comments too, as they are articles like posts.
  await scrollToPost(page, '58.3 %');
  const numbers = comment(page, '58.3 %');
  await numbers.getByRole('button', { name: '0 Reply' }).click();
  const letGo = await holdBack(page, '/comments/reply', 1);
  await say(page, 'Sixty, then.');
  // Closes the page of replies while the reply is still on its way. The comment in the list behind
  // has to learn of it even so, text and count.
  await press(page, 'Back');
  letGo();
  await expect(numbers).toContainText('Sixty, then.');
  await expect(numbers).toContainText('1 Reply');

  await numbers.getByRole('button', { name: '1 Reply' }).click();
  await comment(page, 'Sixty, then.').getByRole('button', { name: '0 Like' }).click();
  await press(page, 'Back');
  // The like was given on the page of replies, and must show as pressed on the reply below the
  // comment too.
  const like = numbers.getByRole('button', { name: '1 Like', exact: true });
  await expect(like).toHaveAttribute('aria-pressed', 'true');
});

test('an older answer takes back neither a like nor a deletion', async ({ page }) => {
  await openAs(page, 'maya');
  await openComments(page);
  await say(page, 'Said too soon.');
  const own = comment(page, 'Said too soon.');
  await expect(own).toBeVisible();

  await own.getByRole('button', { name: '0 Reply' }).click();
  await expect(page.getByText('No Replies Yet')).toBeVisible();
  // The next list is read before the like, and arrives after it.
  await page.route(
    /commentslist/,
    async (route) => {
      // Reads the list while the comment has 2 likes. The tap then makes it 3, and the answer that
      // arrives afterwards still says 2.
      const response = await route.fetch();
      await comment(page, 'LETS GO').getByRole('button', { name: '2 Likes' }).click();
      // Changes the wording, so the page shows when the older answer has been taken in. Without
      // that, "3 Likes" could be seen before it had arrived and would prove nothing.
      const body = (await response.text()).replace('LETS GO', 'HERE GO');
      await route.fulfill({ response, body });
    },
    { times: 1 },
  );
  await press(page, 'Back');
  await expect(comment(page, 'HERE GO')).toContainText('3 Likes');

  const letGo = await holdBack(page, '/comments/delete/*', 1);
  await takeBack(page, menus(own));
  await expect(own).toBeHidden();
  await press(page, 'Back');
  // Opened again while the deletion is still held back. The comment must stay hidden, even if a
  // list read meanwhile still has it.
  await openComments(page);
  await expect(comment(page, 'LETS GO')).toContainText('3 Likes');
  await expect(own).toBeHidden();
  letGo();
  await title(page, 'Comments (13)');
  await expect(own).toBeHidden();
});

test('a comment and the reply to it are liked one right after the other', async ({ page }) => {
  await openAs(page, 'maya');
  await openComments(page);
  // Finds "0 Like" as well as "2 Likes". The first button belongs to the comment, the last to the
  // reply shown below it. The second tap doesn't wait for the first one's answer, and neither may
  // undo the other.
  const likes = comment(page, 'I’ve also cleared the fridge.').getByRole('button', {
    name: /Likes?$/,
  });
  await likes.first().click();
  await likes.last().click();
  await expect(likes.first()).toHaveAttribute('aria-pressed', 'true');
  await expect(likes.last()).toHaveAttribute('aria-pressed', 'true');
});

test('on a slow line the last tap on a comment’s like counts', async ({ page }) => {
  await openAs(page, 'maya');
  await openComments(page);
  const like = comment(page, 'Meteors in four.').getByRole('button', { name: /Likes?$/ });
  const letGo = await holdBack(page, '/comments/like', 1);
  // Both waits begin before the first tap. The patterns don't overlap, as "comments/unlike"
  // doesn't contain "comments/like".
  const [isLiked, isUnliked] = [/comments\/like/, /comments\/unlike/].map((path) =>
    page.waitForResponse(path),
  );
  await like.click();
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  // Taps again if the button hasn't changed within a second, so a tap that went unheard on the
  // slow line doesn't end the test.
  await expect(async () => {
    await like.click();
    await expect(like).toHaveAttribute('aria-pressed', 'false', { timeout: 1000 });
  }).toPass();
  letGo();
  await Promise.all([isLiked, isUnliked]);
  // Asks the service anew. What the page showed before could be its own assumption; this proves
  // that the unlike was the last thing to be stored.
  await page.reload();
  await openComments(page);
  await expect(like).toHaveAttribute('aria-pressed', 'false');
});

test('who wants to comment on a post that is gone is told so', async ({ page, server }) => {
  await openAs(page, 'maya');
  await expect(post(page, FIRST)).toBeVisible();
  // Says 404 for the list, where other tests use 500 or 503: this answer means that the post is
  // gone, and "Try again" would be no help. The post then has to leave the feed, and the others
  // stay.
  await server.fail('/commentslist', 404, 1);
  await control(post(page, FIRST), 'Comment').click();
  await expect(page.getByText('This post has been deleted')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Comments' })).toBeHidden();
  await expect(post(page, 'Tip-off from the baseline')).toBeVisible();
  await expect(post(page, FIRST)).toBeHidden();
});

test('a guest finds the first words again after the log-in', async ({ page }) => {
  await openAsGuest(page);
  await openComments(page);
  const letsGo = comment(page, 'LETS GO');
  await letsGo.getByRole('button', { name: '2 Likes' }).click();
  // On a busy phone the next touch comes before the question has gone.
  await page.getByRole('button', { name: 'Cancel' }).evaluate(async (cancel: HTMLElement) => {
    cancel.click();
    document.querySelector('textarea')!.focus();
    const nextFrame = () => new Promise(requestAnimationFrame);
    while (cancel.isConnected) await nextFrame();
    await nextFrame();
  });
  await page.keyboard.type('I');
  await press(page, 'Cancel');
  await writing(page).pressSequentially(' am in!');
  await press(page, 'Send');
  await press(page, 'Log In');
  await logIn(page, 'theo');
  await title(page, 'Comments (13)');
  await expect(writing(page)).toHaveValue('I am in!');
  await press(page, 'Send');
  await expect(comment(page, 'I am in!')).toBeInViewport();
  // Still "2 Likes": the guest's tap at the beginning has not counted. Logged in, the same tap
  // makes it 3.
  await letsGo.getByRole('button', { name: '2 Likes' }).click();
  await expect(letsGo).toContainText('3 Likes');
});
