/*
 * Answers the calls that read lists: conversations, friends, groups, members, messages and unread
 * counts. Each list is built anew from the shared chat state for the viewer, then cut to a page.
 * Most go forward through page, with the key of the last row as the cursor; messages go backward
 * from the newest by id. Deleting a conversation is here too, since it just moves the point from
 * which the viewer sees it.
 */
import { people } from '../../world';
import {
  chatGroup,
  chatUser,
  chats,
  clearedKey,
  conversationId,
  conversationsOf,
  isFor,
  ownGroup,
  partnerRecord,
} from '../world';
import type { Answers } from './types';

/** What follows the row after which the last page ended. */
function page<Row>(
  rows: Row[],
  { limit, after }: { limit: number; after?: string | number },
  keyOf: (row: Row) => string,
) {
  // With keys a, b, c, d, a limit of 2 and after = b, findIndex gives 1, start is 2 and the page
  // is c, d. A key that is not found gives -1 + 1 = 0, so the list starts over.
  const start = after === undefined ? 0 : rows.findIndex((row) => keyOf(row) === after) + 1;
  const found = rows.slice(start, start + limit);
  // An empty page hands the old cursor back, so asking again goes on from the same place.
  return { rows: found, next: found.length ? keyOf(found[found.length - 1]) : after };
}

/**
 * A missing or blank keyword matches every text, because each string includes the empty one.
 */
const has = (text: string, keyword = '') =>
  text.toLowerCase().includes(keyword.trim().toLowerCase());

export const lists: Answers<
  | 'conversations'
  | 'users'
  | 'groups'
  | 'members'
  | 'messages'
  | 'getConversation'
  | 'deleteConversation'
  | 'unreadCounts'
> = {
  conversations({ type, ...query }, viewer) {
    const found = conversationsOf(viewer).filter((one) => !type || one.conversationType === type);
    return page(found, query, (one) => one.conversationId);
  },

  users({ keyword, ...query }, viewer) {
    const me = people.find(({ username }) => username === viewer);
    const friends = people
      .filter(({ _id }) => me?.teammates.has(_id))
      .map(({ username }) => chatUser(username, viewer))
      .filter(({ name }) => has(name, keyword))
      .sort((one, other) => one.name.localeCompare(other.name));
    return page(friends, query, ({ uid }) => uid);
  },

  groups({ keyword, ...query }, viewer) {
    const joined = [...chats.groups.values()]
      .filter(({ members, name }) => members.has(viewer) && has(name, keyword))
      .map((group) => chatGroup(group, viewer));
    return page(joined, query, ({ guid }) => guid);
  },

  members({ guid, ...query }, viewer) {
    const { members } = ownGroup(guid, viewer);
    const shown = [...members].map(([uid, scope]) => ({ ...chatUser(uid, viewer), scope }));
    return page(shown, query, ({ uid }) => uid);
  },

  // Here after is the id before which to look, and the last rows found are the newest. If a
  // conversation holds ids 1 to 70 and the limit is 30, the first page is 41 to 70 with next = 41,
  // and the second is 11 to 40. Without parentMessageId replies are left out, since undefined must
  // equal undefined. An edited message passes changedSince by its changedAt, however old it is.
  messages({ receiverId, receiverType, parentMessageId, categories, types, ...query }, viewer) {
    const id = conversationId(receiverId, receiverType, viewer);
    const found = chats.messages.filter(
      (message) =>
        message.conversationId === id &&
        isFor(viewer, message) &&
        message.parentMessageId === parentMessageId &&
        message.id < Number(query.after ?? Infinity) &&
        (message.changedAt ?? message.sentAt) >= (query.changedSince ?? 0) &&
        categories.includes(message.category) &&
        (types?.includes(message.type) ?? true) &&
        !(query.hideDeleted && message.deletedAt),
    );
    const rows = found.slice(-query.limit);
    return { rows, next: rows[0]?.id ?? query.after };
  },

  getConversation({ receiverId, receiverType }, viewer) {
    const id = conversationId(receiverId, receiverType, viewer);
    const conversationWith = partnerRecord(receiverId, receiverType, viewer);
    // A conversation without messages is not an error: it is answered as an empty one with nothing
    // unread.
    return (
      conversationsOf(viewer).find((one) => one.conversationId === id) ?? {
        conversationId: id,
        conversationType: receiverType,
        conversationWith,
        unreadMessageCount: 0,
      }
    );
  },

  /** It begins anew with the next message. The other side keeps all. */
  deleteConversation({ receiverId, receiverType }, viewer) {
    const id = conversationId(receiverId, receiverType, viewer);
    // Ids are positions counted from 1, so the number of messages is also the last id given. With
    // 70 kept, the mark is 70 and the next message, 71, lies beyond it.
    chats.cleared.set(clearedKey(id, viewer), chats.messages.length);
    return true;
  },

  unreadCounts(_sent, viewer) {
    const counts = { users: {} as Record<string, number>, groups: {} as Record<string, number> };
    for (const { conversationWith: partner, unreadMessageCount } of conversationsOf(viewer)) {
      // What has nothing unread is left out, so the app finds no key instead of a zero.
      if (unreadMessageCount === 0) continue;
      if ('guid' in partner) counts.groups[partner.guid] = unreadMessageCount;
      else counts.users[partner.uid] = unreadMessageCount;
    }
    return counts;
  },
};
