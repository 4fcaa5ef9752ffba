/*
 * Plays sequences of app states into the listener that `onReturnToApp` registers, and counts how
 * often it tells of a return.
 */
import { AppState, type AppStateStatus } from 'react-native';

import { onReturnToApp } from './appState';

test.each([
  ['from another app', 'inactive background active', 1],
  ["from one of the phone's own dialogs", 'inactive active', 1],
  ['nobody returns while the app is left', 'inactive background', 0],
  ['twice', 'background active inactive active', 2],
])('tells of a return %s', (_title, states, returns) => {
  // Must come before `onReturnToApp`, which takes its first `last` from here.
  AppState.currentState = 'active';
  let change = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    change = listener;
    return { remove: () => {} };
  });
  const listener = jest.fn();
  onReturnToApp(listener);
  // In the last row, each of the two "active" follows another state, hence 2.
  (states.split(' ') as AppStateStatus[]).forEach((state) => change(state));
  expect(listener).toHaveBeenCalledTimes(returns);
});
