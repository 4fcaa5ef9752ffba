import type { ChatCalls } from '../config/chatEndpoints';
import type {
  ArrivedMessage,
  ChatCall,
  ChatConversation,
  ChatEvents,
  ChatGroup,
  ChatPage,
  ChatUser,
} from '../types/chat';
import { complete, isRecord, recordsOf } from './records';

/**
 * Fills the gaps in answers and events of the chat service, once, as they arrive: every page may rely on
 * their fields. Records without the essential ones are left out.
 */

/** In the chat, a field that exists has a meaning. Null stands for a missing one. */
function withoutNulls(sent: unknown): unknown {
  if (Array.isArray(sent)) return sent.filter((one) => one !== null).map(withoutNulls);
  if (!isRecord(sent)) return sent;
  const fields = Object.entries(sent).filter(([, field]) => field !== null);
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)]));
}

/** Gives the record, or none. */
type Whole<Row> = (sent: Partial<Row>) => Row[];

const all = <Row>(whole: Whole<Row>, list: unknown) =>
  recordsOf<Row>(withoutNulls(list)).flatMap(whole);

const wholeUser: Whole<ChatUser> = (sent) =>
  sent.uid ? [complete(sent, { name: sent.uid }) as ChatUser] : [];

const wholeGroup: Whole<ChatGroup> = (sent) =>
  sent.guid ? [complete(sent, { name: '', owner: '' }) as ChatGroup] : [];

/** A conversation without a partner can't be shown, nor opened. */
function wholeConversation({ conversationWith, ...sent }: Partial<ChatConversation>) {
  const [group] = all(wholeGroup, [conversationWith]);
  const [user] = all(wholeUser, [conversationWith]);
  if (!group && !user) return [];
  const defaults = {
    conversationId: group?.guid ?? user.uid,
    conversationType: group ? 'group' : 'user',
    unreadMessageCount: 0,
  };
  return [{ ...complete(sent, defaults), conversationWith: group ?? user } as ChatConversation];
}

/** Calls, too: they stand among the messages. */
function wholeMessage(sent: Partial<ArrivedMessage>) {
  if (typeof sent.id !== 'number') return [];
  const [sender = { uid: '', name: 'Somebody' }] = all(wholeUser, [sent.sender]);
  const defaults = {
    category: 'message',
    type: 'text',
    ...(sent.category === 'call' && { callInitiator: sender }),
  };
  return [{ ...complete(sent, defaults), sender } as ArrivedMessage];
}

const wholeSession: Whole<ReturnType<ChatCalls['activeCalls']>['isIn'][number]> = (sent) =>
  sent.sessionId
    ? [{ ...sent, sessionId: sent.sessionId, others: all(wholeUser, sent.others) }]
    : [];

const pageOf =
  <Row>(whole: Whole<Row>) =>
  (answer: unknown, { limit }: { limit: number }): ChatPage<Row> => {
    const { rows, next } = Object(answer) as Partial<ChatPage<Row>>;
    // Left-out records count, too: otherwise the list ends here.
    const isFull = Array.isArray(rows) && rows.length >= limit;
    return { rows: all(whole, rows), next: isFull ? next : undefined };
  };

/** Throws if missing. */
function only<Row>(whole: Whole<Row>, answer: unknown) {
  const [one] = all(whole, [answer]);
  if (!one) throw new Error('The chat service has left out what it was asked for.');
  return one;
}

const answers: {
  [Name in keyof ChatCalls]?: (
    answer: unknown,
    sent: NonNullable<Parameters<ChatCalls[Name]>[0]>,
    asker?: ChatUser,
  ) => ReturnType<ChatCalls[Name]>;
} = {
  login: (answer) => {
    const { user, token } = Object(answer);
    return { user: only(wholeUser, user), token: token ?? '' };
  },
  conversations: pageOf(wholeConversation),
  users: pageOf(wholeUser),
  groups: pageOf(wholeGroup),
  members: pageOf(wholeUser),
  messages: pageOf(wholeMessage),
  getConversation: (answer) => only(wholeConversation, answer),
  unreadCounts: (answer) => complete(Object(withoutNulls(answer)), { users: {}, groups: {} }),
  // All but its id is known already.
  sendMessage: (answer, sent, sender) => {
    const sentAt = Math.floor(Date.now() / 1000);
    return only(wholeMessage, { sender, sentAt, ...sent, ...Object(withoutNulls(answer)) });
  },
  activeCalls: (answer) => {
    const { rings, isIn } = Object(answer);
    return {
      rings: all(wholeMessage, rings) as ChatCall[],
      isIn: all(wholeSession, isIn),
    };
  },
};

/** The service's answer, with all that `ChatCalls` promises. */
export const wholeAnswer = (
  name: keyof ChatCalls,
  answer: unknown,
  sent: unknown,
  asker?: ChatUser,
): unknown => (answers[name] ?? withoutNulls)(answer, sent as never, asker);

const messageEvents = new Set<keyof ChatEvents>([
  'onTextMessageReceived',
  'onMediaMessageReceived',
  'onCustomMessageReceived',
  'onIncomingCallReceived',
  'onIncomingCallCancelled',
  'onOutgoingCallAccepted',
  'onOutgoingCallRejected',
  'onCallEnded',
]);

/** The record of an event. */
export const wholeEvent = (event: keyof ChatEvents, told: unknown): unknown =>
  all(messageEvents.has(event) ? wholeMessage : (one) => [one], [told])[0];
