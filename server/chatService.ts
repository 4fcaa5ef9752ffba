import type { FastifyRequest } from 'fastify';
import { createHmac } from 'node:crypto';
import { Server } from 'socket.io';

import {
  FANCHAT_API_KEY,
  FANCHAT_APP_ID,
  chatEndpoints,
  chatEvents,
} from '../src/config/endpoints';
import type { ChatMessage, ChatUser } from '../src/types/chat';
import { open, refuse, server } from './http';
import { tell } from './socket';
import { people } from './world';

/** Stands in for the chat service. It has log-ins, tokens and live messages of its own. */

const seal = (uid: string) =>
  createHmac('sha256', 'the chat of the local server').update(uid).digest('base64url');
const tokenFor = (uid: string) => `${uid} ${seal(uid)}`;
const ownerOf = (token = '') =>
  people.find(({ username }) => token === tokenFor(username))?.username;

const memberWhoAsks = ({ headers }: FastifyRequest) =>
  ownerOf(headers.authorization?.replace(/^Bearer /, '')) ?? refuse('Log in to chat first.', 401);

const chatUser = (uid: string): ChatUser => {
  const person =
    people.find(({ username }) => username === uid) ?? refuse(`${uid} is not here.`, 404);
  return { uid, name: person.display_name, ...(person.picture && { avatar: person.picture }) };
};

type Stored = ChatMessage & { readBy: Set<string> };
const EVERYBODY = 'group-everybody';
let messages: Stored[] = [];
let blocked = new Map<string, Set<string>>();

/** A message of one person to another or to the group, which everybody is in. */
function write(from: string, to: string, text: string) {
  const message: ChatMessage = {
    id: messages.length + 1,
    category: 'message',
    type: 'text',
    text,
    sender: chatUser(from),
    receiverId: to,
    receiverType: to === EVERYBODY ? 'group' : 'user',
    sentAt: Math.floor(Date.now() / 1000),
  };
  messages.push({ ...message, readBy: new Set([from]) });
  return message;
}

export function resetChat() {
  messages = [];
  blocked = new Map();
  write('theo', 'maya', 'Did you see that last play?');
  write('theo', 'maya', 'I am still standing on the couch.');
  write('theo', EVERYBODY, 'Who is in for the watch party?');
}
resetChat();

open.post(chatEndpoints.login, ({ appId, uid, authKey }) => {
  if (appId !== FANCHAT_APP_ID || authKey !== FANCHAT_API_KEY) refuse('The key does not fit.', 401);
  return { user: chatUser(uid), token: tokenFor(uid) };
});

open.post(chatEndpoints.logout, () => ({}));

open.post(chatEndpoints.unreadCounts, (_sent, _viewer, request) => {
  const uid = memberWhoAsks(request);
  const counts = { users: {} as Record<string, number>, groups: {} as Record<string, number> };
  for (const { sender, receiverId, receiverType, readBy } of messages) {
    if (readBy.has(uid) || blocked.get(uid)?.has(sender.uid)) continue;
    if (receiverType === 'group') counts.groups[receiverId] = (counts.groups[receiverId] ?? 0) + 1;
    else if (receiverId === uid) counts.users[sender.uid] = (counts.users[sender.uid] ?? 0) + 1;
  }
  return counts;
});

const setBlocked = (isBlocked: boolean) =>
  function answer({ uids }: { uids: string[] }, _viewer: unknown, request: FastifyRequest) {
    const uid = memberWhoAsks(request);
    const list = new Set(blocked.get(uid));
    uids.forEach((other) => (isBlocked ? list.add(other) : list.delete(other)));
    blocked.set(uid, list);
    return Object.fromEntries(uids.map((other) => [other, 'success' as const]));
  };
open.post(chatEndpoints.blockUsers, setBlocked(true));
open.post(chatEndpoints.unblockUsers, setBlocked(false));

const live = new Server(server.server, {
  path: chatEvents,
  allowEIO3: true,
  cors: { origin: true },
  // Other connections are for the other live server.
  destroyUpgrade: false,
});
live.on('connection', (client) => {
  client.on('login', (token?: string) => {
    client.rooms.forEach((room) => room !== client.id && client.leave(room));
    const uid = ownerOf(token);
    if (uid) client.join([uid, EVERYBODY]);
  });
});

/** For tests: somebody writes. */
server.post('/dev/chat', ({ body }) => {
  const { from, to, text } = body as { from: string; to: string; text: string };
  const message = write(from, to, text);
  if (blocked.get(to)?.has(from)) return 'blocked';
  for (const client of live.sockets.sockets.values()) {
    if (client.rooms.has(to) && !client.rooms.has(from)) {
      tell(client, 'onTextMessageReceived', message);
    }
  }
  return 'sent';
});
