/*
 * Renders the sheet for one message at a time, as seen by Maya, and reads off which actions it
 * offers. That depends on whose message it is, its kind, the partner, Maya's scope in a group, the
 * features switched on, and whether a thread is open. The last test presses the actions and checks
 * where each leads.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { openPage, pushPage } from '../../services/navigation';
import type { ArrivedMessage, MemberScope, Partner } from '../../types/chat';
import { FanChatContext } from '../FanChatContext';
import { ConversationContext } from '../openConversation';
import { FanChatMessageActions } from './FanChatMessageActions';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
/**
 * Every feature is on unless its name is in this set. Jest lets a mock's factory use outside
 * variables only if their names begin with `mock`.
 */
const mockOff = new Set<string>();
jest.mock('../features', () => ({ useFeature: (feature: string) => !mockOff.has(feature) }));
jest.mock('../../services/navigation');
const mockTold: unknown[] = [];
jest.mock('../../services/chatService', () => ({
  listen: () => () => {},
  tell: (...told: unknown[]) => mockTold.push(told),
  chat: { deleteMessage: async ({ id }: { id: number }) => ({ id, deletedAt: 1 }) },
}));

const maya = { uid: 'maya', name: 'Maya' };
const theo = { uid: 'theo', name: 'Theo' };
const toTheo: Partner = { type: 'user', item: theo };
/**
 * The scope is Maya's own in the group, and decides whether she may delete what others wrote.
 */
const group = (scope: MemberScope): Partner => ({
  type: 'group',
  item: { guid: 'snacks', name: 'Snack committee', owner: 'maya', scope },
});
const text = { id: 7, category: 'message', type: 'text', sender: maya } as const;
const file = { ...text, type: 'file' };
const sticker = { ...text, category: 'custom', type: 'extension_sticker' } as const;
const others = { ...text, sender: theo };

/**
 * Being a mock, it closes nothing: the sheet stays after a press, and one render serves several.
 */
const showOver = jest.fn();
const show = (message: ArrivedMessage, partner: Partner, parentId?: number) =>
  render(
    <FanChatContext value={maya}>
      <ConversationContext value={{ partner, parentId, showOver }}>
        <FanChatMessageActions over={{ shows: 'openMessageActions', message }} />
      </ConversationContext>
    </FanChatContext>,
    { wrapper: NavigationContainer },
  );
/**
 * Finds the rows by words in their labels, from top to bottom. A new action whose label has none
 * of these words would go unnoticed here. `queryAllByText` gives an empty list where
 * `getAllByText` would throw, which the tests for no rows need.
 */
const offered = () =>
  screen.queryAllByText(/Thread|message|Privately/).map((label) => label.props.children);

const START = 'Start Thread';
const EDIT = 'Edit message';
const DELETE = 'Delete message';
const PRIVATE = 'Send Message Privately';
beforeEach(() => mockOff.clear());

// The order of the rows counts too. A file can't be edited, a sticker starts no thread, and
// neither does a reply, which already hangs on message 3.
test.each([
  ['one’s own text', text, toTheo, [START, EDIT, DELETE]],
  ['one’s own file', file, toTheo, [START, DELETE]],
  ['one’s own sticker', sticker, toTheo, [DELETE]],
  ['one’s own reply', { ...file, parentMessageId: 3 }, toTheo, [DELETE]],
  ['what somebody else wrote', others, toTheo, [START]],
  ['… in a group', others, group('participant'), [PRIVATE, START]],
  ['… in a group that one looks after', others, group('moderator'), [PRIVATE, START, DELETE]],
])('what can be done with %s', (_title, message, partner, rows) => {
  show(message, partner);
  expect(offered()).toEqual(rows);
});

// The third argument opens the thread of the file itself, so “Start Thread” is gone. The switch
// for deleting counts between two people, but not in the group, where the row remains.
test('what is switched off is not offered, and a thread has no threads', () => {
  mockOff.add('isDeleteMessageEnabled');
  show(file, toTheo, file.id);
  expect(offered()).toEqual([]);
  show(file, group('participant'), file.id);
  expect(offered()).toEqual([DELETE]);
});

test('each closes the sheet, and does what it says', async () => {
  show(others, group('admin'));
  fireEvent.press(screen.getByText(PRIVATE));
  // From the group, this leads to the conversation with the message's sender, not back to the
  // group.
  expect(pushPage).toHaveBeenCalledWith('FanChatMessages', toTheo);
  fireEvent.press(screen.getByText(START));
  const thread = { partner: group('admin'), message: others };
  expect(openPage).toHaveBeenCalledWith('FanChatMessageThread', thread);
  // Deleting is told only after the service has answered, so the press is awaited to let that
  // promise settle.
  await act(async () => fireEvent.press(screen.getByText(DELETE)));
  expect(mockTold).toEqual([['onMessageDeleted', { id: others.id, deletedAt: 1 }]]);
  // One call without arguments for each of the three presses: that clears what lies over the page.
  expect(showOver.mock.calls).toEqual([[], [], []]);
});
