import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** Tells each time the person comes back to the app, also from one of the phone's own dialogs. */
export function onReturnToApp(listener: () => void): () => void {
  let last = AppState.currentState;
  const subscription = AppState.addEventListener('change', (next) => {
    const isBack = next === 'active' && (last === 'background' || last === 'inactive');
    last = next;
    if (isBack) listener();
  });
  return () => subscription.remove();
}

/** Tells each time another app comes to the front. From then on the phone may end this one. */
export const onLeaveApp = (listener: () => void) =>
  AppState.addEventListener('change', (next) => next === 'background' && listener());

/** Whether the app is in front. Other apps and phone calls cover it. */
export const useIsAppInFront = () =>
  useSyncExternalStore(
    (tell) => {
      const subscription = AppState.addEventListener('change', tell);
      return () => subscription.remove();
    },
    () => !['background', 'inactive'].includes(AppState.currentState),
  );
