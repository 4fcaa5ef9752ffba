/*
 * Tests what reaches a phone without its asking: likes, the number on the bell, and what happens
 * around logging out, a lost script or a sleeping app. Events are either caused by a second phone
 * or sent straight from the test server. An event goes only to phones that are connected at that
 * moment, so the tests wait for the connection or send again until something shows.
 */
import { expect, test } from './app';
import { bell, countOn, leaveApp, likeButton, logIn, logOut, openAs, returnToApp } from './steps';

const MAYAS_POST = 'Game seven, here we come!';

test('a like shows at once on the phone of whoever wrote the post', async ({
  page,
  newPhone,
  server,
}) => {
  await openAs(page, 'maya');
  const likes = likeButton(page, MAYAS_POST);
  const before = await countOn(likes);
  // Without the wait, the like could happen before maya's phone listens, and nothing would tell it
  // afterwards.
  await server.waitForPhones(1);

  const theo = await newPhone();
  await openAs(theo, 'theo');
  await likeButton(theo, MAYAS_POST).click();

  await expect.poll(() => countOn(likes)).toBe(before + 1);
  // Five others have been waiting for her.
  await expect(bell(page)).toHaveText('6');
});

test('what is meant for somebody who has logged out reaches nobody', async ({ page, server }) => {
  await openAs(page, 'maya');
  await logOut(page);
  await page.getByRole('button', { name: 'Log In' }).click();
  await logIn(page, 'theo');

  const badge = (data: number, who: string) =>
    server.send('unseenNotificationsCount', { data }, who);
  // Theo's phone may not be connected right after the login, so the number is sent anew in each
  // try until the bell shows it.
  await expect(async () => {
    await badge(71, 'user-theo');
    await expect(bell(page)).toHaveText('71', { timeout: 500 });
  }).toPass();
  const likes = likeButton(page, MAYAS_POST);
  const before = await countOn(likes);
  // The server answers with how many phones it reached. Zero means that this phone no longer
  // listens for maya.
  expect(await badge(72, 'user-maya')).toBe(0);
  // Goes to nobody in particular and serves as a marker: once its like is counted, anything sent
  // earlier has had its turn.
  await server.send('commonNotifications', { activity: 'like', context_id: 'post-game-seven' });
  await expect.poll(() => countOn(likes)).toBe(before + 1);
  // The like came after it, so the 72 would be there by now.
  await expect(bell(page)).not.toHaveText('72');
});

test('what live events need is sent for again when it got lost', async ({ page, server }) => {
  let scripts = 0;
  await page.route('**/js/web/index-*.js', (route) => {
    scripts += 1;
    // The first is the app itself.
    return scripts === 2 ? route.abort('internetdisconnected') : route.continue();
  });
  await openAs(page, 'maya');
  // What was sent before the script arrived is lost, so each try sends the number again.
  await expect(async () => {
    await server.send('unseenNotificationsCount', { data: 71 }, 'user-maya');
    await expect(bell(page)).toHaveText('71', { timeout: 500 });
  }).toPass();
  // The app itself, the one that was cut off, and its second attempt make 3. More would mean that
  // it asks again without need.
  expect(scripts).toBe(3);
});

test('the bell is up to date when somebody returns to the app', async ({ page, newPhone }) => {
  // Nothing reaches a phone that sleeps.
  await page.routeWebSocket(/socket\.io/, () => {});
  await openAs(page, 'maya');
  await expect(bell(page)).toHaveText('5');
  const theo = await newPhone();
  await openAs(theo, 'theo');
  // The like has to be on the server before maya returns, or the app would rightly fetch the old
  // 5.
  const liked = theo.waitForResponse(/postcard\/like/);
  await likeButton(theo, MAYAS_POST).click();
  await liked;

  await leaveApp(page);
  await returnToApp(page);
  await expect(bell(page)).toHaveText('6');
});
