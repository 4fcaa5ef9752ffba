import type { ArrivedMessage, ChatMessage, ChatPage } from '../../types/chat';

/** A conversation, or a thread in it, as a plain value. What happens to it has the chat's own names. */
export type Conversation = {
  /** The message that a thread hangs on. */
  parentId?: number;
  hidesDeleted: boolean;
  /** Oldest first. What is on its way stands behind the rest, as it was written. */
  messages: ChatMessage[];
  /** The first message loaded so far: the next page ends before it. */
  start?: number;
  /** Nothing was said before `start`. */
  isWhole: boolean;
  /** The newest message when the line stood again. A page that ends before it says that it was deleted. */
  known: number;
  /** All that was told about a message: it may come before the message itself does. */
  news: Record<string, Partial<ChatMessage>>;
};

export const PER_PAGE = 30;
/** Nothing comes before one without a `next`. */
export type Page = ChatPage<ArrivedMessage>;
/** The page that ends before a message; without one, the newest. Or only what has changed in it since, in seconds. */
export type GetPage = (before?: number, changedSince?: number) => Promise<Page>;

export type ConversationEvents = {
  /** Older messages, which end before `start`. */
  messageFetched: { page: Page; start?: number };
  /** The line stands again. What was told before it broke is older than any page from now on. */
  connected: undefined;
  /** The newest page, after an interruption. */
  messageFetchedAgain: Page;
  /** What an interruption has changed among the messages before that page. */
  changesFetched: ArrivedMessage[];
  messageReceived: ChatMessage;
  messageComposed: ChatMessage;
  /** The service's answer, with the `_id` of the message composed. */
  messageSent: ChatMessage;
  errorInSentMessage: ChatMessage;
  /** Its writer gives up what has failed. */
  messageDiscarded: ChatMessage;
  /** An edit, a deletion or a receipt: what is new about the message. */
  messageUpdated: Partial<ChatMessage> & { id: number };
  /** A line of this phone's own, such as "Maya added Theo". */
  lineAdded: ChatMessage;
};

export type ConversationEvent = {
  [Name in keyof ConversationEvents]: [name: Name, told?: ConversationEvents[Name]];
}[keyof ConversationEvents];

export const emptyConversation = (hidesDeleted: boolean, parentId?: number): Conversation => ({
  parentId,
  hidesDeleted,
  messages: [],
  isWhole: false,
  known: 0,
  news: {},
});

const changes: {
  [Name in keyof ConversationEvents]: (
    before: Conversation,
    told: ConversationEvents[Name],
  ) => Conversation;
} = {
  // A page from before a long interruption doesn't join on any more.
  messageFetched: (before, { page: { rows, next }, start }) =>
    start === before.start
      ? put({ ...before, start: rows[0]?.id ?? start, isWhole: next === undefined }, [
          ...rows,
          ...before.messages,
        ])
      : before,
  connected: (before) => ({ ...before, news: {}, known: newestOf(before) }),
  messageFetchedAgain(before, { rows, next }) {
    const first = rows[0]?.id;
    const last = Math.max(rows.at(-1)?.id ?? 0, before.known);
    const joins = before.messages.some(({ id }) => id === first);
    // What a page leaves out between its ends has been deleted meanwhile.
    const stays = ({ id }: ChatMessage) =>
      typeof id !== 'number' ||
      id > last ||
      (joins && id < first) ||
      rows.some((message) => message.id === id);
    const after = joins ? before : { ...before, start: first, isWhole: next === undefined };
    return put(after, [...before.messages.filter(stays), ...rows]);
  },
  changesFetched: (before, changed) =>
    put(before, [...before.messages, ...changed.filter(({ id }) => id >= Number(before.start))]),
  messageReceived(before, message) {
    // A reply shows in its thread only.
    if (message.parentMessageId !== before.parentId) return before;
    // A call comes once more when something becomes of it, and so does what was sent from here.
    const isKnown = before.messages.some(({ id }) => id === message.id);
    return isKnown
      ? changes.messageUpdated(before, message as { id: number })
      : put(before, [...before.messages, message]);
  },
  messageComposed: atEnd,
  messageSent: atEnd,
  errorInSentMessage: (before, failed) =>
    put(
      before,
      before.messages.map((message) => (message._id === failed._id ? failed : message)),
    ),
  messageDiscarded: (before, { _id }) => put(before, without(before.messages, _id)),
  // A photo just sent is still the one on this phone.
  messageUpdated(before, { data: _data, ...change }) {
    const news = { ...before.news, [change.id]: { ...before.news[change.id], ...change } };
    const isShown = before.messages.some(({ id }) => id === change.id);
    return isShown ? put({ ...before, news }, before.messages) : { ...before, news };
  },
  lineAdded(before, line) {
    // Between the newest message and the next one of the service.
    return put(before, [...before.messages, { ...line, id: newestOf(before) + 0.001 }]);
  },
};

export const changeConversation = (before: Conversation, [name, told]: ConversationEvent) =>
  changes[name](before, told as never);

const newestOf = ({ messages }: Conversation) =>
  Math.max(0, ...messages.map(({ id }) => (typeof id === 'number' ? id : 0)));

/** Each message once, up to date and in order. Of two copies the later one in the list counts. */
function put(before: Conversation, messages: ChatMessage[]): Conversation {
  const each = new Map<unknown, ChatMessage>();
  for (const message of messages) {
    const { id } = message;
    each.set(id, merged(each.get(id), message, before.news[String(id)]));
  }
  const shown = [...each.values()].filter(
    (message) => !(before.hidesDeleted && 'deletedAt' in message),
  );
  return { ...before, messages: shown.sort((one, other) => place(one) - place(other)) };
}

/** What brings nothing new leaves the record as it is: only messages that have changed are drawn anew. */
function merged(before: ChatMessage | undefined, message: ChatMessage, news?: object): ChatMessage {
  if (!before && !news) return message;
  const next = { ...before, ...message, ...news };
  const names = Object.keys(next) as (keyof ChatMessage)[];
  return names.some((name) => next[name] !== message[name]) ? next : message;
}

const place = ({ id, _after = Number.MAX_SAFE_INTEGER }: ChatMessage) =>
  typeof id === 'number' ? id : _after + 0.5;

const without = (messages: ChatMessage[], _id?: string) =>
  messages.filter((message) => message._id !== _id);

/** What is sent again leaves its old place. */
function atEnd(before: Conversation, message: ChatMessage) {
  return put(before, [...without(before.messages, message._id), message]);
}
