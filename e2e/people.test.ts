import { expect, test } from './app';
import { chooseInMenu, likeButton, openAs, press } from './steps';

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
  browser,
  baseURL,
  server,
}) => {
  await server.order({ posts: [{ by: 'maya', text: 'Who bakes on Mondays?' }] });
  const athlete = await browser.newPage({ baseURL });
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
  await athlete.close();
});
