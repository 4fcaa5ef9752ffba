import { expect, test } from './app';
import { likeButton, openAs, press } from './steps';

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
