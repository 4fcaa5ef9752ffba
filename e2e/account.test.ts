import { expect, test, type Page } from './app';
import {
  PASSWORD,
  chooseInMenu,
  chooseJersey,
  field,
  holdBack,
  homePlate,
  logIn,
  logOut,
  openAs,
  openAsGuest,
  openLogin,
  openTab,
  post,
  press,
} from './steps';

const pick = (page: Page, name: string) => page.getByRole('checkbox', { name }).click();

async function signUp(page: Page, name: string) {
  await openLogin(page);
  await press(page, /Sign Up/);
  await field(page, 'Name').fill(name);
  await field(page, 'Email').fill(`${name}@varno.test`);
  await field(page, 'Password').fill(PASSWORD);
  await press(page, 'Sign Up');
  await press(page, 'OK');
}

test('a stranger signs up and stands in their own home', async ({ page }) => {
  await signUp(page, 'nora');
  await logIn(page, 'nora');
  await press(page, 'Get Started');

  await press(page, 'Next');
  await expect(page.getByText('Please select favorite sports')).toBeVisible();
  await pick(page, 'American Football');
  await pick(page, 'Basketball');
  await press(page, 'Next');

  await pick(page, 'Kingsbridge Meteors');
  await pick(page, 'Lakemont Frogs');
  await page.getByRole('searchbox', { name: 'Search for a Team' }).fill('anchors');
  await expect(page.getByText('Oh no! No teams found.')).toBeVisible();
  await page.getByRole('tab', { name: 'NFL' }).click();
  // Until they have been searched, all teams of the league stand there.
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await pick(page, 'Port Alder Anchors');
  const favourites = page.waitForRequest(/addFavTeams/);
  await press(page, 'Next');
  expect((await favourites).postDataJSON().id).toHaveLength(3);

  await chooseJersey(page, 'nora_b');
  await expect(homePlate(page)).toBeVisible();

  await page.reload();
  await expect(post(page, 'Game seven')).toBeVisible();
  await expect(field(page, 'Username')).toBeHidden();
});

test('a stranger who skips everything stands in a full feed', async ({ page }) => {
  await signUp(page, 'nora');
  await logIn(page, 'nora');
  await press(page, 'Get Started');
  await press(page, 'Skip');
  await chooseJersey(page, 'nora_b');
  await expect(post(page, 'Game seven')).toBeInViewport();
});

test('the next person finds nobody’s name and address in the sign-up', async ({ page, server }) => {
  await openAsGuest(page);
  await press(page, 'Log In');
  await press(page, /Sign Up/);
  await field(page, 'Name').fill('Nora');
  await field(page, 'Email').fill('nora@varno.test');
  await field(page, 'Password').fill(PASSWORD);
  await server.fail('/auth/register', 500, 1);
  const letGo = await holdBack(page, '/auth/register', 1);
  await press(page, 'Sign Up');
  await press(page, 'Back');
  letGo();
  const reopen = page.getByRole('button', { name: 'Open', exact: true });
  await expect(reopen).toBeVisible();
  await logIn(page, 'maya');
  await logOut(page);
  await press(page, 'Log In');
  await expect(reopen).toBeHidden();
  await press(page, /Sign Up/);
  await expect(field(page, 'Name')).toHaveValue('');
});

test('the other window of a new person no longer asks for the user name either', async ({
  page,
  context,
}) => {
  await openAs(page, 'newcomer');
  const other = await context.newPage();
  await other.goto('/');
  await expect(field(other, 'Username')).toBeVisible();
  await press(page, 'Get Started');
  await press(page, 'Skip');
  await chooseJersey(page, 'nora_b');
  await expect(post(other, 'Game seven')).toBeInViewport();
});

test('the keyboard alone gets one in; a wrong password keeps what was typed', async ({ page }) => {
  await openLogin(page);
  await field(page, 'Email').click();
  await page.keyboard.type(' MAYA@varno.test');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Varno2!');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Incorrect email or password.')).toBeVisible();
  await expect(field(page, 'Email')).toHaveValue('MAYA@varno.test');

  await field(page, 'Password').fill(PASSWORD);
  await page.keyboard.press('Enter');
  await expect(post(page, 'Game seven')).toBeVisible();
});

test('above an open keyboard one sees the button that comes next', async ({ page }) => {
  const typeIn = async (label: string, next: string) => {
    await field(page, label).focus();
    await page.setViewportSize({ width: 390, height: 430 });
    const button = page.getByRole('button', { name: next, exact: true }).last();
    await expect(button).toBeInViewport({ ratio: 1 });
    await page.setViewportSize({ width: 390, height: 812 });
  };
  await openLogin(page);
  await typeIn('Password', 'Log In');
  await press(page, /Sign Up/);
  await typeIn('Password', 'Sign Up');
  await press(page, /Log In/);
  await logIn(page, 'newcomer');
  await press(page, 'Get Started');
  await press(page, 'Skip');
  await typeIn('Jersey Number', 'Let’s Go');
});

test('at the foot of a small page one sees what is missing at its top', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openLogin(page);
  await press(page, /Sign Up/);
  await field(page, 'Email').fill('nora@varno.test');
  await field(page, 'Password').fill(PASSWORD);
  await page.getByRole('button', { name: /Already have an account/ }).scrollIntoViewIfNeeded();
  await expect(field(page, 'Name')).not.toBeInViewport();
  await press(page, 'Sign Up');
  await expect(page.getByText('Please enter your name')).toBeInViewport({ ratio: 1 });
});

test('a guest who is asked to log in comes back to where they were', async ({ page }) => {
  await openAsGuest(page);
  await openTab(page, 'Fan Zone');
  await openTab(page, 'Locker Room');
  await press(page, 'Log In');
  await logIn(page, 'maya');
  await expect(page.getByRole('tab', { name: 'Fan Zone', selected: true })).toBeVisible();
});

test('an invitation leads on to the sign-up, once', async ({ page }) => {
  await page.goto('/?%2Bclicked_branch_link=true');
  await press(page, 'Get Started');
  await expect(field(page, 'Name')).toBeVisible();
  await press(page, /Already have an account/);
  await expect(field(page, 'Name')).toBeHidden();
  await expect(field(page, 'Email')).toBeVisible();
});

test('an address that is taken is told at once, and only for as long as it stands there', async ({
  page,
}) => {
  await openLogin(page);
  await press(page, /Sign Up/);
  await field(page, 'Email').fill('maya@varno.test');
  await expect(page.getByText('Email already exists')).toBeVisible();
  await field(page, 'Email').fill('maya@varno');
  await expect(page.getByText('Email already exists')).toBeHidden();
});

test('a forgotten password: a link is on its way', async ({ page }) => {
  await openLogin(page);
  await press(page, 'Forgot Password?');
  await field(page, 'Email').fill('Maya@varno.test');
  await page.keyboard.press('Enter');
  await expect(page.getByText('A link to a new password is on its way to you.')).toBeVisible();
  await press(page, 'OK');
  await expect(field(page, 'Password')).toBeVisible();
});

test('whatever fails to load, a new person gets on', async ({ page, server }) => {
  for (const address of [
    '/games',
    '/scorecard/gamesbysports',
    '/users/groupedusers',
    '/users/displaynameavailable',
  ]) {
    await server.fail(address);
  }
  await openAs(page, 'newcomer');
  await press(page, 'Get Started');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await press(page, 'Skip');
  await chooseJersey(page, 'storm');
  await expect(homePlate(page)).toBeInViewport();
});

test('who skips a step while its answer is on the way stays on the next one', async ({ page }) => {
  await openAs(page, 'newcomer');
  await press(page, 'Get Started');
  await pick(page, 'Basketball');
  const letGo = await holdBack(page, '/favourites/add');
  await press(page, 'Next');
  await press(page, 'Skip');
  await field(page, 'Username').fill('storm');
  letGo();
  await expect(page.getByText('Added to your favorites.')).toBeVisible();
  await field(page, 'Jersey Name').click();
  await expect(field(page, 'Jersey Name')).toBeFocused();
});

test('the last step keeps what was typed, and lets out whoever took the wrong account', async ({
  page,
}) => {
  await openAs(page, 'newcomer');
  await press(page, 'Get Started');
  await press(page, 'Skip');
  await field(page, 'Username').fill('two words');
  await expect(page.getByText('username is invalid')).toBeVisible();
  await field(page, 'Jersey Name').fill('Storm');
  await press(page, 'Back');
  await press(page, 'Skip');
  await expect(field(page, 'Jersey Name')).toHaveValue('Storm');

  // Now nothing lies behind it but the home plate, which would open it again.
  await page.reload();
  await field(page, 'Jersey Name').fill('Storm');
  await expect(page.getByRole('button', { name: 'Back' })).toBeHidden();
  await page.goBack();
  await press(page, 'Logout');
  await expect(field(page, 'Jersey Name')).toHaveValue('Storm');
  await press(page, 'Logout');
  await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible();
});

test('who goes back while the last step is sent isn’t asked for it again', async ({ page }) => {
  await openAs(page, 'newcomer');
  await press(page, 'Get Started');
  await press(page, 'Skip');
  const letGo = await holdBack(page, '/users/completeProfile');
  await chooseJersey(page, 'storm');
  await press(page, 'Back');
  await press(page, 'Skip');
  await expect(field(page, 'Username')).toHaveValue('storm');
  letGo();
  await expect(homePlate(page)).toBeVisible();
});

test('a name that somebody else has just taken is not shown as one’s own', async ({
  page,
  server,
}) => {
  await openAs(page, 'newcomer');
  await press(page, 'Get Started');
  await press(page, 'Skip');
  await field(page, 'Jersey Name').fill('Storm');
  await field(page, 'Jersey Number').fill('7');
  // A second ago it was free.
  await server.answer('/users/displaynameavailable', { status: 1, data: { result: true } }, 1);
  await field(page, 'Username').fill('Maya');
  await press(page, 'Let’s Go');
  await expect(page.getByText('Somebody else has just taken this name.')).toBeVisible();
  await expect(page.getByText('Username already exists')).toBeVisible();
});

test('privacy can’t be saved before it was loaded, and what was saved stays', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await server.fail('/usersettings/privacy', 500, 1);
  await chooseInMenu(page, 'Settings');
  await press(page, 'Privacy Settings');
  await expect(page.getByText('The server is taking a time-out.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Save Changes' })).toBeHidden();
  const letGo = await holdBack(page, '/usersettings/privacy', 1);
  await press(page, 'Try again');
  await press(page, 'Save Changes');
  letGo();
  await expect(setting(page, 'Gallery')).toHaveText('Public');

  await setting(page, 'General').click();
  await press(page, 'Private');
  await expect(setting(page, 'Gallery')).toHaveText('Private');
  await press(page, 'Save Changes');
  await expect(page.getByText('updated successfully')).toBeVisible();

  await page.reload();
  await chooseInMenu(page, 'Settings');
  await press(page, 'Privacy Settings');
  await expect(setting(page, 'Trophyroom')).toHaveText('Private');
});

const setting = (page: Page, title: string) => page.getByLabel(title).getByRole('button');

test('a new password replaces the old one', async ({ page }) => {
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Settings');
  await press(page, 'Change Password');
  await field(page, 'Old Password').fill('Wrong1!');
  await field(page, 'New Password').fill('Better2!');
  await field(page, 'Confirm Password').fill('Better2!');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Your old password is a different one.')).toBeVisible();
  await field(page, 'Old Password').fill(PASSWORD);
  await field(page, 'Confirm Password').press('Enter');
  await expect(page.getByText('Password changed successfully')).toBeVisible();
  await expect(page.getByText('Account Management')).toBeVisible();
});

test('someone who was blocked can come back', async ({ page, server }) => {
  await openAs(page, 'iris');
  await server.fail('/users/blockedusers', 500, 1);
  await chooseInMenu(page, 'Settings');
  await press(page, 'Blocked Users');
  await press(page, 'Try again');
  await press(page, 'Unblock');
  await press(page, 'No, Cancel');
  const letGo = await holdBack(page, '/users/unblock');
  await press(page, 'Unblock');
  await press(page, 'Yes, Unblock');
  await expect(page.getByRole('button', { name: 'Unblock', exact: true })).toBeDisabled();
  letGo();
  await expect(page.getByText('All Clear!')).toBeVisible();
});

test('who takes a break is asked to come back at the next log-in, and sees nothing else', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Settings');
  await press(page, 'Deactivate Account');
  await press(page, 'Yes, Deactivate');
  await press(page, 'OK');
  await press(page, 'Log In');
  await logIn(page, 'maya');
  await expect(page.getByText('Your Account was deactivated.')).toBeVisible();
  await expect(homePlate(page)).toBeHidden();
});

test('who leaves for good leaves a guest’s app behind, and the account is gone', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Settings');
  await press(page, 'Delete Account');
  await press(page, 'Yes, Delete');
  await press(page, 'OK');
  await expect(homePlate(page)).toBeVisible();
  await page.reload();
  await press(page, 'Log In');
  await logIn(page, 'maya');
  await expect(page.getByText('Incorrect email or password.')).toBeVisible();
});

for (const provider of ['Google', 'Facebook', 'Apple']) {
  test(`${provider}: no is no, a failure says so, and a yes leads on`, async ({ page }) => {
    await openLogin(page);
    await field(page, 'Email').fill('half');
    await press(page, provider);
    await press(page, 'Cancel');
    await expect(page.getByRole('button', { name: provider })).toBeVisible();
    await expect(field(page, 'Email')).toHaveValue('half');

    await press(page, provider);
    await press(page, 'Let it fail');
    await expect(
      page.getByText(/Something went wrong|unable to fetch your Apple ID/),
    ).toBeVisible();

    await press(page, provider);
    await press(page, `new.${provider.toLowerCase()}@varno.test`);
    await expect(page.getByText('Welcome to')).toBeVisible();
    await press(page, 'Get Started');
    await expect(page.getByText('Pick your favorite sports')).toBeVisible();
  });
}
