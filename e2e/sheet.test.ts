/*
 * Drives the sheet of post options with swipes, the mouse and the browser's back button, and tells
 * open from closed by whether its buttons can be seen. Each test begins with openOptions, which
 * returns once the first option is wholly in view, so that no gesture starts before the sheet is
 * up.
 */
import { expect, test, type Page } from './app';
import { field, openAs, openPostMenu, press, scrollToPost, swipe } from './steps';

const FIRST = 'Game seven, here we come!';

const option = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const topOf = async (page: Page, name: string) => (await option(page, name).boundingBox())?.y;

async function openOptions(page: Page, name: string) {
  await openAs(page, name);
  await scrollToPost(page, FIRST);
  await openPostMenu(page, FIRST);
  await expect(option(page, 'Share via')).toBeInViewport({ ratio: 1 });
}

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('a long list in a sheet scrolls both ways, and a pull at its top closes the sheet', async ({
    page,
  }) => {
    await openOptions(page, 'theo');
    // So low that not all the options have room.
    await page.setViewportSize({ width: 390, height: 320 });
    const [first, last] = [option(page, 'Share via'), option(page, 'Report')];
    await expect(first).toBeInViewport({ ratio: 1 });
    await expect(last).not.toBeInViewport({ ratio: 1 });

    await swipe(page, 280, -100);
    await expect(last).toBeInViewport({ ratio: 1 });
    await swipe(page, 180, 100);
    await expect(first).toBeInViewport({ ratio: 1 });

    // The list is back at its top by now, as the check before has shown, so this pull moves the
    // sheet instead of the list.
    await swipe(page, 160, 140);
    await expect(first).toBeHidden();
  });

  test('a short pull leaves a sheet where it was, and a fast one closes it', async ({ page }) => {
    await openOptions(page, 'maya');
    const top = await topOf(page, 'Share via');
    // Both swipes share their first two numbers. Only the last one, 600 against 60, decides
    // whether the sheet stays or goes.
    await swipe(page, 660, 60, 600);
    // Polled because the sheet may still be on its way back. With 0 digits, less than half a pixel
    // of difference passes.
    await expect.poll(() => topOf(page, 'Share via')).toBeCloseTo(top!, 0);
    await swipe(page, 660, 60, 60);
    await expect(option(page, 'Share via')).toBeHidden();
  });
});

test('the click that ends a drag chooses nothing', async ({ page }) => {
  await openOptions(page, 'maya');
  const flags = (await option(page, 'Flags Reported').boundingBox())!;
  await page.mouse.move(200, flags.y);
  await page.mouse.down();
  // Press and release both fall near the option's top edge, 20 pixels apart, so the browser may
  // send it a click after the drag.
  await page.mouse.move(200, flags.y + 20, { steps: 4 });
  await page.mouse.up();
  await option(page, 'Flags Reported').click();
  await expect(page.getByText('Total Reports', { exact: false })).toHaveCount(1);
});

test('the browser’s back button closes one thing at a time, and leaves from the first page', async ({
  page,
}) => {
  await openOptions(page, 'maya');
  await page.goBack();
  await expect(option(page, 'Share via')).toBeHidden();

  await press(page, 'Menu');
  await page.getByRole('menuitem', { name: 'Settings' }).click();
  await press(page, 'Change Password');
  await expect(field(page, 'Old Password')).toBeVisible();
  await page.goBack();
  await expect(field(page, 'Old Password')).toBeHidden();
  await expect(option(page, 'Change Password')).toBeVisible();
  await page.goBack();
  await expect(option(page, 'Menu')).toBeVisible();
  // Nothing is open any more, so this step leaves the app for the blank page on which the tab
  // began.
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});
