/*
 * Plays short stories through `changeConversation` and compares what is left with a line of signs.
 * A story is split at its blanks into steps, `words` turns a step into an event, the reducer
 * applies it to the conversation so far, and `sign` writes down the messages at the end. Neither
 * the service nor a component takes part.
 */
import type { ChatMessage } from '../../types/chat';
import {
  changeConversation,
  emptyConversation,
  type Conversation,
  type ConversationEvent,
} from './conversation';

/**
 * Told in signs: `hi…` is on its way, `hi!` failed, `7✓` was sent, `7✓✓` delivered, `7✓✓✓` read.
 * A number is a message of the service with that id; `2(new)` says "new".
 */
const message = <Id extends number | string>(id: Id) =>
  ({ id, category: 'message', type: 'text' }) as const;
/**
 * The text serves as both `id` and `_id`: a string `id` marks what is on its way, and by `_id` the
 * answer finds it again. Two messages written in one story therefore need different texts.
 */
const own = (text: string) => ({ ...message(text), _id: text, text });
const rows = (list: string) =>
  list.split(',').map((one) => {
    // "2(new)" splits into "2", "new" and an empty rest. A plain "2" has no text, and `sign` shows
    // its id instead.
    const [id, text] = one.split(/[()]/);
    return { ...message(Number(id)), ...(text && { text }) };
  });
const page = (list: string) => ({ rows: rows(list) });

type Word = (what: string, id: string, now: Conversation) => ConversationEvent;
const words: Record<string, Word> = {
  // Carries the current `start`, so it counts as the page that the conversation waits for.
  page: (list, _, { start }) => ['messageFetched', { page: page(list), start }],
  // Names the `start` that it was asked with. In "page:5,6 back:8,9 late:3,4=5" the conversation
  // starts at 8 by then, so the page for 5 is dropped.
  late: (list, start) => ['messageFetched', { page: page(list), start: Number(start) }],
  cut: () => ['connected'],
  back: (list) => ['messageFetchedAgain', page(list)],
  changes: (list) => ['changesFetched', rows(list)],
  comes: (one) => ['messageReceived', rows(one)[0]],
  write: (text) => ['messageComposed', own(text)],
  answer: (text, id) => ['messageSent', { ...own(text), id: Number(id), sentAt: 1 }],
  // With `_after` 1 a failed text sorts at 1.5, between messages 1 and 2. Without it, the text
  // stands behind the numbered ones.
  fail: (text, after) => [
    'errorInSentMessage',
    { ...own(text), error: {}, ...(after && { _after: Number(after) }) },
  ],
  delivered: (id) => ['messageUpdated', { id: Number(id), deliveredAt: 1 }],
  read: (id) => ['messageUpdated', { id: Number(id), readAt: 1 }],
  edit: (id, text) => ['messageUpdated', { id: Number(id), text }],
  delete: (id) => ['messageUpdated', { id: Number(id), deletedAt: 1 }],
  // The conversation in these stories has no `parentId`, so a message with one must not show. The
  // count comes separately, with `replies`.
  reply: (id) => ['messageReceived', { ...message(99), parentMessageId: Number(id) }],
  replies: (id, replyCount) => [
    'messageUpdated',
    { id: Number(id), replyCount: Number(replyCount) },
  ],
  // Comes without an id. The conversation gives it the newest one plus 0.001: after message 2, the
  // lines a and b get 2.001 and 2.002 and stay before 3.
  line: (text) => ['lineAdded', { category: 'action', type: 'groupMember', text }],
};

/**
 * The error is asked for first, because a failed text still has its string id.
 */
function sign({ id, text = String(id), error, replyCount, ...message }: ChatMessage) {
  const { sentAt, deliveredAt, readAt } = message;
  const ticks = '✓'.repeat([sentAt, deliveredAt, readAt].filter(Boolean).length);
  const state = error ? '!' : typeof id === 'string' ? '…' : ticks;
  return `${text}${state}${replyCount ? `+${replyCount}` : ''}`;
}

test.each([
  ['a text shows at once, and once after its answer', 'page:1,2 write:hi', '1 2 hi…'],
  ['… its place is where the service put it', 'page:1,2 write:hi comes:3 answer:hi=4', '1 2 3 hi✓'],
  ['answers come in any order', 'write:a write:b answer:b=6 answer:a=5', 'a✓ b✓'],
  ['a failed text stays, marked', 'write:a write:b fail:a answer:b=5', 'b✓ a!'],
  ['… where it was written', 'page:1 write:a write:b fail:a=1 answer:b=2 comes:3', '1 a! b✓ 3'],
  ['… until it is sent again', 'write:a write:b fail:a write:a', 'b… a…'],
  ['what arrives twice shows once', 'page:1,2 comes:3 comes:3', '1 2 3'],
  ['… as does a text that a page brought first', 'write:hi page:1,2 answer:hi=2', '1 hi✓'],
  ['receipts may overtake the answer', 'write:hi delivered:5 read:5 answer:hi=5', 'hi✓✓✓'],
  ['a page keeps what arrived while it loaded', 'comes:41 write:hi page:39,40,41', '39 40 41 hi…'],
  ['an older page goes on top', 'page:31,32 page:1,2', '1 2 31 32'],
  ['a page from before an edit does not undo it', 'page:2 edit:2=new page:1,2', '1 new'],
  ['a deleted message does not come back with a page', 'comes:2 delete:2 page:1,2', '1'],
  ['what came during an interruption joins', 'page:1,2 write:hi cut back:2,3', '1 2 3 hi…'],
  ['… and leaves no gap when it was long', 'page:1,2 write:hi cut back:8,9', '8 9 hi…'],
  ['… though a new one was heard first', 'page:1,2 cut comes:9 back:8,9', '8 9'],
  ['… nor does a page that was on its way', 'page:5,6 back:8,9 late:3,4=5 page:6,7', '6 7 8 9'],
  ['… an edit shows, too', 'page:1,2 edit:2=old cut back:1,2(new)', '1 new'],
  ['… and a deletion', 'page:1,2,3 cut comes:4 back:1,3', '1 3 4'],
  ['… also of the newest', 'page:1,2,3 cut comes:4 back:1,2', '1 2 4'],
  ['… what changed further up, too', 'page:5,6,7 cut back:7 changes:3,5(new)', 'new 6 7'],
  ['a reply only counts', 'page:1,2 reply:1 replies:1=2', '1+2 2'],
  ['a page from before a reply does not uncount it', 'page:1,2 replies:1=1 late:1,2=1', '1+1 2'],
  ['what becomes of a call shows in its line', 'page:1,2(rings) comes:2(over)', '1 over'],
  [
    'a line of the phone keeps its place',
    'page:1,2 line:a line:b write:hi comes:3',
    '1 2 a b 3 hi…',
  ],
])('%s', (_title, story, shown) => {
  // "answer:hi=4" gives the word "answer", then "hi" and "4". "cut" is a word alone, and its other
  // two parts stay undefined.
  const { messages } = story.split(' ').reduce((now, step) => {
    const [word, what, id] = step.split(/[:=]/);
    return changeConversation(now, words[word](what, id, now));
  }, emptyConversation(true));
  expect(messages.map(sign).join(' ')).toBe(shown);
});

test('a message that nothing has happened to is not drawn anew', () => {
  // Message 1 gets news, which is laid over it again with the next change, while message 2 has
  // none. Both ways have to hand back the record they were given.
  const told: ConversationEvent[] = [
    ['messageFetched', { page: page('1,2') }],
    ['messageUpdated', { id: 1, readAt: 1 }],
  ];
  const { messages, ...before } = told.reduce(changeConversation, emptyConversation(true));
  const after = changeConversation({ messages, ...before }, ['messageReceived', message(3)]);
  // `toBe` asks for the very same object; an equal copy would fail here.
  messages.forEach((one, index) => expect(after.messages[index]).toBe(one));
  expect(after.messages).toHaveLength(3);
});
