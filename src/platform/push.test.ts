/*
 * Checks when an arriving notification gets a banner, by trigger type and app state. Importing
 * `./push` registers the handler, which the test then calls directly.
 */
import { setNotificationHandler, type Notification } from 'expo-notifications';
import { AppState, type AppStateStatus } from 'react-native';

import './push';

jest.mock('expo-notifications', () => ({ setNotificationHandler: jest.fn() }));
/**
 * Jest lifts the mock above the imports, so the call made while `./push` loaded is already
 * recorded here.
 */
const [[handler]] = jest.mocked(setNotificationHandler).mock.calls;

test.each<[string, string, AppStateStatus, boolean]>([
  // what arrives, its trigger, how the app stands, does the phone show it?
  ['a message, which the app shows itself', 'push', 'active', false],
  ['a message while a dialog lies over the app', 'push', 'inactive', true],
  ['what the app shows', 'channel', 'active', true],
])('%s', async (_title, type, state, isShown) => {
  AppState.currentState = state;
  const notification = { request: { trigger: { type } } } as Notification;
  const { shouldShowBanner } = await handler!.handleNotification(notification);
  expect(shouldShowBanner).toBe(isShown);
});
