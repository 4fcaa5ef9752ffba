/*
 * Checks which buttons stand under a message, and how they behave between a tap and the service's
 * answer. The chat service is replaced by one that records each request and leaves it open until
 * the test answers or fails it, so the waiting state can be looked at. Each test renders the strip
 * with made-up reactions and then renders it again with others, which plays the part of the
 * updated message.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { ChatExtensions, ChatMessage } from '../../types/chat';
import { FanChatContext } from '../FanChatContext';
import { MessagesContext } from '../openConversation';
import { FanChatMessageReactions } from './FanChatMessageReactions';

/**
 * Requests in the order they were made, each with the functions that settle its promise. Jest
 * lifts the mock factory above the imports and lets it refer to outside variables only if their
 * names begin with `mock`.
 */
const mockSent: { body: object; answer: () => void; fail: () => void }[] = [];
jest.mock('../../services/chatService', () => ({
  getLoggedinUser: async () => undefined,
  chat: {
    callExtension: ({ body }: { body: object }) =>
      new Promise<void>((answer, fail) => mockSent.push({ body, answer, fail })),
  },
}));
// Emptied in place, because the mocked service keeps pushing into this same array.
beforeEach(() => void (mockSent.length = 0));

const theo = { theo: { name: 'Theo' } };
const both = { ...theo, amina: { name: 'Amina' } };

type Shown = Partial<ChatMessage> & {
  reactions?: ChatExtensions['reactions'];
  hasReactions?: boolean;
  canTakePart?: boolean;
};
const showOver = jest.fn();
/**
 * Draws the strip as Maya sees it, who takes part unless a test says otherwise. Remaining fields
 * are spread over the default message, so `type: 'meeting'` replaces 'text'. The id is a number,
 * as for a message the service knows; otherwise the add button would be disabled.
 */
const strip = ({ reactions, hasReactions = true, canTakePart = true, ...message }: Shown) => (
  <FanChatContext value={{ uid: 'maya', name: 'Maya' }}>
    <MessagesContext value={{ showOver, hasReactions, canTakePart }}>
      <FanChatMessageReactions
        isOwn={false}
        message={{
          id: 7,
          category: 'message',
          type: 'text',
          metadata: { '@injected': { extensions: { reactions } } },
          ...message,
        }}
      />
    </MessagesContext>
  </FanChatContext>
);
/**
 * Labels in the order of the screen, so comparing them checks the order of the chips as well as
 * their counts.
 */
const buttons = () => screen.queryAllByRole('button').map((one) => one.props.accessibilityLabel);

const add = 'Add a reaction';
// An emoji with an empty object of people counts as none: it gets no chip, and a meeting that has
// only such entries shows nothing at all.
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
  ['a meeting invites none', { type: 'meeting', reactions: { ':joy:': {} } }, []],
  ['… but shows them', { type: 'meeting', reactions: { ':+1:': theo } }, ['👍 1, React', add]],
  ['nobody reacts to what was deleted', { deletedAt: 1, reactions: { ':+1:': theo } }, []],
  ['nobody reacts where that is off', { hasReactions: false, reactions: { ':+1:': theo } }, []],
  [
    'who is out of the group only sees them',
    { canTakePart: false, reactions: { ':+1:': theo } },
    ['👍 1'],
  ],
])('%s', (_, shown, expected) => {
  render(strip(shown));
  expect(buttons()).toEqual(expected);
});

// The chip already has Theo's 1, and Maya's tap leaves it at 1. It becomes 2 only when a message
// with two people is rendered.
test('a tap asks the service once, and counts change with the message only', async () => {
  const reactions = { ':+1::skin-tone-4:': theo };
  render(strip({ reactions }));
  const chip = () => screen.getByRole('button', { name: '👍🏽 1, React' });
  await act(async () => fireEvent.press(chip()));
  // The first request is still open here, so this tap must not add a second entry to mockSent.
  fireEvent.press(chip());
  expect(mockSent.map(({ body }) => body)).toEqual([{ msgId: 7, emoji: ':+1::skin-tone-4:' }]);
  expect(chip()).toBeBusy();

  await act(async () => mockSent[0].fail());
  expect(chip()).not.toBeBusy();

  screen.rerender(strip({ reactions: { ':+1::skin-tone-4:': both } }));
  expect(buttons()).toEqual(['👍🏽 2, React', add]);
});

// The same message is drawn twice, so the waiting state has to be shared between strips and can't
// live in one of them. The tap on the second strip must send nothing, since the service would take
// it as a change of mind.
test('a reaction on its way shows wherever the message does, and is not taken back there', async () => {
  const message = strip({ reactions: { ':joy:': theo } });
  render(
    <>
      {message}
      {message}
    </>,
  );
  const chips = () => screen.getAllByRole('button', { name: '😂 1, React' });
  await act(async () => fireEvent.press(chips()[0]));
  expect(chips()[1]).toBeBusy();
  fireEvent.press(chips()[1]);
  await act(async () => mockSent[0].fail());
  expect(chips()[1]).not.toBeBusy();
  expect(mockSent).toHaveLength(1);
});

// A picked emoji has no count until the message brings one, hence the label '❤️, React'. The
// service's answer ends the waiting but not the chip's stay. Once a message has contained Maya's
// heart, the message alone decides, and the chip goes when the heart does.
test('what one has picked stays, whatever others do until the service tells of it', async () => {
  render(strip({}));
  fireEvent.press(screen.getByRole('button', { name: add }));
  await act(async () => showOver.mock.lastCall[0].pick(':heart:'));
  const heart = () => screen.getByRole('button', { name: '❤️, React' });
  expect(heart()).toBeBusy();

  screen.rerender(strip({ reactions: { ':joy:': theo } }));
  expect(buttons()).toEqual(['😂 1, React', '❤️, React', add]);
  await act(async () => mockSent[0].answer());
  expect(heart()).not.toBeBusy();

  screen.rerender(strip({ reactions: { ':joy:': theo, ':heart:': { maya: { name: 'Maya' } } } }));
  expect(buttons()).toEqual(['😂 1, React', '❤️ 1, React', add]);
  screen.rerender(strip({ reactions: { ':joy:': theo } }));
  expect(buttons()).toEqual(['😂 1, React', add]);
});
