import { AppState, type AppStateStatus } from 'react-native';

import * as phone from '../platform/push';
import { getToken, onDisplayNotification } from './push';
import { getDeviceToken } from './session';

jest.mock('../platform/push', () => ({
  askToNotify: async () => {},
  fetchPushToken: jest.fn(),
  showNotification: jest.fn(),
}));
const { fetchPushToken, showNotification } = jest.mocked(phone);
beforeEach(() => jest.clearAllMocks());

test.each<[AppStateStatus, number]>([
  ['active', 1],
  ['inactive', 0],
  ['background', 0],
])('while the app is %s it shows %i messages itself', async (state, shown) => {
  AppState.currentState = state;
  await onDisplayNotification({ notification: { title: 'Theo' }, data: { context_type: 'post' } });
  expect(showNotification).toHaveBeenCalledTimes(shown);
});

test('a push token stays when no new one can be had', async () => {
  fetchPushToken.mockResolvedValueOnce('first');
  await getToken();
  fetchPushToken.mockRejectedValueOnce(new Error('no push service'));
  await getToken();
  expect(await getDeviceToken()).toBe('first');
});
