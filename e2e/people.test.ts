import { expect, test, type Page } from './app';
import { bell, chooseInMenu, holdBackAnswers, likeButton, openAs, openTab, press } from './steps';

test('who liked the same post can be asked to become a teammate, and the request taken back', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await server.fail('/postcard/likedusers', 500, 1);
  await likeButton(page, 'Game seven').getByText(/^\d+$/).click();
  await press(page, 'Try again');

  const optionsOfIris = page.getByRole('group', { name: 'Iris' }).getByRole('button');
  await optionsOfIris.click();
  await press(page, 'Add Teammate');
  await expect(page.getByText('Teammate request sent to Iris')).toBeVisible();
  await optionsOfIris.click();
  await press(page, 'Cancel Request');
  await expect(page.getByRole('button', { name: 'Cancel Request' })).toBeHidden();
  await optionsOfIris.click();
  await expect(page.getByRole('button', { name: 'Add Teammate' })).toBeVisible();
});

test('who asked is accepted among the people one may know, and a friend who isn’t here is invited', async ({
  page,
  context,
  server,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openAs(page, 'maya');
  await chooseInMenu(page, 'Add Teammate');
  const stepFor = (name: string, step: string) =>
    page.getByRole('group', { name }).getByRole('button', { name: step, exact: true });

  // She has asked Priya, and the other two have asked her.
  await expect(stepFor('Priya Raman', 'Cancel Request')).toBeVisible();
  await server.delay('/requests/accept', 500);
  await stepFor('Callum Reid', 'Accept Request').click();
  await stepFor('Elena Petrova', 'Accept Request').click();
  await expect(stepFor('Callum Reid', 'Remove Teammate')).toBeVisible();
  await expect(stepFor('Elena Petrova', 'Remove Teammate')).toBeVisible();

  const search = page.getByRole('searchbox');
  await search.fill('theo');
  await expect(stepFor('Theo', 'Remove Teammate')).toBeVisible();
  await search.fill('somebody else');
  await expect(page.getByText('-- No results found --')).toBeVisible();
  await press(page, 'Invite People');
  const invitation = () => page.evaluate(() => navigator.clipboard.readText());
  await expect.poll(invitation).toMatch(/invited by Maya to join Varno/);
});

test('an athlete can become a favorite wherever the two meet', async ({
  page,
  newPhone,
  server,
}) => {
  await server.seed({ posts: [{ by: 'maya', text: 'Who bakes on Mondays?' }] });
  const athlete = await newPhone();
  await openAs(athlete, 'holloway');
  await likeButton(athlete, 'Who bakes on Mondays?').click();

  await openAs(page, 'maya');
  await likeButton(page, 'Who bakes on Mondays?').getByText('1').click();
  const options = page.getByRole('group', { name: 'MHolloway52' }).getByRole('button');
  await options.click();
  await press(page, 'Add Favorite');
  await expect(page.getByText('Added to your favorites')).toBeVisible();
  await options.click();
  await expect(page.getByRole('button', { name: 'Remove Favorite' })).toBeVisible();
});

const openTeammates = async (page: Page) => {
  await openTab(page, 'Locker Room');
  await press(page, 'Teammates');
};

test('two requests accepted in quick succession make teammates on both phones', async ({
  page,
  newPhone,
  server,
}) => {
  await openAs(page, 'maya');
  const callum = await newPhone();
  await openAs(callum, 'callum');
  await openTeammates(callum);
  await callum.getByRole('tab', { name: 'Requests' }).click();
  await press(callum, 'Incoming');
  await press(callum, 'Requests Sent By Me');
  await expect(callum.getByText('Requests Sent By Me (1)')).toBeVisible();
  await callum.getByRole('group', { name: 'Maya' }).getByText('Maya').click();
  await expect(bell(callum)).toBeInViewport();
  await press(callum, 'Back');

  await openTeammates(page);
  await page.getByRole('tab', { name: 'Requests' }).click();
  await expect(page.getByText('Incoming Requests (2)')).toBeVisible();
  await server.waitForPhones(2);
  await server.delay('/requests/accept', 500);
  for (const name of ['Elena', 'Callum']) {
    await page.getByRole('group', { name }).getByRole('button', { name: 'Accept' }).click();
  }
  await expect(page.getByText('There is no request for you.')).toBeVisible();
  await expect(callum.getByText('There was no request made by you.')).toBeVisible();

  for (const [phone, mate] of [
    [page, 'Callum'],
    [page, 'Elena'],
    [callum, 'Maya'],
  ] as const) {
    await phone.getByRole('tab', { name: 'Teammates' }).click();
    await phone.getByRole('searchbox').fill(mate);
    const relation = phone.getByRole('group', { name: mate, exact: true }).getByRole('button');
    await expect(relation).toHaveText('Teammate');
  }
});

test('two phones agree on a request that is taken back, made again, and accepted before that is known', async ({
  page,
  newPhone,
  server,
}) => {
  const callum = await newPhone();
  await openAs(callum, 'callum');
  await chooseInMenu(callum, 'Add Teammate');
  await callum.getByRole('searchbox').fill('maya');
  const stepOfCallum = callum.getByRole('group', { name: 'Maya' }).getByRole('button');
  await openAs(page, 'maya');
  await openTeammates(page);
  await page.getByRole('tab', { name: 'Requests' }).click();
  const accept = page
    .getByRole('group', { name: 'Callum' })
    .getByRole('button', { name: 'Accept' });
  await expect(accept).toBeVisible();
  await server.waitForPhones(2);

  await stepOfCallum.click();
  await expect(stepOfCallum).toHaveText('Add Teammate');
  await accept.click();
  await expect(page.getByText('answered or taken back')).toBeVisible();
  await expect(page.getByText('Incoming Requests (1)')).toBeVisible();

  // The server has heard him, but its answer is slow.
  const arrive = await holdBackAnswers(callum, '/requests/create');
  // So soon after the last answer a press would count as the rest of a double tap.
  await expect(callum.getByText('Teammate request cancelled')).toBeHidden();
  await stepOfCallum.click();
  await accept.click();
  await expect(page.getByText('Incoming Requests (1)')).toBeVisible();
  arrive();
  await expect(callum.getByText('Teammate request sent to')).toBeVisible();
  await expect(stepOfCallum).toHaveText('Remove Teammate');
});

test('a locked list of teammates says so, and a lost one can be asked for again', async ({
  page,
  server,
}) => {
  await server.fail('/users/teammates', 503, 1);
  await openAs(page, 'maya');
  await openTeammates(page);
  await press(page, 'Try again');
  await expect(page.getByRole('group', { name: 'Theo' })).toBeVisible();

  await page.getByRole('searchbox').fill('quinn');
  await page.getByRole('group', { name: 'Quinn' }).getByRole('link').click();
  await press(page, 'Teammates');
  // So are the posts in the locker room below.
  await expect(page.getByText('This Account is Locked')).toHaveCount(2);
});
