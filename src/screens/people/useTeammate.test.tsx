/*
 * Checks that a step whose reply carries no message still gets words in a snackbar. The store and
 * the hooks are the app's own. Just the API client is replaced, and its bare status 1 makes
 * `useTeammate` fall back on its own texts.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { offerPlace, snackbarsAt } from '../../services/snackbar';
import { configureStore } from '../../store';
import { useFavouriteStep } from '../sports/useFavourite';
import { useTeammate } from './useTeammate';

jest.mock('../../api/client', () => ({ api: { post: async () => ({ data: { status: 1 } }) } }));

const store = configureStore();
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
const iris = { _id: 'iris', username: 'iris', display_name: 'Iris', role: 'celebrity' } as const;
const useSteps = () => ({ teammate: useTeammate(), favourite: useFavouriteStep(iris)! });
const { teammate, favourite } = renderHook(useSteps, { wrapper }).result.current;
const place = Symbol();
offerPlace(place);

// All cases share one store and one place, so the newest snackbar is read. 'add' gets the name
// appended, 'accept' and 'remove' have it put in for {name}.
test.each([
  ['a request', () => teammate('add', iris), 'Teammate request sent to Iris'],
  ['its answer', () => teammate('accept', iris), 'You and Iris are teammates'],
  ['an end', () => teammate('remove', iris), 'You and Iris are no longer teammates'],
  ['a new favorite', () => favourite('add'), 'Added to favorites'],
])('%s that the server takes without a word is told all the same', async (_title, take, words) => {
  await take();
  expect(snackbarsAt(place).at(-1)?.message).toBe(words);
});
