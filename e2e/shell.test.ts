/*
 * Tests what surrounds the single pages of the app: the menu, the tabs, the focus, the embedded
 * site pages, the log-out and the events that arrive. A test signs in or enters as a guest, acts
 * through the helpers of the steps module, and checks what shows. The server fixture makes
 * requests fail, ends tokens and sends events, and such a fault has to be arranged before the
 * action that is to meet it. Where two windows take part, they belong to one browser context and
 * so share localStorage, through which a renewed token can be seen by both.
 */
import { expect, test, type Page } from './app';
import {
  bell,
  chooseInMenu,
  closeMenu,
  haveAllPages,
  logOut,
  openAs,
  openAsGuest,
  openMenu,
  openTab,
  press,
  scores,
  sitePage,
  zone,
} from './steps';

test('the menu hides the live scores and gives them back, but only where they belong', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await expect(scores(page)).toBeVisible();
  await openMenu(page);
  await expect(scores(page)).toBeHidden();
  await closeMenu(page);
  await expect(scores(page)).toBeVisible();

  await openTab(page, 'Fan Zone');
  await expect(scores(page)).toBeHidden();
  // The scores are hidden here before the menu opens. Closing it must restore what was there, and
  // not simply show them.
  await openMenu(page);
  await closeMenu(page);
  await expect(scores(page)).toBeHidden();

  await openTab(page, 'Home Plate');
  await openMenu(page);
  // This leaves the menu through an entry and not through closeMenu, so the scores must also stay
  // away when the menu goes together with its tab.
  await page.getByRole('button', { name: 'Maya', exact: true }).click();
  await expect(page.getByRole('tab', { name: 'Locker Room', selected: true })).toBeVisible();
  await expect(scores(page)).toBeHidden();
});

test('the keyboard alone gets into the menu, stays there and comes back', async ({ page }) => {
  await openAs(page, 'maya');
  const menu = page.getByRole('button', { name: 'Menu' });
  await expect(scores(page)).toBeFocused();
  await menu.press('Enter');
  await expect(page.getByRole('button', { name: 'Maya', exact: true })).toBeFocused();
  // A Set keeps the order of first arrival and drops repeats. The focus starts on "Maya", so the
  // nine names begin with the entry after it and end with "Maya" itself. Twelve presses go round
  // once and three entries further, and anything focused outside the menu would add a name and
  // fail the comparison.
  const reached = new Set<string | null>();
  for (let tab = 0; tab < 12; tab++) {
    await page.keyboard.press('Tab');
    // evaluateAll accepts an empty match. A Tab that leaves no element focused adds no name, where
    // a call for a single element would wait for one.
    const names = await page
      .locator(':focus')
      .evaluateAll((all) => all.map((one) => one.ariaLabel ?? one.textContent));
    names.forEach((name) => reached.add(name));
  }
  expect([...reached]).toEqual([
    ...['Varno Sports TV', 'Add Teammate', 'Settings', 'Invite', 'Terms & Conditions'],
    ...['Privacy Policy', 'Logout', 'Close drawer', 'Maya'],
  ]);
  await page.keyboard.press('Escape');
  await expect(menu).toBeFocused();
});

test('keyboard and screen reader go along to each page, and back to their place', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await expect(scores(page)).toBeFocused();
  // press on a locator focuses the element before it sends the key, so the bell is the place to
  // which the focus has to return.
  await bell(page).press('Enter');
  await expect(page.getByRole('region', { name: 'Notifications' })).toBeFocused();
  await expect(page).toHaveTitle('Notifications · Varno');
  await page.goBack();
  await expect(bell(page)).toBeFocused();
  await expect(page).toHaveTitle('Home Plate · Varno');
  // A locator is looked up anew at each use, so the same constant finds the button again after the
  // page of comments has closed.
  const comments = page
    .getByRole('article')
    .first()
    .getByRole('button', { name: /^Comment/ });
  await comments.press('Enter');
  await expect(page.getByRole('region', { name: 'Comments' })).toBeFocused();
  await page.goBack();
  await expect(comments).toBeFocused();

  // The menu, and then a window, close only after the page has opened.
  await page.getByRole('button', { name: 'Menu' }).press('Enter');
  await page.getByRole('menuitem', { name: 'Settings' }).press('Enter');
  await expect(page.getByRole('region', { name: 'Settings' })).toBeFocused();
  await page.goBack();
  await openTab(page, 'Fan Zone');
  await zone(page, 'Lot C Supper Club').press('Enter');
  await page.getByRole('button', { name: 'Fan zone options' }).press('Enter');
  await expect(page.getByRole('dialog')).toBeFocused();
  await page.getByRole('button', { name: 'View Members' }).press('Enter');
  await expect(page.getByRole('region', { name: 'Followers' })).toBeFocused();
  await page.goBack();
  // "View Members" was pressed last, but it belonged to the window that has closed. The focus
  // therefore goes to the button that had opened that window.
  await expect(page.getByRole('button', { name: 'Fan zone options' })).toBeFocused();
});

test('a window that gets narrower still shows photos and fan zones whole', async ({ page }) => {
  // As when somebody folds a phone.
  await page.setViewportSize({ width: 700, height: 812 });
  await openAs(page, 'maya');
  const photo = page.getByRole('button', { name: 'Open the photo' }).first();
  await photo.scrollIntoViewIfNeeded();
  await page.setViewportSize({ width: 344, height: 812 });
  // The photo was laid out for a window of 700 pixels. Polling gives the layout time to follow,
  // and exactly 344 means that it fills the new width and doesn't stick out.
  await expect.poll(async () => (await photo.boundingBox())?.width).toBe(344);

  await openTab(page, 'Fan Zone');
  await expect(zone(page, 'Lot C Supper Club')).toBeInViewport({ ratio: 1 });
});

test('the menu leads to the terms, and then to the privacy policy', async ({ page }) => {
  await openAs(page, 'maya');
  for (const [entry, heading] of [
    ['Terms & Conditions', 'Terms of play'],
    ['Privacy Policy', 'Privacy'],
  ]) {
    // Each round ends with the live scores in view, which is where the next one opens the menu.
    await chooseInMenu(page, entry);
    // A locator of the page doesn't look into frames, so this heading is the app's own. The next
    // line looks for the heading inside the embedded page.
    await expect(page.getByRole('heading', { name: entry })).toBeVisible();
    await expect(sitePage(page, entry).getByRole('heading', { name: heading })).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(scores(page)).toBeVisible();
  }
});

test('a page that the server refuses can be asked for again', async ({ page, server }) => {
  await openAs(page, 'maya');
  // The last argument limits the failure to one request, so that "Try again" gets a proper answer.
  await server.fail('/privacy-policy', 502, 1);
  await chooseInMenu(page, 'Privacy Policy');
  await expect(page.getByText('This page could not be loaded.')).toBeVisible();
  await press(page, 'Try again');
  await expect(sitePage(page, 'Privacy Policy').getByText('Privacy').first()).toBeVisible();
  await expect(page.getByText('This page could not be loaded.')).toBeHidden();
});

test('an invitation names who sends it', async ({ page, context }) => {
  // Without these permissions the readText call below could be refused, or wait for a prompt that
  // nobody answers.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Invite');
  await expect(page.getByText('Copied to clipboard')).toBeVisible();
  const invitation = () => page.evaluate(() => navigator.clipboard.readText());
  // [^]* also runs across line breaks, which a dot would not, and $ without the m flag demands
  // that the name is the very end of the text.
  await expect.poll(invitation).toMatch(/invited by Maya to join Varno[^]*Best Regards,\nMaya$/);
});

test('a double tap on "Invite" sends one invitation', async ({ page }) => {
  await openAs(page, 'maya');
  const sent: string[] = [];
  // The exposed function runs in the test process, so each text that is shared ends up in the sent
  // array here.
  await page.exposeFunction('share', ({ text }: { text: string }) => void sent.push(text));
  // Takes the place of the browser's own share function, so that no system dialog opens and each
  // call is counted.
  await page.evaluate(() => Object.assign(navigator, { share: Reflect.get(window, 'share') }));
  await openMenu(page);
  // Where the entry is by the second tap depends on how fast the menu moves.
  const invite = page.getByRole('menuitem', { name: 'Invite' });
  // Both clicks run in one go inside the page, so the second comes before the app can draw
  // anything in answer to the first.
  await invite.evaluate((entry: HTMLElement) => [entry.click(), entry.click()]);
  await expect.poll(() => sent).not.toEqual([]);
  // Opening the menu again gives a late second invitation time to arrive. Counted right after the
  // first one, the length could be 1 too early.
  await openMenu(page);
  expect(sent).toHaveLength(1);
});

test('who logs out leaves nothing behind', async ({ page }) => {
  await openAs(page, 'maya');
  await expect(sitePage(page, 'Live scores').getByText('Maya’s games').first()).toBeAttached();
  await openTab(page, 'Scores Plus');
  await expect(sitePage(page, 'Press box').getByText('Good to see you, Maya')).toBeVisible();
  // Makes sure that something was stored at all. Otherwise the check after the log-out would pass
  // on a storage that never held the person.
  await expect.poll(() => remembered(page)).toContain('"uid":"maya"');

  await logOut(page);
  await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
  await expect(sitePage(page, 'Live scores').getByText('Tonight’s games').first()).toBeAttached();
  // Read once and without regard to case, so neither the id "maya" nor the name "Maya" may be left
  // in any key or value.
  expect(await remembered(page)).not.toMatch(/maya/i);
  await openTab(page, 'Scores Plus');
  await expect(sitePage(page, 'Press box').getByText('Log in to see your own teams')).toBeVisible();

  // The reload starts the app from its storage alone, and it must still find nobody signed in.
  await page.reload();
  await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
});

/**
 * Values that are JSON themselves get their quotes escaped by stringify: {"uid":"maya"} becomes
 * {\"uid\":\"maya\"}. Dropping the backslashes lets a test search for "uid":"maya" as it stands.
 */
const remembered = (page: Page) =>
  page.evaluate(() => JSON.stringify({ ...localStorage }).replaceAll('\\', ''));

test('when the server fails, a log-out is refused and the person stays signed in', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await server.fail('/auth/logout', 500, 1);
  await logOut(page);
  await expect(page.getByText('Something went wrong, please try again')).toBeVisible();
  // The reload shows that the refused log-out has left the stored session usable, and not only the
  // screen unchanged.
  await page.reload();
  await expect(page.getByRole('button', { name: 'Menu' })).toBeVisible();
});

test('without a network the tabs still work, and what failed loads when it returns', async ({
  page,
  context,
}) => {
  await openAs(page, 'maya');
  await expect(sitePage(page, 'Live scores').getByText('Maya’s games').first()).toBeVisible();
  // Has to come before the network goes, because nothing can be fetched after that.
  await haveAllPages(page);
  await context.setOffline(true);
  await expect(page.getByText('No Internet Connection!')).toBeVisible();
  await openTab(page, 'Scores Plus');
  await expect(page.getByText('This page could not be loaded.')).toBeVisible();
  await chooseInMenu(page, 'Settings');
  // The exact match tells this text from the notice above, which ends in an exclamation mark.
  await expect(page.getByText('No Internet Connection', { exact: true })).toBeVisible();
  await closeMenu(page);

  await context.setOffline(false);
  await expect(page.getByText('Back Online')).toBeVisible();
  await expect(page.getByText('Back Online')).toBeHidden();
  // No button is pressed here. The page that failed without a network has to load by itself.
  await expect(sitePage(page, 'Press box').getByText('Good to see you, Maya')).toBeVisible();
});

test('the tourney page can ask to log in and open web addresses, and nothing else', async ({
  page,
  context,
}) => {
  // Set on the context and not on the page, because the rules open in a window of their own, which
  // a route of this page would not cover.
  await context.route('https://varno.test/**', (route) => route.fulfill({ body: 'The rules' }));
  await openAsGuest(page);
  await openTab(page, 'March Madness');
  const tourney = sitePage(page, 'March Madness');
  await tourney.getByRole('button', { name: 'How it works' }).click();

  // The wait starts before the click and is awaited after it. Started later, it could miss a
  // window that opens at once.
  const opened = context.waitForEvent('page');
  await tourney.getByRole('button', { name: 'Read the rules' }).click();
  await (await opened).waitForURL('https://varno.test/tourney/rules?year=2026');
  // The rules have opened beside the app, and the tourney page is still there to go on with.
  await expect(tourney.getByText('Pick your champion')).toBeVisible();

  await tourney.getByRole('button', { name: 'Log in to play' }).click();
  await expect(page.getByText('Sign Up to Join the Action')).toBeVisible();
});

test('a page of the maker’s site never takes a member for a guest', async ({
  page,
  context,
  server,
}) => {
  await openAs(page, 'maya');
  await expect(sitePage(page, 'Live scores').getByText('Maya’s games').first()).toBeVisible();
  const answers: string[] = [];
  page.on('response', async (reply) => {
    if (reply.url().includes('/site/varno-tourney')) answers.push(await reply.text());
  });
  // The phone was away for as long as the token lasts.
  await server.expire('access');
  await openTab(page, 'March Madness');
  const tourney = sitePage(page, 'March Madness');
  await expect(tourney.getByText('Your bracket, Maya')).toBeVisible();
  // One answer means that the page was asked for only once. A first load with the spent token and
  // a second one with a new token would count two.
  expect(answers).toHaveLength(1);

  // An open page gets the token that another window has renewed.
  const other = await context.newPage();
  await other.goto('/');
  await expect(bell(other)).toBeVisible();
  await openTab(page, 'Scores Plus');
  await expect(sitePage(page, 'Press box').getByText('Good to see you, Maya')).toBeVisible();
  await server.expire('access');
  // It is the other window that meets the expired token here and stores the new one. The first
  // window does nothing, yet the address of its frame has to change to that token.
  await openTab(other, 'Scores Plus');
  await expect(sitePage(other, 'Press box').getByText('Good to see you, Maya')).toBeVisible();
  const token = await other.evaluate(() => localStorage.getItem('AUTH_TOKEN'));
  await expect(page.locator(`iframe[title="Press box"][src*="${token}"]`)).toBeVisible();

  // Should a page lose them all the same, its button brings them back.
  await openTab(page, 'March Madness');
  await expect(tourney.getByText('Your bracket, Maya')).toBeVisible();
  await server.expire('access');
  // location is that of the frame, so only the embedded page loads again, with the token in its
  // address that has just expired. The app around it isn't reloaded.
  await tourney.locator('body').evaluate(() => location.reload());
  await tourney.getByRole('button', { name: 'Log in to play' }).click();
  await expect(tourney.getByText('Your bracket, Maya')).toBeVisible();
});

test('another site that got loaded in a page is not listened to', async ({ page }) => {
  await openAsGuest(page);
  await openTab(page, 'March Madness');
  await expect(sitePage(page, 'March Madness').getByText('Pick your champion')).toBeVisible();
  // The listener is set up before the frame changes its address, and its promise is awaited only
  // afterwards, so the message can't slip by.
  const heard = page.evaluate(
    () => new Promise((resolve) => addEventListener('message', ({ data }) => resolve(data))),
  );
  await page.evaluate(() => {
    const frame = document.querySelector<HTMLIFrameElement>('iframe[title="March Madness"]')!;
    // A data: address has an opaque origin of its own. The message thus comes out of the right
    // frame but from the wrong origin.
    frame.src = 'data:text/html,<script>parent.postMessage("login", "*")</script>';
  });
  // Proves that the message did reach the window. Without this, the unchanged tab below would say
  // nothing.
  expect(await heard).toBe('login');
  await expect(page.getByRole('tab', { name: 'March Madness', selected: true })).toBeVisible();
});

test('events that arrive take the focus from nothing', async ({ page, server }) => {
  await openAs(page, 'maya');
  await expect(scores(page)).toBeFocused();
  await expect(bell(page)).toHaveText('5');
  await bell(page).focus();
  // The poll calls send again until it returns 1, so the event may go out more than once. A count
  // that is set to 42 twice is still 42.
  await expect.poll(() => server.send('unseenNotificationsCount', { data: 42 })).toBe(1);
  await expect(bell(page)).toHaveText('42');
  await expect(bell(page)).toBeFocused();
});

test('typing goes on while events arrive', async ({ page, server }) => {
  await openAsGuest(page);
  await page.getByRole('button', { name: 'Log In' }).click();
  const field = page.getByLabel('Email');
  await field.click();
  for (const part of ['maya', '@varno', '.test']) {
    // These keys go to whatever has the focus at that moment. Had an event moved it, the next part
    // of the address would be absent from the field.
    await page.keyboard.type(part);
    const like = { activity: 'like', context_id: 'post-game-seven' };
    await expect.poll(() => server.send('commonNotifications', like)).toBe(1);
  }
  await expect(field).toHaveValue('maya@varno.test');
  await expect(field).toBeFocused();
});

test('a push message shows inside the app', async ({ page }) => {
  await openAsGuest(page);
  await page.evaluate(() => {
    // The name of the button checked below is the title and the body put together.
    const detail = { notification: { title: 'Theo', body: 'liked your post' }, data: {} };
    dispatchEvent(new CustomEvent('push', { detail }));
  });
  await expect(page.getByRole('button', { name: 'Theo liked your post' })).toBeVisible();
});
