/*
 * Draws polls and stickers through `MessageBubble` as the viewer `maya` and checks what shows,
 * what the service is asked and what a long press opens. The mocked `callExtension` puts each
 * request into `mockVotes` and leaves it open until a test settles it. Vote stories are strings of
 * steps that tap, settle the oldest request or draw the poll again with new results. Requests must
 * not stay open from one test to the next, as all polls here have the same id and so share one
 * queue.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { ChatMessage } from '../../types/chat';
import { FanChatContext } from '../FanChatContext';
import { MessagesContext } from '../openConversation';
import { MessageBubble } from './MessageBubble';

// These need a phone.
jest.mock('./mediaBubbles', () => ({}));
jest.mock('./audioBubbles', () => ({}));
jest.mock('./fileBubbles', () => ({}));

type Vote = { vote: number; answer: () => void; fail: () => void };
/**
 * Unsettled requests, oldest first. Jest lifts `jest.mock` above the imports and lets its factory
 * use outer variables only if their names begin with `mock`.
 */
const mockVotes: Vote[] = [];
jest.mock('../../services/chatService', () => ({
  getLoggedinUser: async () => undefined,
  chat: {
    isFeatureEnabled: async () => true,
    callExtension: ({ body }: { body: { vote: number } }) =>
      new Promise<void>((answer, fail) => mockVotes.push({ ...body, answer, fail })),
  },
}));

const showOver = jest.fn();
const show = (message: ChatMessage) => (
  <FanChatContext value={{ uid: 'maya', name: 'Maya' }}>
    <MessagesContext value={{ showOver, canTakePart: true, hasReactions: false }}>
      <MessageBubble message={message} />
    </MessagesContext>
  </FanChatContext>
);

/** Who has chosen what: "theo kofi | | amina". */
function poll(votes: string, asker = 'theo'): ChatMessage {
  // Empty strings left by the spaces are filtered out: 'kofi | |' becomes [['kofi'], [], []].
  const chosen = votes.split('|').map((uids) => uids.split(' ').filter(Boolean));
  const options = chosen.map((uids, index) => [
    index + 1,
    {
      text: 'ABC'[index],
      // The service may leave out a 0.
      count: uids.length || undefined,
      voters: Object.fromEntries(uids.map((id) => [id, {}])),
    },
  ]);
  const results = { total: chosen.flat().length, options: Object.fromEntries(options) };
  const polls = { id: 7, question: 'Which?', options: ['A', 'B', 'C'], results };
  // A new object on each call, so drawing the poll again counts as news to the hook, which
  // compares metadata by identity.
  const metadata = { '@injected': { extensions: { polls } } };
  const sender = { uid: asker, name: asker };
  return { id: 7, category: 'custom', type: 'extension_poll', sender, metadata };
}

/** "50 ✓50 0, 2 votes": each option's percentage, and how many have voted. */
function read() {
  // A text's children may be several, such as 2, ' ' and 'votes'; joined they read '2 votes'.
  const said = (texts: ReturnType<typeof screen.getAllByText>) =>
    texts.map(({ props }) => [props.children].flat().join(''));
  const options = screen.queryAllByRole('button').map(({ props }) => props['aria-pressed']);
  const shares = said(screen.getAllByText(/^[\d.]+$/));
  const marked = shares.map((share, index) => (options[index] ? `✓${share}` : share));
  return `${marked.join(' ')}, ${said([screen.getByText(/votes?$/)])}`;
}

test.each([
  ['nobody has voted', '| |', '0 0 0, 0 votes'],
  ['one has', '| amina |', '0 100 0, 1 vote'],
  [
    'three disagree',
    'amina | maya | kofi',
    '33.33333333333333 ✓33.33333333333333 33.33333333333333, 3 votes',
  ],
])('a poll shows its results: %s', (_title, votes, shown) => {
  render(show(poll(votes)));
  expect(read()).toBe(shown);
});

/** What the service is asked is answered in its order. `news` is what it tells of everybody's votes. */
const steps = {
  tap: (number: string) => fireEvent.press(screen.getAllByRole('button')[Number(number) - 1]),
  // Taking the request out leaves in `mockVotes` just what is still unanswered, which the last
  // column of the stories names.
  answer: () => mockVotes.shift()?.answer(),
  fail: () => mockVotes.shift()?.fail(),
  news: (votes: string) => screen.rerender(show(poll(votes))),
};

// The next vote on the same poll would wait for it.
afterEach(() => act(async () => mockVotes.splice(0).forEach(({ answer }) => answer())));

// In '… in the order of the taps', the news confirms the vote for 2 and the one for 1 stays on
// top: 100 0 0. The answer then lets the second request out, so '1' is left open.
test.each([
  ['counts at once', 'tap:3', '50 0 ✓50, 2 votes', '3'],
  ['counts once, though tapped twice', 'tap:3 tap:3 answer', '50 0 ✓50, 2 votes', ''],
  ['… and though the service tells of it', 'tap:3 news:kofi||maya answer', '50 0 ✓50, 2 votes', ''],
  ['leaves the others theirs', 'tap:2 news:kofi|amina|theo', '25 ✓50 25, 4 votes', '2'],
  ['moves', 'tap:2 answer tap:1', '✓100 0 0, 2 votes', '1'],
  ['… in the order of the taps', 'tap:2 tap:1 news:kofi|maya| answer', '✓100 0 0, 2 votes', '1'],
  ['… on another phone, too', 'tap:2 answer news:kofi||maya', '50 0 ✓50, 2 votes', ''],
  [
    '… there before the answer is here',
    'tap:2 news:kofi|maya| news:kofi||maya answer',
    '50 0 ✓50, 2 votes',
    '',
  ],
  ['is taken back if it gets lost', 'tap:2 fail', '100 0 0, 1 vote', ''],
])('a vote %s', async (_title, story, shown, asked) => {
  render(show(poll('kofi | |')));
  for (const step of story.split(' ')) {
    const [name, told] = step.split(':') as [keyof typeof steps, string];
    // An awaited `act` lets the promises of the queue and the redrawing settle before the next
    // step.
    await act(async () => void steps[name](told));
  }
  expect(read()).toBe(shown);
  expect(mockVotes.map(({ vote }) => vote).join(' ')).toBe(asked);
});

const sticker: ChatMessage = {
  id: 8,
  category: 'custom',
  type: 'extension_sticker',
  sender: { uid: 'maya', name: 'Maya' },
  data: { customData: { sticker_url: '/anchor.svg', sticker_name: 'Anchor' } },
};

test('polls and stickers of one’s own are held to see what can be done with them', () => {
  const { rerender } = render(show(poll('kofi | |', 'maya')));
  expect(screen.queryAllByRole('button')).toEqual([]);
  fireEvent(screen.getByText('Which?'), 'longPress');
  rerender(show(sticker));
  fireEvent(screen.getByLabelText('Anchor'), 'longPress');
  const opened = showOver.mock.calls.map(([{ shows, message }]) => [shows, message.id]);
  expect(opened).toEqual([
    ['openMessageActions', 7],
    ['openMessageActions', 8],
  ]);

  const theo = { uid: 'theo', name: 'Theo' };
  rerender(show({ ...sticker, sender: theo }));
  fireEvent(screen.getByLabelText('Anchor'), 'longPress');
  // Still the two calls from before: somebody else's sticker has no handler for a long press.
  expect(showOver).toHaveBeenCalledTimes(2);
});
