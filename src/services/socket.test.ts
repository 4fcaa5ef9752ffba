/** @jest-environment node */
import type { AddressInfo } from 'node:net';

import { server } from '../../server/http';
import { disconnectApps, sendEvent } from '../../server/socket';
import { configureStore } from '../store';
import type { AuthTokens, NotificationItem, Postcard, SignedInUser } from '../types/records';
import { markFirstScreenReady } from './firstScreen';
import { removeAllKeys, saveUserDetails } from './session';
import { actionsOf, initSocketIO, joinSocket, renewSocket } from './socket';

/** The client never ends by itself, so the test has to know its connections. */
const mockClients: { close: () => void }[] = [];
jest.mock('socket.io-client', () => (...where: unknown[]) => {
  const client = jest.requireActual('socket.io-client')(...where);
  mockClients.push(client);
  return client;
});
// Phones and browsers have one of their own.
global.WebSocket = jest.requireActual('ws');

const store = configureStore();
const connections: string[] = [];

const until = async (isSo: () => boolean) => {
  while (!isSo()) await new Promise((resolve) => setTimeout(resolve, 5));
};

let mark = 0;
/** Whatever was sent before has arrived when this has. */
async function everythingArrived() {
  mark += 1;
  const message = `mark ${mark}`;
  while (store.getState().postCard.newPostMsg !== message) {
    sendEvent('commonSocketRoom', 'snackBarNotification', { message });
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
}

const logIn = (id: string) => saveUserDetails({} as AuthTokens, { id } as SignedInUser);
const badge = () => store.getState().notifications.badgeCount;
const count = (room: string, data: number) => sendEvent(room, 'unseenNotificationsCount', { data });

beforeAll(async () => {
  await server.listen({ port: 0 });
  const { port } = server.server.address() as AddressInfo;
  server.server.on('upgrade', ({ url }) => connections.push(url ?? ''));

  initSocketIO(store.dispatch, `http://localhost:${port}`);
  markFirstScreenReady();
  await everythingArrived();
});
afterAll(async () => {
  mockClients.forEach((client) => client.close());
  await server.close();
});

test('the server is spoken to in version 3 of its protocol, over WebSocket alone', () => {
  expect(connections).toEqual([expect.stringContaining('EIO=3&transport=websocket')]);
});

test('live events change what the screens show', async () => {
  const post = { _id: 'p', like_count: 1, comment_count: 1, share_count: 1 } as Postcard;
  store.dispatch({ type: 'FEED_SUCCESS', data: [post], page: 1 });
  const notification = (_id: string, activity: string) =>
    ({ _id, activity, context_id: 'p' }) as NotificationItem;

  sendEvent('', 'updateNotificationAction', { data: notification('1', 'comment') });
  sendEvent('', 'updateNotificationAction', { data: notification('2', 'request') });
  for (const activity of ['like', 'share', 'follow']) {
    sendEvent('commonSocketRoom', 'commonNotifications', { activity, context_id: 'p' });
  }
  count('', 4);
  await everythingArrived();

  const { homeplate, notifications } = store.getState();
  expect(homeplate.listFeeds).toEqual([
    { _id: 'p', like_count: 2, comment_count: 2, share_count: 2 },
  ]);
  expect(notifications).toMatchObject({
    badgeCount: 4,
    notificationData: [{ _id: '2' }, { _id: '1' }],
  });
});

test('events reach the person who is signed in, and stop at the log-out', async () => {
  await logIn('maya');
  await joinSocket();
  await everythingArrived();
  count('maya', 5);
  await everythingArrived();
  expect(badge()).toBe(5);

  await removeAllKeys();
  renewSocket();
  await until(() => connections.length === 2);
  await everythingArrived();
  count('maya', 6);
  await everythingArrived();
  expect(badge()).toBe(5);
});

test('a server that hangs up is called again', async () => {
  const before = connections.length;
  disconnectApps();
  await until(() => connections.length > before);
  await everythingArrived();
});

test.each([
  ['nothing', null],
  ['an empty record', {}],
  ['empty data', { data: {}, activity: 'zone request' }],
  ['fields of another kind', { data: 'many', activity: 'constructor', details: 7 }],
  ['a like of nothing', { activity: 'like', details: null }],
])('an event with %s changes nothing', (_title, payload) => {
  const actions = Object.values(actionsOf).flatMap((toActions) => toActions(payload as never));
  expect(actions).toEqual([]);
});
