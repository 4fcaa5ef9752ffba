import { Server } from 'socket.io';

import { chatEvents } from '../../src/config/endpoints';
import type { ChatEvents } from '../../src/types/chat';
import { server } from '../http';
import { tell as tellClient } from '../socket';
import { people } from '../world';
import { ownerOf } from './tokens';
import { chatUser, chats, now } from './world';

/** The chat service's live connections. A person's own room is named by the uid. */

const live = new Server(server.server, {
  path: chatEvents,
  allowEIO3: true,
  cors: { origin: true },
  // Other connections are for the other live server.
  destroyUpgrade: false,
});

/** Tells each of these people once, on all their phones. Gives the number of phones. */
export function tell<Event extends keyof ChatEvents>(
  uids: Iterable<string>,
  event: Event,
  told: ChatEvents[Event],
) {
  const phones = [...new Set(uids)].flatMap((uid) => [
    ...(live.sockets.adapter.rooms.get(uid) ?? []),
  ]);
  for (const id of phones) {
    const client = live.sockets.sockets.get(id);
    if (client) tellClient(client, 'event', [event, told]);
  }
  return phones.length;
}

let hearGone: (uid: string, hasLoggedOut: boolean) => void = () => {};
/** Tells of each person whose last phone has gone: it has lost the line, or they have logged out. */
export const whenGone = (hear: typeof hearGone) => void (hearGone = hear);

/** Whoever is connected hears who comes and goes. */
function setOnline(uid: string, isOnline: boolean, hasLoggedOut = false) {
  if (chats.online.has(uid) === isOnline) return;
  if (isOnline) chats.online.add(uid);
  else chats.online.delete(uid);
  chats.seenAt.set(uid, now());
  if (!isOnline) hearGone(uid, hasLoggedOut);
  // Whoever has deleted their account goes without a word.
  if (!people.some(({ username }) => username === uid)) return;
  const others = [...live.sockets.adapter.rooms.keys()].filter((room) => room !== uid);
  tell(others, isOnline ? 'onUserOnline' : 'onUserOffline', chatUser(uid));
}

live.on('connection', (client) => {
  let uid: string | undefined;
  const become = (next?: string) => {
    const before = uid;
    uid = next;
    if (before) client.leave(before);
    if (next) client.join(next);
    if (before && !live.sockets.adapter.rooms.has(before))
      setOnline(before, false, client.connected);
    if (next) setOnline(next, true);
  };
  client.on('login', (token?: string, isHeard?: () => void) => {
    become(ownerOf(token));
    isHeard?.();
  });
  client.on('disconnect', () => become());
});

/** For tests: the line is cut. The app calls again by itself. */
export const disconnectChats = () => live.disconnectSockets(true);
