import { expect, test } from './app';

test('one click on the page beside the phone makes it somebody else’s', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 720 });
  await page.goto('/phone');
  const phone = page.frameLocator('iframe[title="Varno"]');
  const scores = phone.frameLocator('iframe[title="Live scores"]');
  const choose = (name: RegExp) => page.getByRole('button', { name }).click();

  await choose(/^Maya/);
  await expect(scores.getByText('Maya’s games').first()).toBeAttached();
  await choose(/^Theo/);
  await expect(scores.getByText('Theo’s games').first()).toBeAttached();
  const remembered = await phone
    .locator('body')
    .evaluate(() => JSON.stringify({ ...localStorage }));
  expect(remembered).not.toMatch(/maya/i);

  await choose(/deactivated$/);
  await expect(phone.getByText('Your Account was deactivated.')).toBeVisible();
  await choose(/first log-in$/);
  await expect(phone.getByText('Welcome to')).toBeVisible();
  await expect(phone.getByRole('button', { name: 'Continue as Guest' })).toBeHidden();
});
