import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { ChatExtensions, ChatMessage } from '../../types/chat';
import { CanReact, FanChatMessageReactions } from './FanChatMessageReactions';

const mockSent: { body: object; fail: () => void }[] = [];
jest.mock('../../services/chatService', () => ({
  chat: {
    callExtension: ({ body }: { body: object }) =>
      new Promise((_, fail) => mockSent.push({ body, fail })),
  },
}));
beforeEach(() => void (mockSent.length = 0));

const theo = { theo: { name: 'Theo' } };
const both = { ...theo, amina: { name: 'Amina' } };

type Shown = Partial<ChatMessage> & {
  reactions?: ChatExtensions['reactions'];
  isInviting?: boolean;
  canReact?: boolean;
};
const strip = ({ reactions, isInviting = true, canReact = true, ...message }: Shown) => (
  <CanReact value={canReact}>
    <FanChatMessageReactions
      isOwn={false}
      isInviting={isInviting}
      message={{
        id: 7,
        category: 'message',
        type: 'text',
        metadata: { '@injected': { extensions: { reactions } } },
        ...message,
      }}
    />
  </CanReact>
);
const buttons = () => screen.queryAllByRole('button').map((one) => one.props.accessibilityLabel);

const add = 'Add a reaction';
test.each<[string, Shown, string[]]>([
  ['a message without any invites one', {}, [add]],
  [
    'each emoji has its count, in the order of the service',
    { reactions: { ':joy:': theo, ':+1:': both } },
    ['😂 1, React', '👍 2, React', add],
  ],
  [
    'one that was taken back is gone',
    { reactions: { ':joy:': {}, ':+1:': theo } },
    ['👍 1, React', add],
  ],
  ['a meeting invites none', { isInviting: false, reactions: { ':joy:': {} } }, []],
  ['… but shows them', { isInviting: false, reactions: { ':+1:': theo } }, ['👍 1, React', add]],
  ['nobody reacts to what was deleted', { deletedAt: 1, reactions: { ':+1:': theo } }, []],
  ['nobody reacts where that is off', { canReact: false, reactions: { ':+1:': theo } }, []],
])('%s', (_, shown, expected) => {
  render(strip(shown));
  expect(buttons()).toEqual(expected);
});

test('a tap asks the service once, and counts change with the message only', async () => {
  const reactions = { ':+1::skin-tone-4:': theo };
  render(strip({ reactions }));
  const chip = () => screen.getByRole('button', { name: '👍🏽 1, React' });
  fireEvent.press(chip());
  fireEvent.press(chip());
  expect(mockSent.map(({ body }) => body)).toEqual([{ msgId: 7, emoji: ':+1::skin-tone-4:' }]);
  expect(chip()).toBeBusy();

  await act(async () => mockSent[0].fail());
  expect(chip()).not.toBeBusy();

  screen.rerender(strip({ reactions: { ':+1::skin-tone-4:': both } }));
  expect(buttons()).toEqual(['👍🏽 2, React', add]);
});
