import type {
  ChatConversation,
  ChatGroup,
  ChatMessage,
  ChatUser,
  MemberScope,
  Receiver,
  ReceiverType,
} from '../../src/types/chat';
import { refuse } from '../http';
import { people, type Zone } from '../world';

/** All that the chat service knows, in memory. People come from the world that the app shares. */

export type Stored = ChatMessage &
  Receiver & { id: number; sender: ChatUser; sentAt: number; changedAt?: number };

export type Group = ChatGroup & {
  members: Map<string, MemberScope>;
  /** How they went. Following the fan zone alone doesn't bring them back. */
  gone: Map<string, string>;
};

export const chats = {
  /** A message's place is its id less one. */
  messages: [] as Stored[],
  groups: new Map<string, Group>(),
  /** Who has read a message, by its id. */
  readers: new Map<number, Set<string>>(),
  /** Whom somebody has blocked. */
  blocked: new Map<string, Set<string>>(),
  /** Who had blocked its writer when a message was sent, by its id: they never get it. */
  deaf: new Map<number, string[]>(),
  /** Who is in a call or a meeting, and for whom a call still rings, by the session. */
  sessions: new Map<string, { isIn: Set<string>; rings: Set<string> }>(),
  /** Up to which message somebody has deleted a conversation. */
  cleared: new Map<string, number>(),
  online: new Set<string>(),
  /** In seconds. */
  seenAt: new Map<string, number>(),
};

export const now = () => Math.floor(Date.now() / 1000);

// People and groups

export function chatUser(uid: string, viewer = ''): ChatUser {
  const person =
    people.find(({ username }) => username === uid) ?? refuse(`${uid} is not here.`, 404);
  const lastActiveAt = chats.seenAt.get(uid);
  return {
    uid,
    name: person.display_name || person.name,
    link: `/site/fan/${uid}`,
    status: chats.online.has(uid) ? 'online' : 'offline',
    ...(person.picture && { avatar: person.picture }),
    ...(lastActiveAt && { lastActiveAt }),
    ...(chats.blocked.get(viewer)?.has(uid) && { blockedByMe: true }),
  };
}

export const groupWith = (guid: string) =>
  chats.groups.get(guid) ?? refuse('There is no such group.', 404);

/** Its owner is its admin. */
export function addGroup(facts: Omit<Group, 'members' | 'gone'>, others: string[] = []) {
  const members = new Map<string, MemberScope>(others.map((uid) => [uid, 'participant']));
  members.set(facts.owner, 'admin');
  const group: Group = { ...facts, members, gone: new Map() };
  chats.groups.set(group.guid, group);
  return group;
}

/** A fan zone has one chat group, however often it is asked for. */
export function groupOfZone(zone: Zone) {
  const last = zone.chat_info?.guid;
  const standing = last && chats.groups.get(last);
  if (standing) return standing;
  // What was written in a deleted one stays there.
  const guid = last ? `${last}-anew` : `zone-chat-${zone._id}`;
  const followers = people.filter(({ _id }) => zone.followers.includes(_id));
  zone.chat_info = { guid, name: zone.name, owner: String(zone.owner_uname) };
  return addGroup(
    { ...zone.chat_info, type: 'private' },
    followers.map(({ username }) => username),
  );
}

/** A group is nobody's business but its members'. */
export function ownGroup(guid: string, viewer: string) {
  const group = groupWith(guid);
  return group.members.has(viewer) ? group : refuse('You are not in this group.', 403);
}

export function chatGroup({ members, gone, ...group }: Group, viewer: string) {
  const scope = members.get(viewer);
  const shown: ChatGroup = { ...group, membersCount: members.size, hasJoined: Boolean(scope) };
  return scope ? { ...shown, scope } : shown;
}

export const partnerRecord = (id: string, type: ReceiverType, viewer: string) =>
  type === 'group' ? chatGroup(groupWith(id), viewer) : chatUser(id, viewer);

// Messages

/** Everybody whom a message reaches, but not its sender. */
export function readersOf({ receiverId, receiverType }: Receiver, from: string) {
  const all =
    receiverType === 'user'
      ? [receiverId]
      : [...(chats.groups.get(receiverId)?.members.keys() ?? [])];
  return all.filter((uid) => uid !== from && !chats.blocked.get(uid)?.has(from));
}

/** Whom somebody reaches who writes, types or calls now. A group hears its members only. */
export function reach(to: Receiver, from: string) {
  if (to.receiverType === 'group') ownGroup(to.receiverId, from);
  return readersOf(to, from);
}

const partnerOf = ({ receiverType, receiverId, sender }: Stored, viewer: string) =>
  receiverType === 'group' || sender.uid === viewer ? receiverId : sender.uid;

export const conversationId = (partner: string, type: ReceiverType, viewer: string) =>
  type === 'group' ? `group_${partner}` : [partner, viewer].sort().join('_user_');

export const clearedKey = (conversation: string, viewer: string) => `${viewer} ${conversation}`;

/** What somebody gets to see: messages of one's own, and those that were for one. */
export const isFor = (viewer: string, message: Stored) =>
  (message.receiverType === 'group'
    ? chats.groups.get(message.receiverId)?.members.has(viewer)
    : message.sender.uid === viewer || message.receiverId === viewer) &&
  !chats.deaf.get(message.id)?.includes(viewer) &&
  message.id > (chats.cleared.get(clearedKey(String(message.conversationId), viewer)) ?? 0);

export function keep(
  from: string,
  { receiverId, receiverType, ...message }: ChatMessage & Receiver,
) {
  const stored: Stored = {
    sentAt: now(),
    ...message,
    id: chats.messages.length + 1,
    receiverId,
    receiverType,
    sender: chatUser(from),
    receiver: partnerRecord(receiverId, receiverType, from),
    conversationId: conversationId(receiverId, receiverType, from),
  };
  chats.messages.push(stored);
  chats.readers.set(stored.id, new Set([from]));
  const hasBlocked = (uid: string) => chats.blocked.get(uid)?.has(from);
  chats.deaf.set(stored.id, [...chats.blocked.keys()].filter(hasBlocked));
  return stored;
}

/** Whoever missed it can ask for what has changed. Receipts aren't meant: one is about all before it, too. */
export const update = (message: Stored, news: Partial<Stored>) =>
  Object.assign(message, news, { changedAt: now() });

/** A line about a member isn't written to anybody, and nobody waits for whom they have blocked. */
const counts = ({ category, sender }: Stored, viewer: string) =>
  category !== 'action' && !chats.blocked.get(viewer)?.has(sender.uid);

/** Newest first. One with somebody who has deleted their account is gone. */
export function conversationsOf(viewer: string): ChatConversation[] {
  const found = new Map<string, ChatConversation>();
  for (const message of chats.messages.toReversed()) {
    if (!isFor(viewer, message) || message.deletedAt) continue;
    const type = message.receiverType;
    const partner = partnerOf(message, viewer);
    if (type === 'user' && !people.some(({ username }) => username === partner)) continue;
    const id = conversationId(partner, type, viewer);
    const conversation = found.get(id) ?? {
      conversationId: id,
      conversationType: type,
      conversationWith: partnerRecord(partner, type, viewer),
      lastMessage: message,
      unreadMessageCount: 0,
    };
    if (counts(message, viewer) && !chats.readers.get(message.id)?.has(viewer))
      conversation.unreadMessageCount += 1;
    found.set(id, conversation);
  }
  return [...found.values()];
}
