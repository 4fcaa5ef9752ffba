/*
 * These tests render the field alone with fake timers and steer it through its props, as its page
 * would. The first follows the label through focus, blur and changes of value; the second checks
 * the text callback, the error line and the eye.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { FloatingLabelTextInput, type FieldProps } from './FloatingLabelTextInput';

jest.useFakeTimers();

const field = (props: Partial<FieldProps>) => (
  <FloatingLabelTextInput label="Email" value="" {...props} />
);
const isLabelUp = () => {
  // The label moves for 400 ms, so 500 ms brings it to its end: size 12 when raised, 16 at rest.
  act(() => jest.advanceTimersByTime(500));
  // The label sits in an `aria-hidden` button, which a plain query would pass over.
  const label = screen.getByText('Email', { includeHiddenElements: true });
  return StyleSheet.flatten(label.props.style).fontSize === 12;
};
const input = () => screen.getByTestId('Email');

test('the label rises when the field is entered or filled, and only falls when it is left empty', () => {
  render(field({}));
  expect(isLabelUp()).toBe(false);
  fireEvent(input(), 'focus');
  expect(isLabelUp()).toBe(true);
  screen.rerender(field({ value: 'm' }));
  screen.rerender(field({ value: '' }));
  expect(isLabelUp()).toBe(true);
  fireEvent(input(), 'blur');
  expect(isLabelUp()).toBe(false);

  // A value can also arrive without focus, and that alone has to raise the label.
  screen.rerender(field({ value: 'picked elsewhere' }));
  expect(isLabelUp()).toBe(true);
  screen.rerender(field({ value: '' }));
  expect(isLabelUp()).toBe(false);
});

test('the field shows what its page gives it, and the eye asks the page for a look', () => {
  const onChange = jest.fn();
  const onEyePress = jest.fn();
  const secret = { onChange, onEyePress, error: 'Invalid email id' };
  render(field({ ...secret, textInputProps: { secureTextEntry: true } }));
  fireEvent.changeText(input(), ' m ');
  expect(onChange).toHaveBeenCalledWith(' m ');
  expect(input().props.value).toBe('');
  expect(screen.getByText('Invalid email id')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Show what is typed'));
  expect(onEyePress).toHaveBeenCalledTimes(1);
  // Without `secureTextEntry` the text counts as shown, so the eye's label turns round.
  screen.rerender(field(secret));
  expect(screen.getByLabelText('Hide what is typed')).toBeTruthy();
});
