/*
 * Checks through the full list of one section that an owner can tick a task off and that others
 * can't. Only the API is replaced, so the store, the request and the reload after it are the real
 * ones.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { Session } from '../../services/auth';
import { configureStore } from '../../store';
import { renderPage } from '../renderPage';
import { SportsHistorySeeMore } from './SportsHistorySeeMore';

/**
 * Stands for what the server remembers between requests. Jest moves the mock above the imports and
 * lets it use outer variables only if their names start with `mock`.
 */
let mockAnswer: 'Yes' | 'No';
jest.mock('../../api/client', () => ({
  api: {
    post: async (address: string) => {
      if (address.endsWith('/performed')) mockAnswer = 'Yes';
      const result = [{ _id: 'task', task: 'See a game seven', performed: mockAnswer }];
      return { data: { status: 1, data: { result } } };
    },
  },
}));

test.each([
  ['one’s own task is done once it is pressed', 'maya', true],
  ['nobody else can call it done', 'theo', false],
])('%s', async (_title, userId, isOwn) => {
  // Set anew for each case, as the one before may have left 'Yes'.
  mockAnswer = 'No';
  const store = configureStore();
  store.dispatch({ type: 'SIGN_IN', session: { userToken: 'a token', userId } as Session });
  renderPage(
    'SportsHistorySeeMore',
    SportsHistorySeeMore,
    { screen: 'Bucket List', user: 'maya' },
    store,
  );
  const name = 'See a game seven';
  fireEvent.press(await screen.findByRole('checkbox', { name, disabled: !isOwn }));
  await waitFor(() => expect(screen.getByRole('checkbox', { checked: isOwn })).toBeTruthy());
});
