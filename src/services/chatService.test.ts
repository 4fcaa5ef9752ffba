/** @jest-environment node */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { InjectOptions } from 'fastify';
import type { AddressInfo } from 'node:net';

import { server } from '../../server/routes';
import { readSecret, writeSecret } from '../platform/secrets';
import * as service from './chatService';
import { explain, SESSION_ENDED } from './failures';
import { markFirstScreenReady } from './firstScreen';
import { removeAllKeys } from './session';

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only if their
 * names begin with "mock". The address is read when a socket is made, so the value set in
 * beforeAll comes in time.
 */
let mockServer = '';
const mockClients: { close: () => void }[] = [];
jest.mock('socket.io-client', () => (_address: string, options: object) => {
  const client = jest.requireActual('socket.io-client')(mockServer, options);
  mockClients.push(client);
  return client;
});
// Phones and browsers have one of their own.
global.WebSocket = jest.requireActual('ws');

const { chat } = service;
/** As after a log-in to the app. */
const enter = async (name: string) => {
  // The name has to be stored first, because the log-in reads it from there. While a session with
  // a token stands, startFanChat keeps it and logs nobody else in.
  await AsyncStorage.setItem('USER_NAME', name);
  return service.startFanChat();
};
const toMaya = { receiverId: 'maya', receiverType: 'user' };
const ask = (url: string, payload: object = {}) => server.inject({ method: 'POST', url, payload });

beforeAll(async () => {
  // Port 0 lets the system pick a free one, known only after listening. The sockets need this real
  // port; the requests below are injected without one.
  await server.listen({ port: 0, host: '127.0.0.1' });
  mockServer = `http://127.0.0.1:${(server.server.address() as AddressInfo).port}`;
  // Only the path of the address is used, and the abort signal isn't passed on, so the request
  // timeout can't cut off a call here.
  global.fetch = async (address, { headers, body } = {}) => {
    const { pathname: url } = new URL(String(address));
    const request = { method: 'POST', url, headers, payload: body } as InjectOptions;
    const { statusCode, body: text } = await server.inject(request);
    return {
      ok: statusCode < 300,
      status: statusCode,
      json: async () => JSON.parse(text),
    } as Response;
  };
  // The service waits for the first screen before it loads the socket library. Without this line
  // no event would arrive, and hearTheo would loop until the test times out.
  markFirstScreenReady();
  await service.initFanChat();
});
// This resets the server alone: the session held by the chat service lasts from one test to the
// next.
beforeEach(() => ask('/dev/reset'));
afterAll(() => {
  mockClients.forEach((client) => client.close());
  return server.close();
});

/** What Theo writes is heard once the connection stands. */
async function hearTheo(text: string) {
  const heard: unknown[] = [];
  const end = service.listen('test_', () => ({
    onTextMessageReceived: (message) => heard.push(message.text),
  }));
  const sent = { ...toMaya, category: 'message', type: 'text', text };
  // A message sent before the server knows the listener reaches nobody, so it is sent again every
  // 20 ms. Several copies may be written, which is why only the first one heard is returned.
  while (!heard.length) {
    await ask('/dev/chat', { as: 'theo', call: 'sendMessage', sent });
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  end();
  return heard[0];
}

test('a person hears what others write, and knows how much is unread', async () => {
  await enter('maya');
  expect(await service.getLoggedinUser()).toMatchObject({ uid: 'maya', name: 'Maya' });
  // The counts are checked before hearTheo, whose messages from Theo would add to them.
  expect(await chat.unreadCounts()).toEqual({
    users: { theo: 2 },
    groups: { 'group-everybody': 1 },
  });
  expect(await hearTheo('Overtime!')).toBe('Overtime!');
});

test('who is refused something is told why', async () => {
  await enter('maya');
  const failure = await chat.deleteGroup({ guid: 'gone' }).catch((reason) => reason);
  expect(explain(failure)?.message).toBe('There is no such group.');
});

test('a blocked person counts for nothing until unblocked', async () => {
  await enter('maya');
  await chat.blockUsers({ uids: ['theo'] });
  expect((await chat.unreadCounts()).users).toEqual({});
  await chat.unblockUsers({ uids: ['theo'] });
  expect((await chat.unreadCounts()).users).toEqual({ theo: 2 });
});

test('who comes after somebody else hears of the connection, too', async () => {
  await enter('maya');
  // Hearing a message proves that the socket is open. Kofi's log-in then has to be announced over
  // that same connection, with no new 'connect' event to trigger it.
  await hearTheo('Good game.');
  await service.logout();
  // The listener stands before the log-in, since onConnected is told as soon as the server
  // acknowledges it and isn't repeated for latecomers.
  const connected = new Promise<void>((onConnected) =>
    service.listen('test_', () => ({ onConnected })),
  );
  await enter('kofi');
  await connected;
  // From then on nothing is missed.
  const heard = new Promise((onTextMessageReceived) =>
    service.listen('test_', () => ({ onTextMessageReceived })),
  );
  const sent = { receiverId: 'kofi', receiverType: 'user', category: 'message', type: 'text' };
  await ask('/dev/chat', { as: 'theo', call: 'sendMessage', sent });
  await heard;
});

test('who logs out while the log-in is on its way is logged out', async () => {
  await service.logout();
  const login = service.startFanChat();
  await removeAllKeys();
  // If the log-in request is still out, this raises the count of changes and login() throws
  // SESSION_ENDED, which plans no further try. If it has finished already, its session is dropped
  // here.
  await service.logout();
  await login;
  expect(await service.getLoggedinUser()).toBeUndefined();
});

test('what somebody has asked is not answered to whoever comes next', async () => {
  await enter('maya');
  // Not awaited, so the request leaves in Maya's name and its answer finds the session gone.
  const answer = chat.unreadCounts();
  const goodbye = service.logout();
  // The rejection is awaited before the log-out, so that it has a handler by the time it occurs.
  await expect(answer).rejects.toBe(SESSION_ENDED);
  await goodbye;
});

test('the next start knows who was logged in; a log-out is forgotten even when the service fails', async () => {
  await enter('maya');
  expect(await readSecret('CHAT_SESSION')).toContain('"uid":"maya"');

  await ask('/dev/mock-response', { path: '/fanchat/logout', status: 500 });
  // The session is cleared before the service answers, and the stored secret is removed alongside
  // the request, so a status of 500 still leaves nothing behind.
  await expect(service.logout()).rejects.toThrow();
  expect(await service.getLoggedinUser()).toBeUndefined();
  expect(await readSecret('CHAT_SESSION')).toBeNull();
  // Without a session there is nobody to log in again, so the refusal goes straight to the caller.
  await expect(chat.unreadCounts()).rejects.toThrow('Log in to chat first.');
});

test('a token that is no longer accepted is replaced, once for all who ask', async () => {
  const session = { user: { uid: 'maya', name: 'Maya' }, token: 'an old one' };
  await enter('maya');
  await writeSecret('CHAT_SESSION', JSON.stringify(session));
  await service.initFanChat();
  // Both calls are refused and both ask for a log-in. They share the one under way, or find the
  // new token if it is done, and are then sent again.
  const counts = await Promise.all([chat.unreadCounts(), chat.unreadCounts()]);
  expect(counts.map(({ users }) => users)).toEqual([{ theo: 2 }, { theo: 2 }]);
});

test('the next start forgets a chat that somebody else has left behind', async () => {
  await enter('maya');
  // The stored session is still Maya's. On the next start its uid doesn't match this name, so it
  // is logged out instead of taken over.
  await AsyncStorage.setItem('USER_NAME', 'kofi');
  await service.initFanChat();
  expect(await service.getLoggedinUser()).toBeUndefined();
  expect(await readSecret('CHAT_SESSION')).toBeNull();
  expect(await service.startFanChat()).toMatchObject({ uid: 'kofi' });
});
