/*
 * Sends messages through the snackbar service to one host, and reads at set times of a fake clock
 * which texts are still drawn.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { SnackbarHost } from './SnackbarHost';

const LONG =
  'We are unable to retrieve your email ID. Kindly review your Google account settings and then try again.';
const secondsLater = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
/**
 * Lists the texts in drawn order, titles of actions included.
 */
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);

beforeEach(() => {
  jest.useFakeTimers();
  render(<SnackbarHost />);
});

test('a message stays as long as its words need, also when another one comes', () => {
  act(() => showSnackbar(LONG));
  secondsLater(3);
  act(() => showSnackbar('Saved'));
  secondsLater(1.5);
  expect(shown()).toEqual([LONG, 'Saved']);
  // Now 'Saved' is 2.5 seconds old and the long message 5.5, yet the older one stays.
  secondsLater(1);
  expect(shown()).toEqual([LONG]);
  secondsLater(5);
  expect(shown()).toEqual([]);
});

test('what can be pressed waits for the finger once it is read', () => {
  const onPress = jest.fn();
  act(() => showSnackbar(LONG, { duration: SNACKBAR.toPress, action: { title: 'Open', onPress } }));
  // Longer than the 10.5 seconds after which the same words had gone in the test above.
  secondsLater(12);
  fireEvent.press(screen.getByText('Open'));
  expect(onPress).toHaveBeenCalled();
  expect(shown()).toEqual([]);
});
