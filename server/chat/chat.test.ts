import { tokenFor as chatToken } from './tokens';
import type { ChatCalls } from '../../src/config/chatEndpoints';
import { apiEndpoints, chatAddress } from '../../src/config/endpoints';
import { server } from '../routes';
import { makeTokens } from '../tokens';

async function post(address: string, payload: object, token: string) {
  const { pathname: url } = new URL(address);
  const headers = { authorization: `Bearer ${token}` };
  const reply = await server.inject({ method: 'POST', url, payload, headers });
  return { status: reply.statusCode, ...reply.json() };
}

/** What somebody gets who asks the chat service. */
const as = (uid: string) => (call: keyof ChatCalls, sent: object) =>
  post(chatAddress(call), sent, chatToken(uid));
const [maya, theo, kofi] = ['maya', 'theo', 'kofi'].map(as);

const onReset = () => server.inject({ method: 'POST', url: '/dev/reset' });
beforeEach(onReset);
afterAll(() => server.close());

const talk = { categories: ['message'], hideDeleted: true, limit: 30 };
const toTheo = { receiverId: 'theo', receiverType: 'user' };
const text = { category: 'message', type: 'text', text: 'Hello!' };

test('messages come page by page from the newest back, each once', async () => {
  const ids: number[] = [];
  for (let after: number | undefined, isOver = false; !isOver;) {
    const { rows, next } = (await maya('messages', { ...toTheo, ...talk, after })).data;
    ids.unshift(...rows.map(({ id }: { id: number }) => id));
    after = next;
    isOver = rows.length === 0;
  }
  expect(ids.length).toBeGreaterThan(70);
  expect(ids).toEqual([...new Set(ids)].sort((one, other) => one - other));
});

test('conversations are given only to those who take part in them', async () => {
  expect((await post(chatAddress('conversations'), { limit: 30 }, 'maya forged')).status).toBe(0);
  expect((await kofi('messages', { ...toTheo, ...talk })).data.rows).toEqual([]);
  const group = { receiverId: 'group-snacks', receiverType: 'group' };
  expect((await kofi('messages', { ...group, ...talk })).data.rows).not.toEqual([]);
  expect((await as('rafa')('messages', { ...group, ...talk })).data.rows).toEqual([]);
  expect(await as('rafa')('sendMessage', { ...group, ...text })).toMatchObject({ status: 0 });
});

test('a deleted conversation is gone for one side, and begins anew with the next message', async () => {
  await maya('deleteConversation', toTheo);
  expect((await maya('messages', { ...toTheo, ...talk })).data.rows).toEqual([]);
  await maya('sendMessage', { ...toTheo, ...text });
  expect((await maya('messages', { ...toTheo, ...talk })).data.rows).toHaveLength(1);
  const toMaya = { receiverId: 'maya', receiverType: 'user' };
  expect((await theo('messages', { ...toMaya, ...talk })).data.rows).toHaveLength(30);
});

test('a fan zone has one chat group, with all who follow it, later, too', async () => {
  const zone = { _id: 'zone-kingsbridge-late' };
  const ask = (name: string, address: string) =>
    post(address, { ...zone, zone_id: zone._id }, makeTokens(`user-${name}`).accessToken);
  const made = await ask('maya', apiEndpoints.createFanzoneGroupChat);
  const again = await ask('theo', apiEndpoints.createFanzoneGroupChat);
  const { guid } = made.data;
  expect(again.data.guid).toBe(guid);
  expect(made.data).toMatchObject({ owner: 'maya', scope: 'admin' });
  expect((await theo('getGroup', { guid })).data.hasJoined).toBe(true);
  const { data } = await as('elena')('getGroup', { guid });
  expect(data.hasJoined).toBe(false);
});
