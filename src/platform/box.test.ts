/*
 * Calls the browser's box as a plain function and looks at the props of the element it gives.
 */
import { Box } from './box.web';

test('a box that stands for a pressable hands none of its presses to the browser', () => {
  const pressable = { onPress: () => {}, onLongPress: undefined, 'aria-label': 'Maya' };
  const { props } = Box(pressable);
  expect(props['aria-label']).toBe('Maya');
  // Names count even without a value, so `onLongPress: undefined` must be gone too.
  expect(Object.keys(props).filter((name) => name.startsWith('on'))).toEqual([]);
});
