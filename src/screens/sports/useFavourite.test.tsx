/*
 * Runs the favourite hooks against a mocked client that notes what is posted and gives the same
 * answer to each request. One store serves all tests, so a relation set by one is still there in
 * the next; tests that read relations back therefore use ids of their own. The noted requests and
 * the answer's status are reset before each test.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { configureStore } from '../../store';
import { useAddFavourites, useFavourite } from './useFavourite';

/** The last word of each address that was asked, and what it was sent. */
const sent: unknown[] = [];
/**
 * Shared and changeable: a test sets status to 0 to play a refusal, which arrives as an ordinary
 * reply and not as an error.
 */
const answer = { status: 1, message: 'Done.' };
jest.mock('../../api/client', () => ({
  api: {
    post: async (address: string, body: unknown) => {
      sent.push([address.split('/').at(-1), body]);
      return { data: answer };
    },
  },
}));
beforeEach(() => {
  // Emptied in place, because the mock pushes into this same array.
  sent.splice(0);
  answer.status = 1;
});

const store = configureStore();
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
const favourite = (account: Parameters<typeof useFavourite>[0]) =>
  renderHook(() => useFavourite(account), { wrapper }).result.current;

/**
 * Adding sends a list even for one team, removing sends a single id.
 */
const byTeamId = [
  ['addFavTeams', { type: 'Team', id: [{ id: 'global-7' }] }],
  ['removeTeam', { item: 'global-7' }],
];
const byAccount = (type: string) => [
  ['add', { type, id: 'account-1' }],
  ['remove', { item: 'account-1' }],
];

test.each([
  ['a team goes by the id that all leagues know', 'team', 'global-7', byTeamId],
  ['a team of which only the account is known goes by that', 'team', undefined, byAccount('Team')],
  ['an athlete goes by the account', 'celebrity', undefined, byAccount('Celebrity')],
  ['so does the press', 'media', undefined, byAccount('Media')],
] as const)('%s', async (_title, role, sportsdata_global_team_id, requests) => {
  const { add, remove } = favourite({ _id: 'account-1', role, sportsdata_global_team_id })!;
  expect(await add()).toEqual(answer);
  await remove();
  expect(sent).toEqual(requests);
});

test('a fan is nobody’s favourite', () => {
  expect(favourite({ _id: 'account-1', role: 'user' })).toBeUndefined();
});

test('several are added in one go, and all pages know of them', async () => {
  const add = renderHook(() => useAddFavourites(), { wrapper }).result.current;
  const team = { _id: 'team-1', role: 'team', sportsdata_global_team_id: 'global-1' } as const;
  const player = { _id: 'player-1', role: 'celebrity', name: 'Linus' } as const;
  await add('team', [team]);
  await add('celebrity', [player]);
  // Teams are sent as bare ids, players as whole rows with the id put in.
  expect(sent).toEqual([
    ['addFavTeams', { type: 'Team', id: [{ id: 'global-1' }] }],
    ['add', { type: 'Celebrity', id: [{ ...player, id: 'player-1' }] }],
  ]);
  const { relations } = store.getState();
  expect([relations['team-1'], relations['player-1']]).toMatchObject(
    Array(2).fill({ flags: { is_favourite: true } }),
  );
});

test('changes that overlap all count', async () => {
  // Both hooks are set up before anything is sent. If a change were built on relations read that
  // early, the second would wipe out the first.
  const [one, other] = ['media-2', 'media-3'].map((_id) => favourite({ _id, role: 'media' })!);
  await Promise.all([one.add(), other.add()]);
  await Promise.all([one.remove(), other.remove()]);
  const { relations } = store.getState();
  expect([relations['media-2'], relations['media-3']]).toMatchObject(
    Array(2).fill({ flags: { is_favourite: false } }),
  );
});

test('what the server refuses is no favourite', async () => {
  answer.status = 0;
  const media = favourite({ _id: 'media-1', role: 'media' })!;
  // The error is the reply itself. It is thrown before anything is dispatched, so the store has no
  // entry for the account.
  await expect(media.add()).rejects.toEqual(answer);
  expect(store.getState().relations['media-1']).toBeUndefined();
});
