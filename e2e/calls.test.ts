import type { Browser } from '@playwright/test';

import { expect, test, type Page } from './app';
import { bubble, chatRow, openChats, openConversation } from './chatSteps';
import { openTab, press } from './steps';

const toMaya = { receiverId: 'maya', receiverType: 'user' } as const;
const toSnacks = { receiverId: 'group-snacks', receiverType: 'group' } as const;
const card = (page: Page) => page.getByRole('dialog', { name: 'Incoming call' });
const call = (page: Page) => page.getByRole('dialog', { name: 'Call', exact: true });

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

/** What the service answers to Theo. */
async function askAsTheo(page: Page, call: string, sent = {}) {
  const reply = await page.request.post('/dev/chat', { data: { as: 'theo', call, sent } });
  return reply.json();
}

/** Two phones of Maya's in the chat, on different pages of it. */
async function openTwoPhones(page: Page, browser: Browser, baseURL?: string) {
  const other = await browser.newPage({ baseURL });
  for (const phone of [page, other]) {
    await watchRing(phone);
    await openChats(phone);
  }
  await openTab(page, 'Groups');
  await openConversation(other, 'Amina');
  return other;
}

test('a call rings on every phone until one takes it, and runs until it is ended', async ({
  page,
  browser,
  baseURL,
  server,
}) => {
  const other = await openTwoPhones(page, browser, baseURL);
  await server.chat('theo', 'initiateCall', { ...toMaya, type: 'video' });
  for (const phone of [page, other]) {
    await expect(card(phone)).toHaveText(/^Theo\s*Incoming video call/);
    await expectRing(phone, true);
  }
  // Whoever types when the card comes presses none of its buttons.
  await expect(card(page).locator(':focus')).toBeVisible();
  await page.keyboard.press('Enter');
  // What fails can be tried again, as long as it rings.
  await server.fail('/fanchat/acceptCall', 500, 2);
  await card(page).getByRole('button', { name: 'Accept' }).click();
  await expect(page.getByText('Unknown error')).toBeVisible();
  await card(page).getByRole('button', { name: 'Accept' }).click();
  await expect(call(page)).toHaveText(/Theo\s*00:0/);
  await expect(card(other)).toBeHidden();
  for (const phone of [page, other]) await expectRing(phone, false);

  // Somebody else hears that she is busy, and somebody else gives up.
  await server.chat('kofi', 'initiateCall', { ...toMaya, type: 'audio' });
  await server.chat('amina', 'initiateCall', { ...toSnacks, type: 'audio' });
  await expect(card(other)).toBeHidden();
  await expect(call(page)).toBeVisible();
  await press(page, 'End call');
  await expect(call(page)).toBeHidden();
  await expect(page.getByText('Call ended')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Theo' }).last()).toBeVisible();
});

test('a call that is declined or given up stops ringing everywhere', async ({
  page,
  browser,
  baseURL,
  server,
}) => {
  const other = await openTwoPhones(page, browser, baseURL);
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
  const { sessionId } = await askAsTheo(page, 'initiateCall', { ...toMaya, type: 'video' });
  for (const phone of phones) await ringOn(phone, true);
  await server.cutChat();
  await server.chat('theo', 'rejectCall', { sessionId, status: 'cancelled' });
  for (const phone of phones) await ringOn(phone, false);

  // In a group each one answers for themselves.
  await server.chat('theo', 'initiateCall', { ...toSnacks, type: 'video' });
  for (const phone of phones) await ringOn(phone, true);
});

test('whoever joins the meeting of a group is in it with the others', async ({
  page,
  browser,
  baseURL,
}) => {
  const kofi = await browser.newPage({ baseURL });
  await openChats(page);
  await openChats(kofi, 'kofi');
  for (const phone of [page, kofi]) {
    await openConversation(phone, 'Snack committee');
    await bubble(phone, 'Theo have initiated a call').getByRole('button', { name: 'Join' }).click();
  }
  await expect(call(page)).toHaveText(/Snack committee.*KofiOnAir/);
  await expect(call(kofi)).toHaveText(/Snack committee.*Maya/);
  await press(page, 'End call');
  await expect(call(kofi)).toContainText('Nobody else is here yet.');
  await expect(call(page)).toBeHidden();
  await expect(bubble(page, 'Theo have initiated a call')).toBeVisible();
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

  // Between two people it leads to a call.
  await server.chat('theo', 'sendMessage', { ...toMaya, category: 'custom', type: 'meeting' });
  await card(page).getByRole('button', { name: 'Accept' }).click();
  await expect(call(page)).toHaveText(/Theo.*Calling.../);
  const [{ sessionId }] = (await askAsTheo(page, 'activeCalls')).rings;
  await server.chat('theo', 'rejectCall', { sessionId, status: 'busy' });
  await expect(page.getByText('Theo is on another call.')).toBeVisible();
  await expect(call(page)).toBeHidden();
});
