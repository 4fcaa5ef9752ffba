/*
 * Answers the calls that send, edit, delete and mark messages, and those that pass on typing and
 * transient signals. What is to last goes through post, which checks the place, keeps the message,
 * tells its readers and then recounts the replies of its parent. Changes follow the same order:
 * check the right, update the stored message, tell the readers. Typing and transient messages go
 * straight to those they reach and are not stored. The list of messages is shared with the other
 * answers, and an id is a position in it.
 */
import type { ChatMessage, Receiver } from '../../../src/types/chat';
import { refuse } from '../../http';
import { letFriendsAnswer } from '../friends';
import { tell } from '../live';
import {
  chatUser,
  chats,
  conversationId,
  isFor,
  keep,
  now,
  reach,
  readersOf,
  update,
  type Stored,
} from '../world';
import type { Answers } from './types';

/**
 * The first message has id 1 and lies at index 0. This holds as long as nothing is taken out of
 * the list, which is why deleting sets deletedAt instead. Id 0 looks at index -1, finds undefined
 * and is refused.
 */
export const messageWith = (id: number) =>
  chats.messages[id - 1] ?? refuse('There is no such message.', 404);

function own(id: number, viewer: string) {
  const message = messageWith(id);
  return message.sender.uid === viewer ? message : refuse('This is somebody else’s message.', 403);
}

const eventOf = ({ category, type }: ChatMessage) => {
  if (category === 'custom') return 'onCustomMessageReceived';
  return type === 'text' ? 'onTextMessageReceived' : 'onMediaMessageReceived';
};

/** Keeps a message, and tells everybody whom it reaches. Its writer may have another phone. */
export function post(from: string, message: ChatMessage & Receiver) {
  const readers = reach(message, from);
  const { receiverId, receiverType, parentMessageId } = message;
  const place = conversationId(receiverId, receiverType, from);
  const parent = parentMessageId ? messageWith(parentMessageId) : undefined;
  // A reply must stand in the same conversation as its parent, and not under a deleted one. This
  // comes before keep, so that a refused reply leaves nothing behind.
  if (parent && (parent.deletedAt || parent.conversationId !== place))
    refuse('There is no such message here.', 404);
  const stored = keep(from, message);
  tell([from, ...readers], eventOf(stored), stored);
  countReplies(stored, from);
  return stored;
}

/** A reply shows in its thread only. Everybody sees how many there are, its writer, too. */
function countReplies({ parentMessageId, ...reply }: Stored, by: string) {
  if (!parentMessageId) return;
  const parent = messageWith(parentMessageId);
  // The replies are counted afresh rather than added up, so the same code serves sending and
  // deleting: two replies with one deleted give 1. It has to run after the reply is stored or
  // marked as deleted.
  const replies = chats.messages.filter(
    (message) => message.parentMessageId === parentMessageId && !message.deletedAt,
  );
  update(parent, { replyCount: replies.length });
  tell([by, ...readersOf(reply, by)], 'onMessageEdited', parent);
}

/**
 * Marks a message, and all before it that the viewer has got. Their senders hear of it, but not in a
 * group; the viewer's other phones hear what has been read.
 */
const mark =
  (event: 'onMessagesDelivered' | 'onMessagesRead') =>
  ({ id }: { id: number }, viewer: string) => {
    const { conversationId, receiverType } = messageWith(id);
    const isRead = event === 'onMessagesRead';
    const at = now();
    // As ids start at 1, slice(0, id) ends with the message itself: for id 5 it takes the indexes
    // 0 to 4.
    for (const message of chats.messages.slice(0, id)) {
      if (message.conversationId !== conversationId || message.sender.uid === viewer) continue;
      if (!isFor(viewer, message)) continue;
      // This comes before the next check, because group messages are counted as read here too,
      // though they get no receipt.
      if (isRead) chats.readers.get(message.id)?.add(viewer);
      // A message marked earlier keeps its first time, and its sender is not told twice.
      if (message.receiverType === 'group' || message[isRead ? 'readAt' : 'deliveredAt']) continue;
      // What is read has been delivered as well. If no delivery was reported before, both get the
      // same time.
      message.deliveredAt ??= at;
      if (isRead) message.readAt = at;
      const { deliveredAt, readAt } = message;
      const sender = chatUser(viewer);
      const receipt = { messageId: message.id, sender, receiverType: 'user', deliveredAt } as const;
      tell([message.sender.uid], event, isRead ? { ...receipt, readAt } : receipt);
    }
    const own = { messageId: id, conversationId, sender: chatUser(viewer), receiverType };
    if (isRead) tell([viewer], event, { ...own, readAt: at });
  };

/** Passed on and forgotten. */
const pass =
  (event: 'onTypingStarted' | 'onTypingEnded') => (indicator: Receiver, viewer: string) =>
    tell(reach(indicator, viewer), event, { ...indicator, sender: chatUser(viewer) });

/** A moderator may delete what others have written. */
const mayDelete = ({ sender, receiverId }: Stored, viewer: string) =>
  sender.uid === viewer ||
  ['admin', 'moderator'].includes(chats.groups.get(receiverId)?.members.get(viewer) ?? '');

export const messages: Answers<
  | 'sendMessage'
  | 'sendTransientMessage'
  | 'editMessage'
  | 'deleteMessage'
  | 'markAsDelivered'
  | 'markAsRead'
  | 'startTyping'
  | 'endTyping'
> = {
  /** What is sent once more, because the answer got lost, is there already. */
  sendMessage(sent, viewer) {
    // The sender is compared too, so equal _ids from two people stay two messages.
    const isIt = ({ _id, sender }: Stored) => _id === sent._id && sender.uid === viewer;
    const known = sent._id && chats.messages.find(isIt);
    if (known) return known;
    // The fields to keep are picked by name, so a sentAt or an id that came along is dropped.
    const { _id, category, type, text, data, parentMessageId, receiverId, receiverType } = sent;
    const content = { category, type, text, data, parentMessageId };
    const stored = post(viewer, { ...content, receiverId, receiverType, _id });
    // Both functions are handed over as arguments, so that the friends' side can post and mark
    // through the same code as the app's calls.
    letFriendsAnswer(stored, post, messages.markAsRead);
    return stored;
  },
  sendTransientMessage(message, viewer) {
    // Category and type come after the spread, so they win over whatever was sent.
    const passed = { ...message, category: 'custom', type: 'transient' } as const;
    tell(reach(message, viewer), 'onTransientMessageReceived', {
      ...passed,
      sender: chatUser(viewer),
    });
  },
  editMessage({ id, text }, viewer) {
    // The check in own runs before update, so somebody else's text stays untouched. Moderators
    // have no way round it here: they may delete, but not edit.
    const message = update(own(id, viewer), { text });
    tell([viewer, ...readersOf(message, viewer)], 'onMessageEdited', message);
    return message;
  },
  deleteMessage({ id }, viewer) {
    const message = messageWith(id);
    if (!mayDelete(message, viewer)) refuse('This is somebody else’s message.', 403);
    update(message, { deletedAt: now(), deletedBy: viewer });
    tell([viewer, ...readersOf(message, viewer)], 'onMessageDeleted', message);
    // For a message that is no reply this returns at once.
    countReplies(message, viewer);
    return message;
  },
  markAsDelivered: mark('onMessagesDelivered'),
  markAsRead: mark('onMessagesRead'),
  startTyping: pass('onTypingStarted'),
  endTyping: pass('onTypingEnded'),
};
