/*
 * Plays short stories of fetches, events and answers against the hook, one step at a time, and
 * compares the record that is left. `fetches` keeps what each fetch returned in the order of
 * asking, so a story can let the second answer come in before the first.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useLiveRecord } from './useLiveRecord';

const opened = { name: 'Snacks', members: 4 };

test.each([
  ['an answer tells what is new', ['asks', 'answer'], { name: 'Pretzels', members: 5 }],
  // Somebody has come and gone meanwhile.
  ['what an event has told stays', ['asks', 'event', 'answer'], { name: 'Pretzels', members: 4 }],
  ['so does a newer answer', ['asks', 'asks', 'newer answer', 'answer'], { ...opened, members: 6 }],
])('%s', (_title, story, record) => {
  const { result } = renderHook(() => useLiveRecord(opened));
  const fetches: ReturnType<typeof result.current.beginFetch>[] = [];
  const steps: Record<string, () => unknown> = {
    asks: () => fetches.push(result.current.beginFetch()),
    event: () => result.current.change((group) => ({ ...group, members: 4 })),
    // In the last story this is fetch 1, and `shown` is 2 by now, so it is dropped and members
    // stay 6.
    answer: () => fetches[0]({ name: 'Pretzels', members: 5 }),
    'newer answer': () => fetches[1]({ ...opened, members: 6 }),
  };
  for (const step of story) act(() => void steps[step]());
  expect(result.current.record).toEqual(record);
});
