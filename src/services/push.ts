import { AppState } from 'react-native';

import { log } from '../platform/log';
import {
  askToNotify,
  fetchPushToken,
  onPushMessage,
  onPushToken,
  showNotification,
} from '../platform/push';
import type { PushMessage } from '../types/records';
import { saveDeviceToken } from './session';

/** Push messages: the server learns this phone's token at log-in and log-out. */

const logged = (what: string) => (failure: unknown) => log(what, failure);

export const requestUserPermission = () =>
  askToNotify().catch(logged('Notifications were not asked for:'));

/** Stores a fresh push token. When none can be had, the stored one stays. */
export const getToken = () =>
  fetchPushToken().then(saveDeviceToken).catch(logged('There is no push token:'));

/** Shows a message that arrives while the person is in the app. All others the phone shows itself. */
export async function onDisplayNotification(message: PushMessage) {
  if (AppState.currentState !== 'active') return;
  await askToNotify()
    .then(() => showNotification(message))
    .catch(logged('A message could not be shown:'));
}

/** Called once, at the start, which doesn't wait. Returns the end of the subscription. */
export function startPush() {
  requestUserPermission();
  getToken();
  const ends = [onPushToken(saveDeviceToken), onPushMessage(onDisplayNotification)];
  return () => ends.forEach((end) => end());
}
