import { act, fireEvent, screen } from '@testing-library/react-native';

import type { Session } from '../../services/auth';
import { configureStore } from '../../store';
import { updateLoginnedUserInfo } from '../../store/lockerRoom';
import type { UserProfile } from '../../types/records';
import { renderPage } from '../renderPage';
import { ProfileEdit } from './ProfileEdit';

const asked: unknown[] = [];
jest.mock('../../api/client', () => ({
  api: {
    get: () => new Promise(() => {}),
    post: async (_address: string, body: unknown) => {
      asked.push(body);
      return { data: { status: 1, data: { result: true } } };
    },
  },
}));

jest.useFakeTimers();

test('a user name is asked about once its last letter is there', async () => {
  const maya = { _id: 'maya', username: 'maya', display_name: 'Maya' } as UserProfile;
  const store = configureStore();
  store.dispatch({ type: 'SIGN_IN', session: { userToken: 'a', userId: 'maya' } as Session });
  store.dispatch(updateLoginnedUserInfo(maya));
  renderPage('ProfileEdit', ProfileEdit, undefined, store);

  const field = await screen.findByLabelText('Username');
  for (const typed of ['L', 'Lu', 'Luc', 'Luck', 'Lucky']) {
    fireEvent.changeText(field, typed);
    act(() => jest.advanceTimersByTime(200));
    expect(screen.queryByText(/username is invalid/)).toBeNull();
  }
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(asked).toEqual([{ display_name: 'Lucky' }]);
});
