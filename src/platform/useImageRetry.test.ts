import { act, renderHook } from '@testing-library/react-native';

import { useImageRetry } from './useImageRetry';

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addNetworkStateListener: () => ({ remove: () => {} }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const HOUR = 3_600_000;

function showPicture(first: string) {
  const { result, rerender } = renderHook(useImageRetry, { initialProps: first });
  return {
    show: (picture: string) => rerender(picture),
    tries: () => result.current[0],
    lose: () => result.current[1](),
    wait: (time: number) => act(() => jest.advanceTimersByTime(time)),
  };
}

test('a picture that doesn’t exist is asked for again, but not for ever', () => {
  const { tries, lose, wait } = showPicture('nowhere.jpg');
  for (const expected of [1, 2, 3, 4, 4]) {
    lose();
    wait(HOUR);
    expect(tries()).toBe(expected);
  }
});

test('a row that shows another picture by now doesn’t load that one anew', () => {
  const { show, tries, lose, wait } = showPicture('lost.jpg');
  lose();
  show('other.jpg');
  wait(HOUR);
  expect(tries()).toBe(0);
  lose();
  wait(HOUR);
  expect(tries()).toBe(1);
});
