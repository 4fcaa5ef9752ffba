/*
 * Checks the gallery behind a profile: deleting one's own photos, looking through somebody else's,
 * and the texts for a private and for an empty gallery. The tabs carry the totals, while the
 * photos themselves arrive in pages, so the tests compare the number in the tab with the number of
 * photo buttons. Requests for further pages have to be finished before a failure is planned for
 * the same address.
 */
import { expect, test, type Page } from './app';
import { homePlate, openAs, openFound, openTab, post, press } from './steps';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const photos = (page: Page) => page.getByRole('button', { name: 'Open the photo' });
const crosses = (page: Page) => page.getByRole('button', { name: 'Remove the photo' });

test('a photo that its owner deletes takes its post along, on the home plate, too', async ({
  page,
  server,
}) => {
  await server.seed({ posts: [{ by: 'maya', text: 'Two of a kind', photos: 'rink dunk' }] });
  await openAs(page, 'maya');
  await expect(post(page, 'Two of a kind')).toBeVisible();
  await openTab(page, 'Locker Room');
  // The listener for the second page is set up before the gallery opens, because the app may ask
  // for it straight away.
  const end = page.waitForResponse(
    (reply) => reply.url().endsWith('/users/photos') && reply.request().postDataJSON().page === 2,
  );
  await press(page, 'View Gallery');
  await expect(tab(page, 'Photos (9)')).toBeVisible();
  // If that page were still to come, it would use up the single failure planned for the photos
  // below, and the request after the deletion would go through.
  await end;

  await server.fail('/users/deletemedia', 500, 1);
  // What is left is asked for after a deletion.
  await server.fail('/users/photos', 500, 1);
  // The first round is refused and leaves the photo in place, so the second can press the same
  // cross again.
  for (const outcome of ['The server is taking a time-out.', 'Media deleted successfully']) {
    await crosses(page).first().click();
    await expect(page.getByText('The post associated with this image')).toBeVisible();
    await press(page, 'OK');
    await expect(page.getByText(outcome)).toBeVisible();
  }
  // Both photos of the seeded post go with it, 9 − 2 = 7, though one cross was pressed. The list
  // has to reach 7 as well, although its first request after the deletion fails.
  await expect(tab(page, 'Photos (7)')).toBeVisible();
  await expect(photos(page)).toHaveCount(7);

  await press(page, 'Back');
  await homePlate(page).click();
  // Waits for a feed with posts in it, since the check below would also pass on an empty one.
  await expect(page.getByRole('article').first()).toBeVisible();
  await expect(post(page, 'Two of a kind')).toBeHidden();
});

test('a fan looks through the photos and videos of another one, and through the fan zones', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await openFound(page, 'Kofi Mensah');
  await press(page, 'View Gallery');
  await expect(tab(page, 'Photos (11)')).toBeVisible();
  await photos(page).last().scrollIntoViewIfNeeded();
  await expect(photos(page)).toHaveCount(11);
  // The crosses are for the owner, and this gallery belongs to somebody else.
  await expect(crosses(page)).toHaveCount(0);
  await tab(page, 'Videos (1)').click();
  await expect(page.getByRole('button', { name: 'Play the video' })).toBeVisible();
  await tab(page, 'Photos (11)').click();
  // Nothing scrolls after the switch back, so the last photo is in view only if the tab has kept
  // its place.
  await expect(photos(page).last()).toBeInViewport();

  await press(page, 'Back');
  await press(page, 'My Fan Zones');
  await expect(page.getByRole('heading', { name: "Kofi Mensah's Fan Zones" })).toBeVisible();
  await expect(page.getByRole('button', { name: /^The Lily Pad/ })).toBeVisible();
});

test('a gallery that its owner keeps private says so', async ({ page }) => {
  await openAs(page, 'maya');
  await openFound(page, 'Quinn Castellano');
  await press(page, 'View Gallery');
  // The exact name has no number behind it, so a total given away for a locked gallery would fail
  // here.
  await expect(tab(page, 'Photos')).toBeVisible();
  await expect(page.getByText('This Account is Locked').last()).toBeVisible();
});

test('an empty one isn’t taken for private before the profile has come', async ({
  page,
  server,
}) => {
  await server.seed({ people: [{ username: 'pia', name: 'Pia Plain' }] });
  // With the profile refused, the app cannot know whether the gallery is private, and an empty
  // list must then read as empty and not as locked.
  await server.fail('/users/pia');
  await openAs(page, 'maya');
  await openFound(page, 'Pia Plain');
  await press(page, 'View Gallery');
  await expect(page.getByText('No Photos Found')).toBeVisible();
});
