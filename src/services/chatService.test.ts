/** @jest-environment node */
import type { InjectOptions } from 'fastify';
import type { AddressInfo } from 'node:net';

import { server } from '../../server/routes';
import { readSecret } from '../platform/secrets';
import * as chat from './chatService';
import { announceFirstScreen } from './firstScreen';

let mockServer = '';
const mockClients: { close: () => void }[] = [];
jest.mock('socket.io-client', () => (_address: string, options: object) => {
  const client = jest.requireActual('socket.io-client')(mockServer, options);
  mockClients.push(client);
  return client;
});
// Phones and browsers have one of their own.
global.WebSocket = jest.requireActual('ws');

const ask = (url: string, payload: object = {}) => server.inject({ method: 'POST', url, payload });

beforeAll(async () => {
  await server.listen({ port: 0, host: '127.0.0.1' });
  mockServer = `http://127.0.0.1:${(server.server.address() as AddressInfo).port}`;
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
  announceFirstScreen();
  await chat.initFanChat();
});
beforeEach(() => ask('/dev/reset'));
afterAll(() => {
  mockClients.forEach((client) => client.close());
  return server.close();
});

/** What Theo writes is heard once the connection stands. */
async function hearTheo(text: string) {
  const heard: unknown[] = [];
  chat.addMessageListener('test', {
    onTextMessageReceived: (message) => heard.push(message.text),
  });
  while (!heard.length) {
    await ask('/dev/chat', { from: 'theo', to: 'maya', text });
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  chat.removeMessageListener('test');
  return heard[0];
}

test('a person hears what others write, and knows how much is unread', async () => {
  await chat.startFanChat('maya');
  expect(await chat.getLoggedinUser()).toMatchObject({ uid: 'maya', name: 'Maya' });
  expect(await chat.getUnreadMessageCountForAllUsers()).toEqual({ theo: 2 });
  expect(await chat.getUnreadMessageCountForAllGroups()).toEqual({ 'group-everybody': 1 });
  expect(await hearTheo('Overtime!')).toBe('Overtime!');
});

test('a blocked person counts for nothing until unblocked', async () => {
  await chat.startFanChat('maya');
  await chat.blockUsers(['theo']);
  expect(await chat.getUnreadMessageCountForAllUsers()).toEqual({});
  await chat.unblockUsers(['theo']);
  expect(await chat.getUnreadMessageCountForAllUsers()).toEqual({ theo: 2 });
});

test('who comes after somebody else hears of the connection, too', async () => {
  await chat.startFanChat('maya');
  await hearTheo('Good game.');
  await chat.logout();
  const connected = new Promise<void>((onConnected) =>
    chat.addConnectionListener('test', { onConnected }),
  );
  await chat.startFanChat('kofi');
  await connected;
});

test('who logs out while the log-in is on its way is logged out', async () => {
  const login = chat.startFanChat('maya');
  await chat.logout();
  await login;
  expect(await chat.getLoggedinUser()).toBeUndefined();
});

test('the next start knows who was logged in; a log-out is forgotten even when the service fails', async () => {
  await chat.startFanChat('maya');
  expect(await readSecret('CHAT_SESSION')).toContain('"uid":"maya"');

  await ask('/dev/stand-in', { path: '/fanchat/logout', status: 500 });
  await expect(chat.logout()).rejects.toThrow();
  expect(await chat.getLoggedinUser()).toBeUndefined();
  expect(await readSecret('CHAT_SESSION')).toBeNull();
  await expect(chat.getUnreadMessageCountForAllUsers()).rejects.toThrow('Log in to chat first.');
});
