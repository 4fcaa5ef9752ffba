import * as Notifications from 'expo-notifications';
import { AppState } from 'react-native';

import type { PushMessage } from '../types/records';

const CHANNEL = 'default';

const comesFromOutside = ({ request }: Notifications.Notification) =>
  Boolean(request.trigger && 'type' in request.trigger && request.trigger.type === 'push');

// The phone shows a message that arrives while the app is away. While the person looks at the app, the
// app shows it itself, as a notification of its own. Below one of the phone's own dialogs nobody looks at
// it, but the phone asks all the same.
Notifications.setNotificationHandler({
  async handleNotification(notification) {
    const isShown = !comesFromOutside(notification) || AppState.currentState !== 'active';
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: false,
    };
  },
});

function messageOf({ request: { content, trigger } }: Notifications.Notification): PushMessage {
  // An iPhone keeps the fields of a message that came straight from Apple in another place.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return {
    notification: { title: content.title ?? undefined, body: content.body ?? undefined },
    data: content.data ?? payload,
  };
}

/** Reports the messages that arrive while the app is running. */
export function onPushMessage(listener: (message: PushMessage) => void): () => void {
  const subscription = Notifications.addNotificationReceivedListener((notification) => {
    if (comesFromOutside(notification)) listener(messageOf(notification));
  });
  return () => subscription.remove();
}

/** Reports each tap on a notification once, the one that started the app included. */
export function onNotificationTap(listener: (message: PushMessage) => void): () => void {
  const report = ({ notification }: Notifications.NotificationResponse) => {
    Notifications.clearLastNotificationResponse();
    listener(messageOf(notification));
  };
  const first = Notifications.getLastNotificationResponse();
  if (first) report(first);
  const subscription = Notifications.addNotificationResponseReceivedListener(report);
  return () => subscription.remove();
}

/** Android asks the person only once there is a channel. */
export async function askToNotify() {
  await Notifications.setNotificationChannelAsync(CHANNEL, {
    name: 'Default Channel',
    importance: Notifications.AndroidImportance.DEFAULT,
  });
  await Notifications.requestPermissionsAsync();
}

/** Registers the phone for messages. */
export const fetchPushToken = async (): Promise<string> =>
  (await Notifications.getDevicePushTokenAsync()).data;

/** Reports a token that comes by itself: after a start without a network, or in place of the last one. */
export function onPushToken(listener: (token: string) => void): () => void {
  const subscription = Notifications.addPushTokenListener(({ data }) => listener(data));
  return () => subscription.remove();
}

/** Its icon and colour are those of the app's configuration. */
export async function showNotification({ notification, data }: PushMessage) {
  await Notifications.scheduleNotificationAsync({
    content: { title: notification?.title, body: notification?.body, data },
    trigger: { channelId: CHANNEL },
  });
}
