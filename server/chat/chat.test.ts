/*
 * Tests the chat through the server's own routes, without a network: pages, rights, replies,
 * calls, meetings and fan zone chats. Each test starts from the same reset world and acts as
 * several people, whose calls to the chat service carry a chat token. Requests to the app's own
 * backend carry an access token from makeTokens instead. The tables run one scenario for many
 * cases, and since a refused request comes back as an answer and does not throw, deeds that must
 * fail can stand among those that succeed.
 */
import type { ChatCalls } from '../../src/config/chatEndpoints';
import { apiEndpoints, chatAddress } from '../../src/config/endpoints';
import { server } from '../routes';
import { makeTokens } from '../tokens';
import { tokenFor as chatToken } from './tokens';

async function post(address: string, payload: object, token: string) {
  // inject takes a path, so the host of the configured address is cut off.
  const { pathname: url } = new URL(address);
  const headers = { authorization: `Bearer ${token}` };
  const reply = await server.inject({ method: 'POST', url, payload, headers });
  // The reply's own fields are spread last. Where its body has a status, that one replaces the
  // HTTP code, and so the tests below look for 1 and 0.
  return { status: reply.statusCode, ...reply.json() };
}

/** What somebody gets who asks the chat service. */
const as = (uid: string) => (call: keyof ChatCalls, sent: object) =>
  post(chatAddress(call), sent, chatToken(uid));
/**
 * Each name is a function that calls the service as that person. Others, such as elena, are made
 * with as where they are needed.
 */
const [maya, theo, kofi, amina, rafa] = ['maya', 'theo', 'kofi', 'amina', 'rafa'].map(as);

beforeEach(async () => {
  // Messages and memberships live on in the server between requests, so without this each test
  // would depend on those before it.
  await server.inject({ method: 'POST', url: '/dev/reset' });
});
afterAll(() => server.close());

/**
 * Goes along with most requests for messages. It leaves out deleted ones and those of other
 * categories, such as the lines about who joined.
 */
const talk = { categories: ['message'], hideDeleted: true, limit: 30 };
const toTheo = { receiverId: 'theo', receiverType: 'user' };
const toSnacks = { receiverId: 'group-snacks', receiverType: 'group' };
const text = { category: 'message', type: 'text', text: 'Hello!' };

test('messages come page by page from the newest back, each once', async () => {
  const ids: number[] = [];
  // The first round sends no cursor. An empty page ends the loop, since next is then the old
  // cursor and never becomes undefined.
  for (let after: number | undefined, isOver = false; !isOver;) {
    const { rows, next } = (await maya('messages', { ...toTheo, ...talk, after })).data;
    // Pages come from the newest back, but each is in ascending order, so putting it in front
    // keeps the whole in order.
    ids.unshift(...rows.map(({ id }: { id: number }) => id));
    after = next;
    isOver = rows.length === 0;
  }
  expect(ids.length).toBeGreaterThan(70);
  // The Set would drop an id that came twice and the sort would move one out of place. Either
  // would make the two lists differ.
  expect(ids).toEqual([...new Set(ids)].sort((one, other) => one - other));
});

test('conversations are given only to those who take part in them', async () => {
  expect((await post(chatAddress('conversations'), { limit: 30 }, 'maya forged')).status).toBe(0);
  // Kofi asks for his own conversation with theo. The id is made from the viewer and the partner,
  // so he cannot name the one between maya and theo, and gets an empty list.
  expect((await kofi('messages', { ...toTheo, ...talk })).data.rows).toEqual([]);
  expect((await kofi('messages', { ...toSnacks, ...talk })).data.rows).not.toEqual([]);
  expect((await rafa('messages', { ...toSnacks, ...talk })).data.rows).toEqual([]);
  expect(await rafa('sendMessage', { ...toSnacks, ...text })).toMatchObject({ status: 0 });
});

/**
 * Has both guid and receiverId, so that the same object fits the calls about groups and those
 * about messages.
 */
const snacks = { guid: 'group-snacks', ...toSnacks };
const newAdmin = { uids: ['rafa'], scope: 'admin' };
/**
 * Message 1 belongs to another conversation than the group's, so as a parent it must be refused
 * there.
 */
const reply = { ...text, parentMessageId: 1 };
test.each<[string, string, keyof ChatCalls, object]>([
  ['a member makes nobody an admin', 'kofi', 'addMembersToGroup', newAdmin],
  ['… removes nobody', 'kofi', 'kickGroupMember', { uid: 'amina' }],
  ['… and replies to nothing said elsewhere', 'kofi', 'sendMessage', reply],
  ['a moderator makes nobody an admin', 'elena', 'addMembersToGroup', newAdmin],
  ['… removes no admin', 'elena', 'kickGroupMember', { uid: 'maya' }],
  ['… and does not delete the group', 'elena', 'deleteGroup', {}],
  ['an outsider does not type in a group', 'rafa', 'startTyping', {}],
  ['… sends it no hearts', 'rafa', 'sendTransientMessage', { data: {} }],
  ['… and does not call it', 'rafa', 'initiateCall', { type: 'audio' }],
])('%s', async (_title, who, call, sent) => {
  // Every row gets elena as a moderator, though just three of them need her.
  await maya('addMembersToGroup', { ...snacks, uids: ['elena'], scope: 'moderator' });
  // The row's own fields come last and add to those of the group, as with uid for kickGroupMember.
  const { message } = await as(who)(call, { ...snacks, ...sent });
  // The refusal must be one about rights or place. A bare failure for another reason, such as a
  // malformed request, would not match.
  expect(message).toMatch(/not yours|not in this group|only leaves|no such message/);
});

test('a message sent twice is there once, with the time of the service', async () => {
  // The sentAt of 1 must not survive: the stored time has to be the service's, which the last line
  // checks by asking for more than 1.
  const sent = { ...toTheo, ...text, _id: '_hello', sentAt: 1 };
  const first = await maya('sendMessage', sent);
  expect((await maya('sendMessage', sent)).data.id).toBe(first.data.id);
  expect(first.data.sentAt).toBeGreaterThan(1);
});

test('a message counts the replies that stand', async () => {
  const { data: parent } = await maya('sendMessage', { ...toTheo, ...text });
  const answer = () => maya('sendMessage', { ...toTheo, ...text, parentMessageId: parent.id });
  await answer();
  // Sends a second reply and deletes it, so one of two still stands.
  await maya('deleteMessage', { id: (await answer()).data.id });
  // With a limit of 1 the newest message outside any thread comes back. That is the parent,
  // because replies don't show in this list, and its count must be 1.
  const { rows } = (await maya('messages', { ...toTheo, ...talk, limit: 1 })).data;
  expect(rows).toMatchObject([{ id: parent.id, replyCount: 1 }]);
});

test('a deleted conversation is gone for one side, and begins anew with the next message', async () => {
  await maya('deleteConversation', toTheo);
  expect((await maya('messages', { ...toTheo, ...talk })).data.rows).toEqual([]);
  await maya('sendMessage', { ...toTheo, ...text });
  expect((await maya('messages', { ...toTheo, ...talk })).data.rows).toHaveLength(1);
  const toMaya = { receiverId: 'maya', receiverType: 'user' };
  // Theo still gets a full page of 30, because the mark is kept for each viewer and maya's does
  // not touch his side.
  expect((await theo('messages', { ...toMaya, ...talk })).data.rows).toHaveLength(30);
});

test('a fan zone has one chat group, with all who follow it, later, too', async () => {
  const zone = { _id: 'zone-kingsbridge-late' };
  // Signs with an access token, as this goes to the app's backend. The group itself is then asked
  // for through the chat service.
  const ask = (name: string, address: string) =>
    post(address, { ...zone, zone_id: zone._id }, makeTokens(`user-${name}`).accessToken);
  const made = await ask('maya', apiEndpoints.createFanzoneGroupChat);
  const again = await ask('theo', apiEndpoints.createFanzoneGroupChat);
  const { guid } = made.data;
  expect(again.data.guid).toBe(guid);
  expect(made.data).toMatchObject({ owner: 'maya', scope: 'admin' });
  // Theo is in without having joined by himself: the group was made with the followers of the
  // zone, and elena, who is not in it, shows the difference.
  expect((await theo('getGroup', { guid })).data.hasJoined).toBe(true);
  const { data } = await as('elena')('getGroup', { guid });
  expect(data.hasJoined).toBe(false);

  // Whoever has left may come back. A deleted group makes room for another.
  await theo('leaveGroup', { guid });
  expect((await theo('getGroup', { guid })).data.hasJoined).toBe(false);
  // Asking again brings theo back because he went by himself. Somebody who was kicked would get
  // the group with hasJoined still false.
  expect((await ask('theo', apiEndpoints.createFanzoneGroupChat)).data.hasJoined).toBe(true);
  await maya('deleteGroup', { guid });
  // The zone makes a new group once its old one is gone, so the guid has to differ.
  expect((await ask('theo', apiEndpoints.createFanzoneGroupChat)).data.guid).not.toBe(guid);
});

const no = { status: 'rejected' };

// Maya calls; who does what with the call then, and what has become of it.
test.each<[string, object, [typeof maya, keyof ChatCalls, object?][], string]>([
  ['a call that is taken goes on', toTheo, [[theo, 'acceptCall']], 'ongoing'],
  [
    '… until one of the two ends it',
    toTheo,
    [
      [theo, 'acceptCall'],
      [theo, 'endCall'],
    ],
    'ended',
  ],
  [
    '… or blocks the other',
    toTheo,
    [
      [theo, 'acceptCall'],
      [theo, 'blockUsers', { uids: ['maya'] }],
    ],
    'ended',
  ],
  ['one no is enough for two', toTheo, [[theo, 'rejectCall', no]], 'rejected'],
  ['… but not in a group', toSnacks, [[theo, 'rejectCall', no]], 'initiated'],
  [
    '… where all must say it',
    toSnacks,
    [
      [theo, 'rejectCall', no],
      [kofi, 'rejectCall', no],
      [amina, 'rejectCall', no],
    ],
    'rejected',
  ],
  [
    '… but not after some have talked',
    toSnacks,
    [
      [theo, 'acceptCall'],
      [theo, 'endCall'],
      [kofi, 'rejectCall', no],
      [amina, 'rejectCall', no],
    ],
    'ended',
  ],
  [
    'others go on when one leaves a group’s call',
    toSnacks,
    [
      [theo, 'acceptCall'],
      [kofi, 'acceptCall'],
      [maya, 'endCall'],
    ],
    'ongoing',
  ],
  [
    'what was given up is not taken any more',
    toTheo,
    [
      [maya, 'rejectCall', { status: 'cancelled' }],
      [theo, 'acceptCall'],
    ],
    'cancelled',
  ],
  [
    '… nor what has ended',
    toTheo,
    [
      [maya, 'endCall'],
      [theo, 'acceptCall'],
    ],
    'ended',
  ],
  [
    'a stranger changes nothing',
    toTheo,
    [
      [rafa, 'acceptCall'],
      [rafa, 'endCall'],
    ],
    'initiated',
  ],
])('%s', async (_title, to, deeds, status) => {
  // Maya starts each call, to one person or to a group, and its sessionId goes into all the deeds
  // that follow.
  const { sessionId } = (await maya('initiateCall', { ...to, type: 'audio' })).data;
  // One after the other, since the result depends on the order: a call accepted and then ended is
  // 'ended', while one cancelled first stays 'cancelled'. A refused deed doesn't stop the loop.
  for (const [who, deed, sent] of deeds) await who(deed, { sessionId, ...sent });
  // A call stands in the conversation as a message of the category 'call', so its state is read
  // from there. The expected list has one element, so a second such message would fail the test,
  // too.
  const query = { ...talk, categories: ['call'], ...to };
  expect((await maya('messages', query)).data.rows).toMatchObject([{ status }]);
});

/**
 * A group's meeting has the guid of the group as its session.
 */
const meeting = { sessionId: 'group-snacks' };

test('only members join the meeting of a group, whatever an outsider writes', async () => {
  expect(await kofi('joinMeeting', meeting)).toMatchObject({ status: 1 });
  expect((await kofi('activeCalls', {})).data.isIn).toMatchObject([meeting]);
  // Rafa writes a message to theo that names the group's session as a meeting. Being its sender
  // must not let him into it.
  const data = { customData: { sessionID: meeting.sessionId } };
  await rafa('sendMessage', { ...toTheo, category: 'custom', type: 'meeting', data });
  expect(await rafa('joinMeeting', meeting)).toMatchObject({ status: 0 });
});

test.each<[string, typeof maya, keyof ChatCalls, object]>([
  ['whoever is put out of a group', maya, 'kickGroupMember', { uid: 'kofi' }],
  ['whoever leaves a group', kofi, 'leaveGroup', {}],
  ['whose group is deleted', maya, 'deleteGroup', {}],
])('%s is out of its meeting at once, and of its calls', async (_title, who, deed, sent) => {
  // The group gets a call and a meeting at once, so kofi is rung by one and sits in the other when
  // he loses the group.
  const call = (await maya('initiateCall', { ...toSnacks, type: 'audio' })).data;
  for (const member of [theo, kofi]) await member('joinMeeting', meeting);
  await who(deed, { ...snacks, ...sent });
  // Both lists must be empty right after the deed, with no other request in between that could
  // have tidied up.
  expect((await kofi('activeCalls', {})).data).toEqual({ rings: [], isIn: [] });
  // Being gone from the lists is not enough: signals and joining must be refused as well, for the
  // meeting and for the call.
  for (const { sessionId } of [meeting, call]) {
    const signal = { sessionId, from: 'his phone' };
    expect(await kofi('sendCallSignal', signal)).toMatchObject({ status: 0 });
    expect(await kofi('joinMeeting', signal)).toMatchObject({ status: 0 });
  }
});

test('a fan zone’s chat has whoever is in the zone, and counts for them what is new', async () => {
  const zone_id = 'zone-kingsbridge-late';
  // The id is sent under both names, because the route that makes the chat reads _id and others
  // may read zone_id.
  const ask = (name: string, address: string, sent = {}) =>
    post(address, { zone_id, _id: zone_id, ...sent }, makeTokens(`user-${name}`).accessToken);
  const { guid } = (await ask('maya', apiEndpoints.createFanzoneGroupChat)).data;
  const say = () => maya('sendMessage', { receiverId: guid, receiverType: 'group', ...text });
  const unread = async () => (await kofi('unreadCounts', {})).data.groups[guid];

  // Said before kofi comes, so it must not count for him. The next message, said while he is in,
  // is the one that makes 1.
  await say();
  await ask('kofi', apiEndpoints.followFanzone);
  // Nothing unread means no key at all, hence undefined and not 0.
  expect(await unread()).toBeUndefined();
  await say();
  expect(await unread()).toBe(1);
  await ask('kofi', apiEndpoints.unfollowFanzone);
  expect(await unread()).toBeUndefined();
  // Leaving the zone also forgets that kofi was in the chat before. Otherwise the mark of having
  // left would keep him out when he follows it again.
  await ask('kofi', apiEndpoints.followFanzone);
  expect((await kofi('getGroup', { guid })).data.hasJoined).toBe(true);
});

test('whoever deletes their account leaves the chats of all others in order', async () => {
  for (const member of [maya, amina]) await member('joinMeeting', meeting);
  await post(apiEndpoints.deleteAccount, {}, makeTokens('user-amina').accessToken);
  // The meeting goes on for maya, but amina is no longer among the others in it.
  expect((await maya('activeCalls', {})).data.isIn).toMatchObject([{ ...meeting, others: [] }]);
  const { rows } = (await maya('conversations', { limit: 30 })).data;
  expect(rows).not.toContainEqual(expect.objectContaining({ conversationId: 'amina_user_maya' }));
  // Three are left, so amina is gone from the group's members and not just from the meeting.
  expect((await maya('members', { guid: 'group-snacks', limit: 30 })).data.rows).toHaveLength(3);
});
