/*
 * Renders a page on which one button replaces another at the same place, then taps there in quick
 * succession under fake time.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { Pressable } from './pressable';

test('the second of two taps is not meant for what has come up under the finger', () => {
  jest.useFakeTimers();
  const react = jest.fn();
  function Page() {
    const [isSent, setIsSent] = useState(false);
    return isSent ? (
      <Pressable key="emojis" onPress={react}>
        <Text>Emojis</Text>
      </Pressable>
    ) : (
      <Pressable key="send" onPress={() => setIsSent(true)}>
        <Text>Send again</Text>
      </Pressable>
    );
  }
  const tap = (label: string, pageX: number) =>
    fireEvent.press(screen.getByText(label), { nativeEvent: { pageX, pageY: 700 } });

  render(<Page />);
  tap('Send again', 40);
  jest.advanceTimersByTime(300);
  // 300 ms later and 5 points away, so within 500 and 22, while the first button is gone. Ignoring
  // it resets the time, so the next tap counts.
  tap('Emojis', 45);
  expect(react).not.toHaveBeenCalled();
  tap('Emojis', 45);
  expect(react).toHaveBeenCalledTimes(1);
});
