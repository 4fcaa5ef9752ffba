import type { PushMessage } from '../types/records';

/**
 * A browser that tries the app out gets its messages by hand, from a test or in the console:
 * dispatchEvent(new CustomEvent('push', { detail: { notification: { title: 'Hi' }, data: {} } }))
 */
const report = (event: string) => (listener: (message: PushMessage) => void) => {
  const hear = ({ detail }: CustomEventInit<PushMessage>) => detail && listener(detail);
  window.addEventListener(event, hear);
  return () => window.removeEventListener(event, hear);
};
export const onPushMessage = report('push');
const onTapWhileRunning = report('notificationtap');

declare global {
  interface Window {
    /** The message whose tap started the app. */
    startedBy?: PushMessage;
  }
}

export function onNotificationTap(listener: (message: PushMessage) => void) {
  const { startedBy } = window;
  delete window.startedBy;
  if (startedBy) listener(startedBy);
  return onTapWhileRunning(listener);
}

export const askToNotify = async () => {};
export const fetchPushToken = async () => '';
export const onPushToken = () => () => {};

/** A strip at the top edge, as phones show it. */
export async function showNotification(message: PushMessage) {
  const strip = document.createElement('button');
  strip.append(
    Object.assign(document.createElement('b'), { textContent: message.notification?.title }),
    Object.assign(document.createElement('div'), { textContent: message.notification?.body }),
  );
  strip.style.cssText = `position: fixed; inset: 10px 10px auto; z-index: 9; padding: 14px 18px;
    border: 0; border-radius: 18px; background: #fff; color: #152541; text-align: left;
    font: 14px/1.4 Inter-Regular, sans-serif; box-shadow: 0 6px 24px #0004`;
  strip.onclick = () => {
    strip.remove();
    window.dispatchEvent(new CustomEvent('notificationtap', { detail: message }));
  };
  document.body.append(strip);
  setTimeout(() => strip.remove(), 5000);
}
