import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { AuthContext, type Session } from '../../services/auth';
import { openPage } from '../../services/navigation';
import {
  getAuthToken,
  getIsSocialMediaLogin,
  getOnboardingStage,
  getUserName,
  removeAllKeys,
} from '../../services/session';
import { offerPlace, snackbarsAt } from '../../services/snackbar';
import { configureStore, type Store } from '../../store';
import type { SignedInUser } from '../../types/records';
import type { ReturnTo } from '../../types/routes';
import { useSignedInStart } from './useSignedInStart';

jest.mock('../../services/navigation', () => ({ openPage: jest.fn() }));

const mockIsFocused = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ isFocused: mockIsFocused }),
}));

const signIn = jest.fn();
let store: Store;

function start(facts: Partial<SignedInUser>, returnTo?: ReturnTo, isSocial = false) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <AuthContext value={{ signIn, signOut: jest.fn() }}>{children}</AuthContext>
    </Provider>
  );
  const { result } = renderHook(useSignedInStart, { wrapper });
  const user = { id: '1', username: 'maya', role: 'user', status: 1, ...facts } as SignedInUser;
  const token = { accessToken: `token of ${user.username}`, refreshToken: 'refresh' };
  result.current({ token, user }, returnTo, { isSocial });
}

beforeEach(async () => {
  jest.clearAllMocks();
  mockIsFocused.mockReturnValue(true);
  store = configureStore();
  signIn.mockImplementation((session: Session) => store.dispatch({ type: 'SIGN_IN', session }));
  await removeAllKeys();
});

const fromPost = {
  from: 'Comments',
  postcard: 'post-1',
  fromParams: { postcard: 'post-1', isCommentEnabled: true },
};
const toPost = ['Comments', { postcard: 'post-1', isCommentEnabled: true }];

test.each<[string, number, ReturnTo | undefined, boolean, unknown[][]]>([
  // who, first log-in?, sent by, through Google and the like?, pages opened
  ['a returning person', 0, undefined, false, [['Home']]],
  ['a returning person from a post', 0, fromPost, false, [['Home'], toPost]],
  ['the same through Google', 0, fromPost, true, [toPost]],
  [
    'a returning reader of team news',
    0,
    { from: 'TeamNews', fromParams: { league: 'nfl' } },
    true,
    [['TeamNews', { league: 'nfl' }]],
  ],
  ['a new person from a post', 1, fromPost, false, [['Home'], ['GetStarted', fromPost]]],
  [
    'a new person from a campaign',
    1,
    { from: 'PollBanner' },
    false,
    [['Home'], ['PersonaliseAvatar', { from: 'PollBanner' }]],
  ],
  [
    'the same through Google',
    1,
    { from: 'PollBanner' },
    true,
    [['Home'], ['GetStarted', { from: 'PollBanner' }]],
  ],
])('%s (%#)', (_who, first_time_login, returnTo, isSocial, pages) => {
  start({ first_time_login }, returnTo, isSocial);
  expect(jest.mocked(openPage).mock.calls).toEqual(pages);
});

test('the phone keeps what the profile editor and the next start ask for', async () => {
  start({ first_time_login: 0, jersey_name: 'Storm' });
  expect(await getOnboardingStage()).toBe('Storm');
  expect(await getIsSocialMediaLogin()).toBeNull();
  expect(store.getState().auth).toMatchObject({ initialLogin: 0, accountStatus: 1, role: 'user' });

  store = configureStore();
  start({ first_time_login: 1 }, undefined, true);
  expect(await getIsSocialMediaLogin()).toBe('true');
});

test('of two log-ins at once the first wins wholly, and the other is told so', async () => {
  const place = Symbol();
  offerPlace(place);
  start({});
  start({ id: '2', username: 'theo', jersey_name: 'Storm' }, undefined, true);
  expect(signIn).toHaveBeenCalledTimes(1);
  expect(store.getState().lockerRoom.loginedUserInfo).toMatchObject({ username: 'maya' });
  expect(await getAuthToken()).toBe('token of maya');
  expect(await getUserName()).toBe('maya');
  expect(await getOnboardingStage()).toBeNull();
  expect(snackbarsAt(place)).toMatchObject([{ message: expect.stringContaining('Somebody else') }]);
});

test('whoever has left the log-in for another page is let in and stays there', () => {
  mockIsFocused.mockReturnValue(false);
  start({});
  expect(signIn).toHaveBeenCalledTimes(1);
  expect(openPage).not.toHaveBeenCalled();
});
