/*
 * Checks that one showing of the dialog lets only one press through, and that its action waits
 * until the dialog has closed. Fake timers hold the action back until `tapQuickly` runs them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { BetaAlertView, type BetaAlertHandle } from './BetaAlertView';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Taps that come before the dialog has gone from the screen. */
const tapQuickly = (...buttons: ReturnType<typeof screen.getByRole>[]) => {
  // One `act` around all presses keeps React from drawing the closed dialog between them, so the
  // second press still finds its button.
  act(() => buttons.forEach((button) => fireEvent.press(button)));
  act(() => jest.runAllTimers());
};

function openDialog(onDelete: () => void) {
  const dialog = createRef<BetaAlertHandle>();
  render(<BetaAlertView ref={dialog} />, { wrapper: NavigationContainer });
  const ask = () =>
    act(() =>
      dialog.current!.setValues('danger', '', 'Delete this post?', [
        { title: 'Yes, Delete', onPress: onDelete },
        { title: 'Cancel' },
      ]),
    );
  ask();
  return { ask };
}

test('a double tap on "Yes, Delete" deletes once, after the dialog has closed', () => {
  // The check sits inside the action, so it looks at the screen at the very moment of the call.
  const onDelete = jest.fn(() => expect(screen.queryByText('Yes, Delete')).toBeNull());
  const { ask } = openDialog(onDelete);
  const button = screen.getByRole('button', { name: 'Yes, Delete' });

  tapQuickly(button, button);
  expect(onDelete).toHaveBeenCalledTimes(1);

  // Showing it again allows one more press, so the count goes from 1 to 2.
  ask();
  tapQuickly(screen.getByRole('button', { name: 'Yes, Delete' }));
  expect(onDelete).toHaveBeenCalledTimes(2);
});

test('a tap on another button beside it changes nothing any more', () => {
  const onDelete = jest.fn();
  openDialog(onDelete);
  const [remove, cancel] = screen.getAllByRole('button');

  // Cancel has no action, but still uses up the one press.
  tapQuickly(cancel, remove);
  expect(onDelete).not.toHaveBeenCalled();
});
