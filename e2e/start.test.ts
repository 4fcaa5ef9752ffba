/*
 * Tests how a person gets into the app and out of it: the first-run pages, the log-in, shared
 * links, renewed and refused tokens, and starts with a broken storage or a failing server. The
 * session lives in localStorage, so many tests reload the page to see what a fresh start makes of
 * it. Tokens are ended through the server fixture, and the next request then has to cope with the
 * refusal. A failure set without a count lasts until server.reset.
 */
import { expect, test, type Page } from './app';
import {
  PASSWORD,
  bell,
  chooseInMenu,
  chooseJersey,
  field,
  homePlate,
  likeButton,
  logIn,
  logOut,
  openAs,
  openAsGuest,
  openLogin,
  openTab,
  post,
  press,
} from './steps';

const FIRST_POST = 'Game seven, here we come!';

/** What a page still asks for as it goes would be one of the refused requests. */
const leavePage = (page: Page) => page.goto('about:blank');

test('the first-run pages greet once; a guest then lands in the tabs', async ({ page }) => {
  await openAsGuest(page);
  await expect(post(page, FIRST_POST)).toBeVisible();

  // The choice has to outlast a reload: the greeting must not come a second time.
  await page.reload();
  await expect(homePlate(page)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continue as Guest' })).toBeHidden();
});

test('"Get Started" leads to the log-in, and back to the guest home', async ({ page }) => {
  await openLogin(page);
  await expect(page.getByText('Login to Your Account')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(post(page, FIRST_POST)).toBeVisible();
});

test('the tour plays before any choice is made, and leads back', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: /brief tour/ }).click();
  await expect(page.locator('video')).toBeVisible();
  const close = page.getByRole('button', { name: 'Close' });
  // toPass repeats the whole block until it succeeds, since the button can vanish between the look
  // and the click. The short timeout ends such a try early, so that the next one can tap the video
  // again.
  await expect(async () => {
    // It hides after three seconds. A tap on the video brings it back.
    if (await close.isHidden()) await page.getByLabel('Video', { exact: true }).click();
    await close.click({ timeout: 2000 });
  }).toPass();
  await expect(page.getByRole('button', { name: 'Continue as Guest' })).toBeVisible();
});

test('a link to a shared post opens the post, for a guest after the log-in', async ({ page }) => {
  await openAsGuest(page);
  const link = new URL('/site/post/post-icing', page.url());
  // %2B stands for a plus sign, so the parameter is called "+non_branch_link". A bare plus in a
  // query would be read as a space.
  await page.goto(`/?%2Bnon_branch_link=${link}`);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log In' }).click();
  await logIn(page, 'maya');
  // The log-in comes between the link and the post. A count of 1 shows that the link was kept
  // through it and not followed twice.
  await expect(post(page, 'what icing is')).toHaveCount(1);
  await expect(post(page, 'what icing is')).toBeInViewport();
});

test('a shared post waits until a new person has taken the first steps', async ({ page }) => {
  await page.goto('/site/post/post-icing');
  await press(page, 'Get Started');
  await logIn(page, 'newcomer');
  await press(page, 'Get Started');
  await press(page, 'Skip');
  await chooseJersey(page, 'nora');
  await expect(post(page, 'what icing is')).toBeInViewport();
});

test('a shared post waits until a deactivated account is back', async ({ page }) => {
  await page.goto('/site/post/post-icing');
  await press(page, 'Get Started');
  await logIn(page, 'asleep');
  await press(page, 'Reactivate Account');
  await expect(post(page, 'what icing is')).toBeInViewport();
});

test('a guest who presses "Locker Room" is asked to log in and stays', async ({ page }) => {
  await openAsGuest(page);
  await page.getByRole('tab', { name: 'Locker Room' }).click();
  await expect(page.getByText(/Log in to unlock exclusive features/)).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(homePlate(page)).toHaveAttribute('aria-selected', 'true');
});

test('a wrong password shows the words of the server, until one asks for a new one', async ({
  page,
}) => {
  await openLogin(page);
  await logIn(page, 'maya', 'wrong');
  const refusal = page.getByText('Incorrect email or password.');
  await expect(refusal).toBeVisible();
  await press(page, 'Forgot Password?');
  // Once this field is gone, the next page has taken over. The refusal is then looked at a single
  // time, because an expect that waits would also pass on a message that fades by itself.
  await expect(field(page, 'Password')).toBeHidden();
  // Some two seconds later they would go by themselves.
  expect(await refusal.isVisible()).toBe(false);
});

test('an answer that makes no sense is told in plain words', async ({ page, server }) => {
  await openLogin(page);
  // The status and message speak of success, but the data holds nothing to sign in with.
  await server.answer('/auth/login', { status: 1, message: 'Success', data: {} });
  await logIn(page, 'maya');
  await expect(page.getByText('Unknown error. Please try again')).toBeVisible();
});

test('a person stays signed in, and one refresh serves every refused request', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  // The app has to be gone before the token expires. A request from the old page could otherwise
  // renew it too early.
  await leavePage(page);
  await server.expire('access');
  const refreshes: string[] = [];
  // Listens before the app opens, so that a refresh during the start is counted too.
  page.on('request', (request) => {
    if (request.url().includes('refresh-token')) refreshes.push(request.url());
  });
  await page.goto('/');
  // The first try of the like may be refused and also ends in "like". Asking for ok() waits for
  // the one that went through.
  const liked = page.waitForResponse((reply) => reply.ok() && /like$/.test(reply.url()));
  await likeButton(page, FIRST_POST).click();
  await liked;
  await expect(page.getByRole('button', { name: 'Menu' })).toBeVisible();
  expect(refreshes).toHaveLength(1);
});

// Makes one test for each of the two accounts.
for (const name of ['maya', 'official']) {
  test(`a refused refresh ends the session of ${name} at once`, async ({ page, server }) => {
    await openAs(page, name);
    await leavePage(page);
    await server.expire('access');
    await server.expire('refresh');
    // The server's own log-out is slow: the phone doesn't wait for it.
    await server.delay('/auth/logout', 20_000);
    await page.goto('/');
    await expect(page.getByText('Login to Your Account')).toBeVisible();
    // While the slow log-out may still be running, a fresh start must already find no session on
    // the phone.
    await page.reload();
    await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
  });
}

test('a session that is refused takes its pages along; the next person finds none of them', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  // This count is the mark of the first person. It must not show for the second one later on.
  await expect(bell(page)).toHaveText('5');
  await openTab(page, 'Locker Room');
  await chooseInMenu(page, 'Settings');
  await press(page, 'Change Password');
  await field(page, 'Old Password').fill(PASSWORD);
  await field(page, 'New Password').fill('Better2!');
  await field(page, 'Confirm Password').fill('Better2!');
  await server.expire('access');
  await server.expire('refresh');
  // Sends the form with both tokens spent. The session ends while three pages' worth of state is
  // open: a tab, the settings and a filled form.
  await page.keyboard.press('Enter');

  await expect(page.getByText('Login to Your Account')).toBeVisible();
  await press(page, 'Back');
  await expect(homePlate(page)).toHaveAttribute('aria-selected', 'true');
  // A page of the old session left underneath would still offer its "Back" button.
  await expect(page.getByRole('button', { name: 'Back' })).toBeHidden();
  await press(page, 'Log In');
  await logIn(page, 'theo');
  await expect(bell(page)).toBeVisible();
  await expect(bell(page)).not.toHaveText('5');
  await chooseInMenu(page, 'Settings');
  await press(page, 'Change Password');
  // An empty field shows that the form was built anew and doesn't hold the password typed by the
  // person before.
  await expect(field(page, 'Old Password')).toHaveValue('');
});

test('two windows are one person: who comes or goes in one does so in the other', async ({
  page,
  context,
  server,
}) => {
  await openAs(page, 'maya');
  await expect(post(page, FIRST_POST)).toBeVisible();
  const other = await context.newPage();
  await other.goto('/');
  await chooseInMenu(other, 'Settings');
  await press(other, 'Change Password');
  // The half-filled field is a witness: if this window started over for the renewed tokens, the
  // text would be lost.
  await field(other, 'Old Password').fill('half');

  // New tokens for the same person disturb nobody.
  await server.expire('access');
  // Waits for the like that succeeds after the refusal. By then the new tokens have been fetched.
  const sentAgain = page.waitForResponse((reply) => reply.ok() && /like$/.test(reply.url()));
  await likeButton(page, FIRST_POST).click();
  await sentAgain;
  await expect(field(other, 'Old Password')).toHaveValue('half');

  await logOut(page);
  await press(other, 'Log In');
  await logIn(other, 'theo');
  // The first window has only been logged out. That its bell is back means it has taken over the
  // log-in made in the other one.
  await expect(bell(page)).toBeVisible();
});

test('an app that was deleted and installed again knows nobody', async ({ page }) => {
  await openAs(page, 'maya');
  await expect(bell(page)).toBeVisible();
  // An iPhone keeps the secrets.
  await page.evaluate(() => {
    // AUTH_TOKEN stays, for example, while ONBOARDING_VISITED goes. DEVICE_TOKEN fits the pattern
    // too and is therefore excluded by name.
    const isSecret = (key: string) => /TOKEN|CHAT_SESSION/.test(key) && key !== 'DEVICE_TOKEN';
    for (const key of Object.keys(localStorage)) if (!isSecret(key)) localStorage.removeItem(key);
  });
  await page.reload();
  await expect(page.getByRole('button', { name: 'Continue as Guest' })).toBeVisible();
  // The greeting alone is not enough: the secrets that were left must have been cleared as well.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('maya');
});

test('a refresh without an answer leaves the person signed in', async ({ page, server }) => {
  await openAs(page, 'maya');
  await expect(post(page, FIRST_POST)).toBeVisible();
  await server.expire('access');
  // A 502 is a failure and not a refusal of the token, so it must not end the session. No count is
  // given, so each further try fails as well.
  await server.fail('/auth/refresh-token', 502);
  await page.reload();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Menu' })).toBeVisible();

  // Lifts the failure first, or "Try again" would run into it once more.
  await server.reset();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(post(page, FIRST_POST)).toBeVisible();
});

test('a deactivated account sees only its own page and can come back', async ({ page }) => {
  await openAs(page, 'asleep');
  await expect(page.getByText('Your Account was deactivated.')).toBeVisible();
  await page.reload();
  await page.getByRole('button', { name: 'Reactivate Account' }).click();
  await expect(post(page, FIRST_POST)).toBeVisible();
  // The account must be active for a fresh start too, and not only on the screen that followed the
  // button.
  await page.reload();
  await expect(page.getByRole('button', { name: 'Menu' })).toBeVisible();
});

test('a broken stored session leads to the home of a guest', async ({ page }) => {
  await page.goto('/');
  await page.evaluate(() => {
    // Skips the greeting, which would otherwise come before the tabs. The next two values can't be
    // parsed as JSON, and the app has to start in spite of them.
    localStorage.setItem('ONBOARDING_VISITED', 'true');
    localStorage.setItem('AUTH_TOKEN', '{broken');
    localStorage.setItem('ACCOUNT_STATUS', 'NaN?');
  });
  await page.reload();
  await expect(homePlate(page)).toBeVisible();
});

test('with the server down the app opens, says so, and recovers', async ({ page, server }) => {
  await openAsGuest(page);
  // Fails each request for the guests' posts until the reset, so the reload finds the tabs but no
  // posts.
  await server.fail('/postcard/feeds-guest', 503);
  await page.reload();
  await expect(homePlate(page)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await server.reset();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(post(page, FIRST_POST)).toBeVisible();
});

test('a link that was followed doesn’t come back when the page is loaded again', async ({
  page,
}) => {
  await openAs(page, 'maya');
  const link = new URL('/site/post/post-icing', page.url());
  await page.goto(`/?%2Bnon_branch_link=${link}`);
  await expect(post(page, 'what icing is')).toBeInViewport();
  await press(page, 'Back');
  // If the link were still in the address or kept elsewhere, this reload would open the shared
  // post again.
  await page.reload();
  await expect(post(page, FIRST_POST)).toBeInViewport();
  await expect(page.getByRole('button', { name: 'Back' })).toBeHidden();
});
