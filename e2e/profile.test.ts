import { expect, test, type Page } from './app';
import {
  chooseInMenu,
  field,
  holdBack,
  openAs,
  openMenu,
  pickFiles,
  post,
  press,
  pressAgain,
  scrollToPost,
} from './steps';

const SAVED = 'Successfully updated your profile';

async function openProfileForm(page: Page) {
  await chooseInMenu(page, 'Settings');
  await press(page, 'Edit Profile');
}

async function editProfile(page: Page, name: string) {
  await openAs(page, name);
  await openProfileForm(page);
}

/** What the app has asked the server to save. */
function listenForUpdates(page: Page) {
  const sent: any[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/users/update')) sent.push(request.postDataJSON());
  });
  return sent;
}

test('a new name and photo stand in the menu and under the old posts', async ({ page, server }) => {
  const text = 'Who still has a ticket?';
  await server.seed({ posts: [{ by: 'maya', text }] });
  await editProfile(page, 'maya');
  await press(page, 'Edit Profile Photo');
  await pickFiles(page, 'Choose Profile Photo', 'photos/selfie.jpg');
  await press(page, 'Save');
  await expect(page.getByText('The profile image has been updated.')).toBeVisible();

  await field(page, 'Username').fill('maya_b');
  await field(page, 'Jersey Name').fill('Brooklyn');
  await press(page, /^Country/);
  // 243 of them, and the sheet opens where the chosen one stands.
  await expect(page.getByRole('checkbox', { name: 'United States', exact: true })).toBeChecked();
  await page.getByRole('checkbox', { name: 'Viet Nam' }).click();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await press(page, 'Update');
  await expect(page.getByText(SAVED)).toBeVisible();

  await press(page, 'Back');
  await press(page, 'Back');
  const photo = post(page, text).locator('img[src*="/blob/"]');
  await expect(post(page, text).getByText('maya_b')).toBeVisible();
  await expect(photo).toBeVisible();
  await openMenu(page);
  const person = page.getByRole('button', { name: 'maya_b' });
  await expect(person.getByText('Viet Nam')).toBeVisible();
  await expect(person.locator('img[src*="/blob/"]')).toBeVisible();

  await page.reload();
  await scrollToPost(page, text);
  await expect(post(page, text).getByText('maya_b')).toBeVisible();
  await expect(photo).toBeVisible();
});

test('a taken name is told before anything is sent, and only for the name that was asked for', async ({
  page,
  server,
}) => {
  const updates = listenForUpdates(page);
  const taken = page.getByText('Username already exists');
  await editProfile(page, 'maya');
  await field(page, 'Username').fill('Theo');
  await press(page, 'Update');
  await expect(taken).toBeVisible();
  await expect(field(page, 'Username')).toBeFocused();

  // The answer for the first name comes when another one is there, which needs none.
  const letGo = await holdBack(page, '/users/displaynameavailable', 1);
  const asked = page.waitForRequest(/displaynameavailable/);
  await field(page, 'Username').fill('Iris');
  const late = (await asked).response();
  await field(page, 'Username').fill('Maya');
  letGo();
  await (await late)?.finished();
  await expect(taken).toBeHidden();
  expect(updates).toEqual([]);
  await pressAgain(page, 'Update', page.getByText(SAVED));
  expect(updates).toMatchObject([{ display_name: 'Maya' }]);
});

for (const timezoneId of ['America/New_York', 'Pacific/Auckland']) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test('a birthday that is saved three times is still the same day', async ({ page }) => {
      const updates = listenForUpdates(page);
      await editProfile(page, 'maya');
      await press(page, 'DOB, 14-03-1996');
      await page.getByLabel('Date of Birth').last().fill('1996-03-01');
      await press(page, 'Confirm');
      for (let save = 0; save < 3; save++) {
        await expect(page.getByRole('button', { name: 'DOB, 01-03-1996' })).toBeVisible();
        await press(page, 'Update');
        await expect(page.getByText(SAVED)).toBeVisible();
        await page.reload();
        await openProfileForm(page);
      }
      await expect(page.getByRole('button', { name: 'DOB, 01-03-1996' })).toBeVisible();
      expect(updates.map(({ dob }) => dob)).toEqual(Array(3).fill('03-01-1996'));
    });
  });
}

test('after a look at somebody else the form still holds nobody but oneself', async ({
  page,
  server,
}) => {
  const updates = listenForUpdates(page);
  await server.seed({ posts: [{ by: 'theo', text: 'Look at my page!' }] });
  const profile = page.waitForResponse(/\/users\/maya$/);
  await openAs(page, 'maya');
  await (await profile).finished();
  await post(page, 'Look at my page!').getByText('Theo', { exact: true }).click();
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
  await server.fail('/users/maya');
  await press(page, 'Back');
  await openProfileForm(page);
  await expect(field(page, 'Name')).toHaveValue('Maya Brooks');
  // Whoever saves needs to know what stands by now.
  await server.reset();
  await press(page, 'Update');
  await expect(page.getByText(SAVED)).toBeVisible();
  const own = { display_name: 'Maya', email: 'maya@varno.test', dob: '03-14-1996' };
  expect(updates).toMatchObject([own]);
});

test('there is nothing to save before the own profile has come', async ({ page, server }) => {
  await server.fail('/users/maya');
  await editProfile(page, 'maya');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Update' })).toHaveCount(0);
  await server.reset();
  await press(page, 'Try again');
  await expect(field(page, 'Name')).toHaveValue('Maya Brooks');
});

test('whatever is typed outlasts a load, a failed save, a step back and a photo that got lost on its way', async ({
  page,
  server,
}) => {
  await editProfile(page, 'maya');
  await field(page, 'Name').fill('maya B.');
  await server.fail('/users/update', 500, 2);
  await press(page, 'Update');
  await expect(page.getByText('Error updating your profile')).toBeVisible();
  await page.goBack();
  await press(page, 'Cancel');

  await press(page, 'Edit Cover Photo');
  await pickFiles(page, 'Choose Cover Photo', 'photos/rink.jpg');
  await press(page, 'Save');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, 'Try again');
  const renewed = page.waitForResponse(/\/users\/maya$/);
  await press(page, 'Save');
  await expect(page.getByText('The cover image has been updated.')).toBeVisible();
  await renewed;
  await expect(page.locator('img[src*="/blob/"]')).toBeVisible();
  await expect(field(page, 'Name')).toHaveValue('Maya B.');

  // The texts arrive between the question and its answer.
  const letGo = await holdBack(page, '/users/update', 1);
  await press(page, 'Update');
  await press(page, 'Edit Cover Photo');
  await press(page, 'Delete Cover Photo');
  await expect(page.getByRole('button', { name: 'OK' })).toBeVisible();
  letGo();
  await expect(page.getByText(SAVED)).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('Cover Photo removed successfully')).toBeVisible();
  await expect(page.locator('img[src*="/blob/"]')).toHaveCount(0);
  await expect(field(page, 'Name')).toHaveValue('Maya B.');
});

test('whoever goes back while their profile is saved gets the texts again if that fails', async ({
  page,
  server,
}) => {
  await editProfile(page, 'maya');
  await field(page, 'Name').fill('Maya B.');
  await server.fail('/users/update', 500, 1);
  const letFail = await holdBack(page, '/users/update', 1);
  await press(page, 'Update');
  // What is typed now isn't on its way.
  await field(page, 'Jersey Name').fill('Storm');
  await press(page, 'Back');
  await press(page, 'Discard');
  await expect(field(page, 'Name')).toBeHidden();
  letFail();
  await expect(page.getByText('Your profile wasn’t saved.')).toBeVisible();
  await press(page, 'Open');
  await expect(field(page, 'Name')).toHaveValue('Maya B.');
  await expect(field(page, 'Jersey Name')).not.toHaveValue('Storm');
  await press(page, 'Update');
  await expect(page.getByText(SAVED)).toBeVisible();
});

for (const [name, outcome, saved] of [
  ['Theo', 'Username already exists', []],
  ['Storm', SAVED, [{ display_name: 'Storm' }]],
] as const) {
  test(`${name}: whoever types on while a new name is looked up hears what becomes of it`, async ({
    page,
  }) => {
    const updates = listenForUpdates(page);
    await editProfile(page, 'maya');
    await field(page, 'Username').fill(name);
    const letGo = await holdBack(page, '/users/displaynameavailable');
    await press(page, 'Update');
    const askedAgain = page.waitForRequest((request) => /more/.test(request.postData() ?? ''));
    await field(page, 'Username').fill(`${name}-more`);
    await askedAgain;
    letGo();
    await expect(page.getByText(outcome)).toBeVisible();
    await expect(field(page, 'Username')).toHaveValue(`${name}-more`);
    expect(updates).toMatchObject([...saved]);
  });
}

test('a new address needs a mail, must be nobody’s, and doesn’t end the session', async ({
  page,
  server,
}) => {
  await editProfile(page, 'maya');
  await field(page, 'Email').fill('Maya@Varno.test');
  await press(page, 'Update');
  await expect(page.getByText(SAVED)).toBeVisible();
  await field(page, 'Email').fill('theo@varno.test');
  await pressAgain(page, 'Update', page.getByText('Email already exists'));
  await field(page, 'Email').fill('brooks@varno.test');
  const link = page.getByText('A verification link is sent to the email.');
  await pressAgain(page, 'Update', link);
  await press(page, 'OK');
  await expect(page.getByText(SAVED)).toBeVisible();
  // A tap puts the message away.
  await page.getByText(SAVED).click({ force: true });
  await expect(page.getByText(SAVED)).toBeHidden();

  await server.expire('access');
  await pressAgain(page, 'Update', page.getByText(SAVED));
});
