import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { configureStore } from '../../store';
import { useFavourite } from './useFavourite';

/** The last word of each address that was asked, and what it was sent. */
const sent: unknown[] = [];
jest.mock('../../api/client', () => ({
  api: {
    post: async (address: string, body: unknown) => {
      sent.push([address.split('/').at(-1), body]);
      return { data: { message: 'Done.' } };
    },
  },
}));
beforeEach(() => void sent.splice(0));

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={configureStore()}>{children}</Provider>
);
const favourite = (account: Parameters<typeof useFavourite>[0]) =>
  renderHook(() => useFavourite(account), { wrapper }).result.current;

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
  const { id, add, remove } = favourite({ _id: 'account-1', role, sportsdata_global_team_id })!;
  expect(id).toBe(sportsdata_global_team_id ?? 'account-1');
  expect(await add()).toEqual({ message: 'Done.' });
  await remove();
  expect(sent).toEqual(requests);
});

test('a fan is nobody’s favourite', () => {
  expect(favourite({ _id: 'account-1', role: 'user' })).toBeUndefined();
});
