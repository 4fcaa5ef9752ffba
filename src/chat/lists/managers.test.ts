import type {
  ChatConversation,
  ChatEvents,
  ChatGroup,
  ChatMessage,
  ChatUser,
} from '../../types/chat';
import { ConversationListManager, GroupListManager, UserListManager } from './managers';
import type { ListManager } from './managers';

const sounds: string[] = [];
jest.mock('../parts/ChatSounds', () => ({ playSound: (name: string) => sounds.push(name) }));
jest.mock('../../services/chatService', () => ({ chat: {} }));

const person = (uid: string): ChatUser => ({ uid, name: uid, status: 'offline' });
const [maya, theo, amina] = ['maya', 'theo', 'amina'].map(person);
const snacks: ChatGroup = { guid: 'snacks', name: 'snacks', owner: 'maya', membersCount: 4 };

/** Messages are numbered. Of Theo's conversation the list has the tenth, of the group's the fifth. */
const text = (id: number, more: Partial<ChatMessage> = {}): ChatMessage => ({
  id,
  category: 'message',
  type: 'text',
  text: String(id),
  sender: theo,
  conversationId: 'theo',
  ...more,
});
const inGroup = { conversationId: 'snacks' };
const conversations: ChatConversation[] = [
  {
    conversationId: 'theo',
    conversationType: 'user',
    conversationWith: theo,
    lastMessage: text(10),
    unreadMessageCount: 0,
  },
  {
    conversationId: 'snacks',
    conversationType: 'group',
    conversationWith: snacks,
    lastMessage: text(5, inGroup),
    unreadMessageCount: 1,
  },
];
const member = (user: ChatUser, more = {}) => ({
  message: text(11, { ...inGroup, category: 'action', type: 'groupMember', sender: user }),
  group: { ...snacks, membersCount: 5 },
  user,
  ...more,
});
const call = (id: number) =>
  ({ ...text(id), category: 'call', type: 'audio' }) as ChatEvents['onCallEnded'];
const receipt = { messageId: 5, conversationId: 'snacks', receiverType: 'group' } as const;

/** What a list shows once it has heard of something; "renewed" when it asks the service. */
function after<Row, Event extends keyof ChatEvents>(
  manager: ListManager<Row>,
  rows: Row[],
  event: Event,
  told: ChatEvents[Event],
) {
  let isRenewed = false;
  let shown = rows;
  const change = (next: (before: Row[]) => Row[]) => void (shown = next(shown));
  const list = { rows, keyword: '', change, renew: () => (isRenewed = true) };
  (manager.hears(list, maya)[event] as (what: ChatEvents[Event]) => void)(told);
  return isRenewed ? 'renewed' : shown;
}

const drawn = (rows: ChatConversation[] | 'renewed') =>
  rows === 'renewed'
    ? rows
    : rows
        .map(({ conversationWith, lastMessage, unreadMessageCount: unread }) => {
          const facts = [conversationWith.name, `#${lastMessage?.id}`, unread && `${unread} new`];
          if ('guid' in conversationWith) facts.push(`of ${conversationWith.membersCount}`);
          else if (conversationWith.status === 'online') facts.push('online');
          return facts.filter(Boolean).join(' ');
        })
        .join(', ');

const before = 'theo #10, snacks #5 1 new of 4';

// what happens, as the service tells it, the list afterwards
test.each<
  { [Event in keyof ChatEvents]: [string, Event, ChatEvents[Event], string] }[keyof ChatEvents]
>([
  ['news lead', 'onTextMessageReceived', text(11, inGroup), 'snacks #11 2 new of 4, theo #10'],
  ['what is known already is no news', 'onTextMessageReceived', text(10), before],
  ['a first message', 'onTextMessageReceived', text(11, { conversationId: 'amina' }), 'renewed'],
  [
    'a reply in a thread waits, too',
    'onMediaMessageReceived',
    text(11, { parentMessageId: 3 }),
    'theo #11 1 new, snacks #5 1 new of 4',
  ],
  ['a call', 'onIncomingCallReceived', call(11), 'theo #11 1 new, snacks #5 1 new of 4'],
  ['… counts once, though it is given up', 'onIncomingCallCancelled', call(10), before],
  ['a deletion brings back what was before', 'onMessageDeleted', text(10), 'renewed'],
  [
    'read on another phone',
    'onMessagesRead',
    { ...receipt, sender: maya },
    'theo #10, snacks #5 of 4',
  ],
  [
    'read before the newest came',
    'onMessagesRead',
    { ...receipt, messageId: 4, sender: maya },
    'renewed',
  ],
  ['read by somebody else', 'onMessagesRead', { ...receipt, sender: theo }, before],
  [
    'somebody comes',
    'onUserOnline',
    { ...theo, status: 'online' },
    'theo #10 online, snacks #5 1 new of 4',
  ],
  ['a new member', 'onGroupMemberJoined', member(amina), 'snacks #11 1 new of 5, theo #10'],
  ['added by oneself', 'onMemberAddedToGroup', member(amina, { by: maya }), before],
  ['one has been removed', 'onGroupMemberKicked', member(maya, { by: theo }), 'theo #10'],
])('recent: %s', (_title, event, told, list) => {
  expect(drawn(after(ConversationListManager, conversations, event, told))).toBe(list);
});

test('what one writes leads, nothing waits to be read, and a group has the name that one gives it', () => {
  let rows = conversations;
  const list = { rows, keyword: '', renew: () => {} };
  const change = (next: (before: typeof rows) => typeof rows) => void (rows = next(rows));
  const hears = ConversationListManager.hears({ ...list, change }, maya);
  hears.onMessageSent?.(text(11, { ...inGroup, sender: maya }));
  expect(drawn(rows)).toBe('snacks #11 1 new of 4, theo #10');
  hears.onGroupChanged?.({ ...snacks, name: 'pretzels' });
  expect(drawn(rows)).toBe('pretzels #11 1 new of 4, theo #10');
});

test('an edited text shows in its row', () => {
  const edited = text(10, { text: 'Mended' });
  const rows = after(ConversationListManager, conversations, 'onMessageEdited', edited);
  expect(rows).toMatchObject([{ lastMessage: { text: 'Mended' } }, conversations[1]]);
});

test('several who write at once make one sound', () => {
  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  sounds.length = 0;
  after(ConversationListManager, conversations, 'onTextMessageReceived', text(11));
  after(ConversationListManager, conversations, 'onTextMessageReceived', text(12));
  expect(sounds).toHaveLength(1);
});

const party: ChatGroup = { guid: 'party', name: 'party', owner: 'theo', hasJoined: true };

// what happens, as the service tells it, what is new in the list
test.each<[string, keyof ReturnType<typeof GroupListManager.hears>, object, object[]]>([
  ['a new member', 'onGroupMemberJoined', member(amina), [{ membersCount: 5, scope: 'admin' }]],
  ['another name', 'onGroupChanged', { ...snacks, name: 'pretzels' }, [{ name: 'pretzels' }]],
  [
    'other rights',
    'onGroupMemberScopeChanged',
    member(maya, { scope: 'participant' }),
    [{ scope: 'participant' }],
  ],
  [
    'one has left',
    'onGroupMemberLeft',
    { ...member(maya), group: { ...snacks, hasJoined: false } },
    [{ hasJoined: false }],
  ],
  ['one has been put out', 'onGroupMemberKicked', member(maya, { by: theo }), []],
  [
    'one has been added',
    'onMemberAddedToGroup',
    { ...member(maya), group: party },
    [party, { guid: 'snacks' }],
  ],
  [
    'somebody else has been added, far below',
    'onMemberAddedToGroup',
    { ...member(amina), group: party },
    [{ guid: 'snacks' }],
  ],
])('groups: %s', (_title, event, told, news) => {
  const groups: ChatGroup[] = [{ ...snacks, scope: 'admin' }];
  const rows = after(GroupListManager, groups, event as 'onGroupMemberLeft', told as never);
  expect(rows).toMatchObject(news);
});

test('teammates: somebody comes', () => {
  const online = { ...theo, status: 'online' } as const;
  expect(after(UserListManager, [amina, theo], 'onUserOnline', online)).toEqual([amina, online]);
});
