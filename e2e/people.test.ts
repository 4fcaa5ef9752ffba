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
