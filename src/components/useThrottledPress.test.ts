import { act, renderHook } from '@testing-library/react-native';

import { useThrottledPress } from './useThrottledPress';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('a press counts again after its pause, and soon after an answer', () => {
  const action = jest.fn();
  const { result, rerender } = renderHook(
    ({ isBusy }: { isBusy: boolean }) => useThrottledPress(action, 2000, isBusy),
    { initialProps: { isBusy: false } },
  );
  const press = () => {
    result.current();
    return action.mock.calls.length;
  };
  expect(press()).toBe(1);
  wait(1999);
  expect(press()).toBe(1);
  wait(1);
  expect(press()).toBe(2);

  rerender({ isBusy: true });
  wait(100);
  rerender({ isBusy: false });
  expect(press()).toBe(2);
  wait(500);
  expect(press()).toBe(3);
});

test('a press that did nothing stops no other', () => {
  const action = jest.fn().mockReturnValueOnce(false);
  const { result } = renderHook(() => useThrottledPress(action, 2000));
  for (let press = 0; press < 3; press += 1) result.current();
  expect(action).toHaveBeenCalledTimes(2);
});
