/*
 * Drives the vote page through its search field, its bars and its button, with votes, people and
 * navigation mocked. The mocks note checks, votes and opened pages in the order they happen,
 * answer from one shared server object, and keep each search pending until a test answers it.
 * Opening the page resets all of that, signs a user in unless a guest is wanted, and renders.
 * After that a test has to answer the first search before there are bars to press.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { Session } from '../../services/auth';
import { configureStore } from '../../store';
import type { VoteCandidate } from '../../types/records';
import { renderPage } from '../renderPage';
import { PollBannerScreen } from './PollBannerScreen';

const bench = { _id: 'bench', title: 'The Long Bench' };
const grill = { _id: 'grill', title: 'Two-Minute Grill' };

const happened: string[] = [];
/** What the server holds. A search is answered when the test says so. */
const server = {
  hasVoted: 0 as unknown,
  ranking: [] as VoteCandidate[] | Promise<VoteCandidate[]>,
};
const searches: { term: string; answer: (data: object) => void }[] = [];

const reply = (data: object) => ({ data: { data } });
jest.mock('../../api/votes', () => ({
  listAndSearchBarListForVote: ({ term }: { term: string }) =>
    new Promise((resolve) => searches.push({ term, answer: (data) => resolve(reply(data)) })),
  // The await takes a plain list as well as a promise that a test settles later. The ranking is
  // read when the request is made, so replacing it affects later requests only.
  barListForVoteLeaderBoard: async () => reply({ result: await server.ranking }),
  // From here on the check of the user reports a vote.
  barSelectionVoteNow: async ({ votes_id }: { votes_id: string }) => {
    happened.push(`vote for ${votes_id}`);
    server.hasVoted = 1;
  },
}));
jest.mock('../../api/people', () => ({
  fetchUserDetails: async () => {
    happened.push('check');
    return reply({ user: { has_voted: server.hasVoted } });
  },
}));
jest.mock('../../services/navigation', () => ({
  openPage: (name: string, params: object) => happened.push(name + JSON.stringify(params)),
}));
jest.mock('../../platform/keyboard', () => ({
  KeyboardAwareScrollView: jest.requireActual('react-native').ScrollView,
}));

/**
 * Goes to the latest search; act lets the updates that follow settle before the test looks at the
 * screen.
 */
const answer = (data: object) => act(async () => searches.at(-1)!.answer(data));
/**
 * Called without bars, it answers with an empty list.
 */
const found = (...result: VoteCandidate[]) => answer({ result, coming_soon: false });
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Choose a Bar'), text);
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

async function open({
  isGuest = false,
  hasVoted = 0 as unknown,
  ranking = [] as typeof server.ranking,
} = {}) {
  // Emptied in place, because the mocks push into these same arrays.
  happened.length = searches.length = 0;
  Object.assign(server, { hasVoted, ranking });
  const store = configureStore();
  const session = { userToken: 'a token', userId: 'maya' } as Session;
  if (!isGuest) store.dispatch({ type: 'SIGN_IN', session });
  renderPage('PollBanner', PollBannerScreen, undefined, store);
  // Lets what starts on mounting settle, except for the search, which stays pending.
  await act(async () => {});
}

test('a vote needs a bar, counts once, and gives way to thanks', async () => {
  await open();
  await found(bench, grill);
  await press('Vote Now');
  // This is the check made on opening; without a chosen bar the press adds nothing.
  expect(happened).toEqual(['check']);

  // Choosing a bar puts its title into the search, as the next line shows.
  await press('Two-Minute Grill');
  expect(searches.at(-1)!.term).toBe('Two-Minute Grill');
  // Typing drops the choice, even though the same bar is found again, so the next press sends no
  // vote.
  type('Two');
  await found(grill);
  await press('Vote Now');
  expect(happened).toEqual(['check']);

  await press('Two-Minute Grill');
  await press('Vote Now');
  // The page checks the user once more after the vote.
  expect(happened).toEqual(['check', 'vote for grill', 'check']);
  expect(screen.getByText(/Your vote has been/)).toBeTruthy();
  expect(screen.queryByText('Vote Now')).toBeNull();
});

test('a ranking from before the vote that comes after it is left out', async () => {
  let arrive!: (ranking: VoteCandidate[]) => void;
  // This first ranking stays pending until arrive is called, well after the vote.
  await open({ ranking: new Promise((resolve) => (arrive = resolve)) });
  await found(grill);
  await press('Two-Minute Grill');
  server.ranking = [{ ...grill, voted_users: ['maya'] }];
  await press('Vote Now');
  // The old ranking, without any vote, comes last and must not replace the one that counts maya's.
  await act(async () => arrive([grill]));
  expect(screen.getByText('1 vote')).toBeTruthy();
});

test('a guest chooses, and signs up to vote', async () => {
  await open({ isGuest: true });
  await found(bench);
  await press('The Long Bench');
  await press('Vote Now');
  // There is no check and no vote in the list: a guest is only sent to sign up.
  expect(happened).toEqual(['SignUp{"from":"PollBanner"}']);
});

test('only the answer to the latest text is shown', async () => {
  await open();
  // Kept by hand, since the helper answers the latest search and this one is soon overtaken.
  const first = searches[0];
  type('two');
  await found(grill);
  await act(async () => first.answer({ result: [bench], coming_soon: false }));
  expect(screen.getByText('Two-Minute Grill')).toBeTruthy();
  expect(screen.queryByText('The Long Bench')).toBeNull();

  type('nowhere');
  await found();
  expect(screen.getByText('No Bars Found')).toBeTruthy();
  await answer({});
  expect(screen.getByText('No Bars Found')).toBeTruthy();
});

test('before the vote opens nobody can choose, and the last champion is shown', async () => {
  // The user counts as having voted, yet the field is there, though locked: a vote that is still
  // to open goes before the thanks.
  await open({ hasVoted: 1, ranking: [bench] });
  await answer({ result: [bench], coming_soon: true });
  expect(screen.getByText('Voting Starts Soon!')).toBeTruthy();
  expect(screen.getByText('Voting opens soon')).toBeTruthy();
  expect(screen.getByText("Last Year's Champion")).toBeTruthy();
  expect(screen.getByLabelText('Choose a Bar').props.editable).toBe(false);
  expect(screen.queryByText('The Long Bench')).toBeNull();
});

// Only the number 1 counts, neither the same digit as text nor another number.
test.each([
  [1, true],
  ['1', false],
  [2, false],
])('has_voted %p is a vote: %p', async (hasVoted, isThanked) => {
  await open({ hasVoted });
  await found(bench);
  expect(Boolean(screen.queryByText(/Your vote has been/))).toBe(isThanked);
});

test('the ranking counts votes and places', async () => {
  const bar = (place: number, votes: number) => ({
    _id: String(place),
    title: `Bar ${place}`,
    voted_users: Array(votes).fill('somebody'),
  });
  await open({
    ranking: [3, 1, 0, 0, 0, 0, 0, 0, 0, 0].map((votes, index) => bar(index + 1, votes)),
  });
  await found();
  // The plural starts at 2, so 0 reads "0 vote".
  expect(screen.getAllByText(/^\d+ votes?$/).map(({ props }) => props.children)).toEqual([
    '3 votes',
    '1 vote',
    ...Array(8).fill('0 vote'),
  ]);
  // Exactly two digits match, which picks out the places and passes over the votes.
  expect(screen.getAllByText(/^\d\d$/).map(({ props }) => props.children)).toEqual(
    '01 02 03 04 05 06 07 08 09 10'.split(' '),
  );
});
