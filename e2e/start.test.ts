import { expect, test } from './app';
import { homePlate, likeButton, logIn, openAs, openAsGuest, post } from './steps';

const FIRST_POST = 'Game seven, here we come!';

test('the first-run pages greet once; a guest then lands in the tabs', async ({ page }) => {
  await openAsGuest(page);
  await expect(post(page, FIRST_POST)).toBeVisible();

  await page.reload();
  await expect(homePlate(page)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continue as Guest' })).toBeHidden();
});

test('"Get Started" leads to the log-in, and back to the guest home', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Get Started' }).click();
  await expect(page.getByText('Login to Your Account')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(post(page, FIRST_POST)).toBeVisible();
});

test('the tour plays before any choice is made, and leads back', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: /brief tour/ }).click();
  await expect(page.locator('video')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('button', { name: 'Continue as Guest' })).toBeVisible();
});

test('a guest who presses "Locker Room" is asked to log in and stays', async ({ page }) => {
  await openAsGuest(page);
  await page.getByRole('tab', { name: 'Locker Room' }).click();
  await expect(page.getByText(/Log in to unlock exclusive features/)).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(homePlate(page)).toHaveAttribute('aria-selected', 'true');
});

test('a wrong password shows the words of the server', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Get Started' }).click();
  await logIn(page, 'maya', 'wrong');
  await expect(page.getByText('Incorrect email or password.')).toBeVisible();
});

test('a person stays signed in, and one refresh serves every refused request', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await expect(page.getByRole('button', { name: 'Menu' })).toBeVisible();

  await server.expire('access');
  const refreshes: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('refresh-token')) refreshes.push(request.url());
  });
  await page.reload();
  await expect(post(page, FIRST_POST)).toBeVisible();
  await likeButton(page, FIRST_POST).click();
  await expect(page.getByRole('button', { name: 'Menu' })).toBeVisible();
  expect(refreshes).toHaveLength(1);
});

for (const name of ['maya', 'official']) {
  test(`a refused refresh ends the session of ${name} at once`, async ({ page, server }) => {
    await openAs(page, name);
    await expect(page.getByLabel('Password', { exact: true })).toBeHidden();
    await server.expire('access');
    await server.expire('refresh');
    // The server's own log-out is slow: the phone doesn't wait for it.
    await server.delay('/auth/logout', 20_000);
    await page.reload();
    await expect(page.getByText('Login to Your Account')).toBeVisible();
    await page.reload();
    await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
  });
}

test('a refresh without an answer leaves the person signed in', async ({ page, server }) => {
  await openAs(page, 'maya');
  await expect(post(page, FIRST_POST)).toBeVisible();
  await server.expire('access');
  await server.fail('/auth/refresh-token', 502);
  await page.reload();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Menu' })).toBeVisible();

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
  await page.reload();
  await expect(page.getByRole('button', { name: 'Menu' })).toBeVisible();
});

test('a broken stored session leads to the home of a guest', async ({ page }) => {
  await page.goto('/');
  await page.evaluate(() => {
    localStorage.setItem('ONBOARDING_VISITED', 'true');
    localStorage.setItem('AUTH_TOKEN', '{broken');
    localStorage.setItem('ACCOUNT_STATUS', 'NaN?');
  });
  await page.reload();
  await expect(homePlate(page)).toBeVisible();
});

test('with the server down the app opens, says so, and recovers', async ({ page, server }) => {
  await openAsGuest(page);
  await server.fail('/postcard/feeds-guest', 503);
  await page.reload();
  await expect(homePlate(page)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await server.reset();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(post(page, FIRST_POST)).toBeVisible();
});
