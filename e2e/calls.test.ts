import { expect, test, type LocalServer, type Page } from './app';
import { bubble, chatRow, openChats, openConversation, toMaya, toSnacks } from './chatSteps';
import { holdBack, openTab, press } from './steps';

const card = (page: Page) => page.getByRole('dialog', { name: 'Incoming call' });
const call = (page: Page) => page.getByRole('dialog', { name: 'Call', exact: true });

const callButton = (page: Page, name: string) => call(page).getByRole('button', { name });
/** The service has let them in. */
const expectIn = (page: Page) => expect(callButton(page, 'Mute')).toBeVisible({ timeout: 15_000 });

/** Whether the phone rings and vibrates. */
async function watchRing(page: Page) {
  await page.addInitScript(() => {
    const ring = Object.assign(window, { ring: { sounds: 0, vibrates: false } }).ring;
    const { play, pause } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      if (this.loop) ring.sounds += 1;
      return play.call(this);
    };
    HTMLMediaElement.prototype.pause = function () {
      if (this.loop) ring.sounds = 0;
      return pause.call(this);
    };
    navigator.vibrate = (time) => {
      ring.vibrates = Boolean(time);
      return true;
    };
  });
}
const expectRing = (page: Page, rings: boolean) =>
  expect
    .poll(() => page.evaluate(() => (window as unknown as { ring: object }).ring))
    .toEqual({ sounds: Number(rings), vibrates: rings });

/** New pictures of the other person, and a sound. One look takes as long as there is between two beeps. */
const expectSeenAndHeard = (page: Page) =>
  expect(async () => {
    const video = call(page).locator('video:has(+ audio)');
    const seenAndHeard = await video.evaluate(async (element: HTMLVideoElement) => {
      const countFrames = () => element.getVideoPlaybackQuality().totalVideoFrames;
      const before = countFrames();
      const context = new AudioContext();
      const meter = new AnalyserNode(context, { fftSize: 32768 });
      const { srcObject } = element.nextElementSibling as HTMLAudioElement;
      context.createMediaStreamSource(srcObject as MediaStream).connect(meter);
      await new Promise((next) => setTimeout(next, 700));
      const wave = new Float32Array(meter.fftSize);
      meter.getFloatTimeDomainData(wave);
      await context.close();
      return [countFrames() > before, wave.some((height) => height > 0.1)];
    });
    expect(seenAndHeard).toEqual([true, true]);
  }).toPass();

/** Two phones of Maya's in the chat, on different pages of it. */
async function openTwoPhones(page: Page, newPhone: () => Promise<Page>) {
  const other = await newPhone();
  await Promise.all([page, other].map(watchRing));
  await Promise.all([openChats(page), openChats(other)]);
  await openTab(page, 'Groups');
  await openConversation(other, 'Amina');
  return other;
}

test('a call rings on every phone until one takes it, and runs until it is ended', async ({
  page,
  newPhone,
  server,
}) => {
  const other = await openTwoPhones(page, newPhone);
  await server.chat('theo', 'initiateCall', { ...toMaya, type: 'video' });
  for (const phone of [page, other]) {
    await expect(card(phone)).toHaveText(/^Theo\s*Incoming video call/);
    await expectRing(phone, true);
  }
  // Whoever types when the card comes presses none of its buttons.
  await expect(card(page)).toBeFocused();
  await page.keyboard.press('Enter');
  // What fails is tried again, as long as it rings.
  await server.fail('/fanchat/acceptCall', 500, 2);
  await card(page).getByRole('button', { name: 'Accept' }).click();
  await expect(call(page)).toHaveText(/Theo\s*Connecting.../);
  await expectIn(page);
  await expect(card(other)).toBeHidden();
  for (const phone of [page, other]) await expectRing(phone, false);

  // Somebody else hears that she is busy, and somebody else gives up.
  await server.chat('kofi', 'initiateCall', { ...toMaya, type: 'audio' });
  const lastCall = { ...toMaya, categories: ['call' as const], hideDeleted: true, limit: 1 };
  await expect
    .poll(async () => (await server.chat('kofi', 'messages', lastCall)).rows)
    .toMatchObject([{ status: 'busy' }]);
  const { sessionId } = await server.chat('amina', 'initiateCall', { ...toSnacks, type: 'audio' });
  await server.chat('amina', 'rejectCall', { sessionId, status: 'cancelled' });
  await expect(card(other)).toBeHidden();
  await expect(call(page)).toBeVisible();
  await press(page, 'End call');
  await expect(call(page)).toBeHidden();
  await expect(page.getByText('Call ended')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Theo' }).last()).toBeVisible();
});

test('a call that is declined or given up stops ringing everywhere', async ({
  page,
  newPhone,
  server,
}) => {
  const other = await openTwoPhones(page, newPhone);
  const phones = [page, other];
  const ringOn = (phone: Page, rings: boolean) =>
    Promise.all([expect(card(phone)).toBeVisible({ visible: rings }), expectRing(phone, rings)]);

  await server.chat('theo', 'initiateCall', { ...toMaya, type: 'audio' });
  for (const phone of phones) await ringOn(phone, true);
  await card(page).getByRole('button', { name: 'Decline' }).click();
  for (const phone of phones) await ringOn(phone, false);
  // The call is no news, but what he wrote before is.
  await openTab(page, 'Recent');
  await expect(chatRow(page, 'Theo')).toContainText(/Audio call.*2$/);

  // Of what happens while the line is down nobody is told.
  const { sessionId } = await server.chat('theo', 'initiateCall', { ...toMaya, type: 'video' });
  for (const phone of phones) await ringOn(phone, true);
  await server.cutChat();
  await server.chat('theo', 'rejectCall', { sessionId, status: 'cancelled' });
  for (const phone of phones) await ringOn(phone, false);

  // In a group each one answers for themselves, whichever page of the chat is open.
  await openTab(page, 'Groups');
  await press(page, 'New group');
  const party = await server.chat('theo', 'initiateCall', { ...toSnacks, type: 'video' });
  for (const phone of phones) await ringOn(phone, true);
  const haveHeard = phones.map((phone) => phone.waitForResponse('**/fanchat/activeCalls'));
  await server.chat('kofi', 'rejectCall', { sessionId: party.sessionId, status: 'rejected' });
  await Promise.all(haveHeard);
  for (const phone of phones) await ringOn(phone, true);
  await card(page).getByRole('button', { name: 'Accept' }).click();
  await expect(call(page)).toHaveText(/Snack committee.*Theo/);
  await ringOn(other, false);
});

test('whoever joins the meeting of a group is in it with the others', async ({
  page,
  newPhone,
  server,
}) => {
  const kofi = await newPhone();
  await Promise.all([openChats(page), openChats(kofi, 'kofi')]);
  const join = (phone: Page) =>
    bubble(phone, 'Theo have initiated a call').getByRole('button', { name: 'Join' }).click();
  for (const phone of [page, kofi]) {
    await openConversation(phone, 'Snack committee');
    await join(phone);
  }
  await expect(call(page)).toHaveText(/Snack committee.*KofiOnAir/);
  await expect(call(kofi)).toHaveText(/Snack committee.*Maya/);

  // A hang-up that got lost is repeated, but not when she is back in.
  await page.clock.install();
  await server.fail('/fanchat/endCall', 500, 1);
  const isLost = page.waitForResponse('**/fanchat/endCall');
  await press(page, 'End call');
  await isLost;
  await join(page);
  await expect(call(page)).toHaveText(/Snack committee.*KofiOnAir/);
  await page.clock.runFor(5000);
  expect((await server.chat('maya', 'activeCalls')).isIn).toMatchObject([
    { sessionId: 'group-snacks' },
  ]);

  await press(page, 'End call');
  await expect(call(kofi)).toContainText('Nobody else is here.');
  await expect(call(page)).toBeHidden();
  await expect(bubble(page, 'Theo have initiated a call')).toBeVisible();
});

test('those in a meeting see and hear each other, and nobody whom the group has put out', async ({
  page,
  newPhone,
  server,
}) => {
  const kofi = await newPhone();
  await Promise.all([openChats(page), openChats(kofi, 'kofi')]);
  for (const phone of [page, kofi]) {
    await openConversation(phone, 'Snack committee');
    await bubble(phone, 'Theo have initiated a call').getByRole('button', { name: 'Join' }).click();
  }
  await Promise.all([page, kofi].map(expectSeenAndHeard));

  const ownPicture = call(kofi).getByRole('img', { name: 'Your picture' });
  await press(kofi, 'Camera off');
  await press(kofi, 'Mute');
  await expect(ownPicture).toBeHidden();
  await expect(call(page).getByRole('img', { name: 'Muted' })).toBeVisible();
  await press(kofi, 'Camera on');
  await press(kofi, 'Unmute');
  await expectSeenAndHeard(page);

  const tracks = await ownPicture
    .locator('video')
    .evaluateHandle((video: HTMLVideoElement) => (video.srcObject as MediaStream).getTracks());
  await server.chat('maya', 'kickGroupMember', { guid: 'group-snacks', uid: 'kofi' });
  await expect(call(kofi)).toBeHidden();
  expect(await tracks.evaluate((all) => all.map(({ readyState }) => readyState))).toEqual([
    'ended',
    'ended',
  ]);
  await expect(call(page)).toContainText('Nobody else is here.');
  await expect(call(page).locator('audio')).toHaveCount(0);
});

test('what one turns off in a call stays off until one turns it on', async ({
  page,
  newPhone,
  server,
}) => {
  const kofi = await newPhone();
  await Promise.all([openChats(page), openChats(kofi, 'kofi')]);
  const join = async (phone: Page) => {
    await bubble(phone, 'Theo have initiated a call').getByRole('button', { name: 'Join' }).click();
    await expectIn(phone);
  };
  for (const phone of [page, kofi]) {
    await openConversation(phone, 'Snack committee');
    await join(phone);
  }
  await press(page, 'Mute');
  await press(page, 'Camera off');
  const expectOff = async () => {
    await expect(callButton(page, 'Unmute')).toBeVisible();
    await expect(callButton(page, 'Camera on')).toBeVisible();
    await expect(call(kofi).getByRole('img', { name: 'Muted' })).toBeVisible();
  };
  await expectOff();

  // Her second phone hangs up for both, and so this one goes in again.
  const isBack = page.waitForResponse('**/fanchat/joinMeeting');
  await server.chat('maya', 'endCall', { sessionId: toSnacks.receiverId });
  await isBack;
  await expectOff();

  // Another window of the browser, even a copy of this one, has nothing to do with the call.
  const copied = page.waitForEvent('popup');
  await page.evaluate(() => void open('/'));
  const copy = await copied;
  await copy.waitForResponse('**/fanchat/activeCalls');
  await press(copy, /^Chat/);
  await expect(copy.getByRole('tab', { name: 'Recent' })).toBeVisible();
  await expect(call(copy)).toBeHidden();
  await copy.close();
  await page.reload();
  await expectOff();

  // After another log-in nobody is led back into it, and the next call begins with both on.
  await openChats(page);
  await openConversation(page, 'Snack committee');
  await join(page);
  await expect(callButton(page, 'Camera off')).toBeVisible();
});

test('signals that get lost keep nobody from being heard, and who can’t be heard is named', async ({
  page,
  newPhone,
  server,
}) => {
  const kofi = await callKofi(page, newPhone, server);
  await server.fail('/fanchat/sendCallSignal', 500, 5);
  await press(kofi, 'Accept');
  await expect(call(kofi)).toContainText('Connecting...');
  await Promise.all([page, kofi].map(expectSeenAndHeard));
  for (const phone of [page, kofi]) await expect(call(phone)).toContainText('00:');
  await press(page, 'End call');
  await expect(call(page)).toBeHidden();

  // Theo's phone has no sound yet.
  await page.clock.install();
  await server.chat('theo', 'initiateCall', { ...toMaya, type: 'audio' });
  await press(page, 'Accept');
  await expectIn(page);
  await expect(call(page)).toContainText('Connecting...');
  await page.clock.runFor(15_000);
  await expect(call(page)).toContainText('No connection');
});

test('a meeting invites over every page of the chat, until a button is pressed', async ({
  page,
  server,
}) => {
  const invite = () =>
    server.chat('theo', 'sendMessage', { ...toSnacks, category: 'custom', type: 'meeting' });
  await openChats(page);
  for (const no of ['Decline', 'Ignore']) {
    await invite();
    await card(page).getByRole('button', { name: no }).click();
    await expect(card(page)).toBeHidden();
  }
  await invite();
  await card(page).getByRole('button', { name: 'Accept' }).click();
  await expect(call(page)).toContainText('Snack committee');
  await press(page, 'End call');
  await expect(page.getByRole('tab', { name: 'Recent' })).toBeVisible();

  // Between two people it leads to a call, which the service may refuse.
  const inviteHer = () =>
    server.chat('theo', 'sendMessage', { ...toMaya, category: 'custom', type: 'meeting' });
  await server.fail('/fanchat/initiateCall', 403, 1);
  await inviteHer();
  await card(page).getByRole('button', { name: 'Accept' }).click();
  await expect(page.getByText('The call could not be placed.')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Recent' })).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Recent' })).toBeVisible();

  // The other side may be quicker than the service's answer.
  const isBusy = page.getByText('Theo is on another call.');
  await page.route('**/fanchat/initiateCall', async (route) => {
    const response = await route.fetch();
    await expect(isBusy).toBeVisible();
    await route.fulfill({ response });
  });
  await inviteHer();
  await card(page).getByRole('button', { name: 'Accept' }).click();
  await expect(call(page)).toHaveText(/Theo.*Calling.../);
  const ringsForTheo = async () => (await server.chat('theo', 'activeCalls')).rings;
  await expect.poll(ringsForTheo).toHaveLength(1);
  const [{ sessionId }] = await ringsForTheo();
  await server.chat('theo', 'rejectCall', { sessionId, status: 'busy' });
  await expect(isBusy).toBeVisible();
  await expect(call(page)).toBeHidden();
  // One may write instead.
  await expect(page.getByText('Call busy')).toBeVisible();
});

/** Kofi invites her to a meeting, and so she calls him. */
async function callKofi(page: Page, newPhone: () => Promise<Page>, server: LocalServer) {
  const kofi = await newPhone();
  await Promise.all([openChats(page), openChats(kofi, 'kofi')]);
  await server.chat('kofi', 'sendMessage', { ...toMaya, category: 'custom', type: 'meeting' });
  await press(kofi, 'Ignore');
  await press(page, 'Accept');
  await expect(card(kofi)).toHaveText(/^Maya/);
  return kofi;
}

test('whatever gets lost on the way, nobody is left alone in a call', async ({
  page,
  newPhone,
  server,
}) => {
  const kofi = await callKofi(page, newPhone, server);
  const setOffline = async (isOffline: boolean) => {
    await page.context().setOffline(isOffline);
    if (isOffline) await server.cutChat();
  };

  // He answers while her line is down.
  await setOffline(true);
  await press(kofi, 'Accept');
  await expectIn(kofi);
  await expect(call(page)).toContainText('Calling...');
  await setOffline(false);
  await expect(call(page)).toContainText('00:0', { timeout: 15_000 });

  // Her app begins anew, and she hangs up without a network.
  await page.reload();
  await expect(call(page)).toHaveText(/KofiOnAir\s*00:/);
  await setOffline(true);
  await press(page, 'End call');
  await expect(call(page)).toBeHidden();
  await setOffline(false);
  await expect(call(kofi)).toBeHidden();
});

test('nobody is left alone in a call that is given up as it is answered', async ({
  page,
  newPhone,
  server,
}) => {
  const kofi = await callKofi(page, newPhone, server);
  const letGo = await holdBack(page, '/fanchat/rejectCall', 1);
  await press(page, 'End call');
  await press(kofi, 'Accept');
  await expectIn(kofi);
  letGo();
  await expect(call(kofi)).toBeHidden();
});
