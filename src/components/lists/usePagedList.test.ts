import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';

import { actionEnds } from '../useRefetchAfterActions';
import { usePagedList, type Page } from './usePagedList';

let comeToFront = () => {};
let cover = () => {};
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => () => void) => {
    const { useEffect } = jest.requireActual('react');
    useEffect(() => {
      comeToFront = () => void (cover = effect());
      cover = effect();
    }, [effect]);
  },
}));

let reportNetwork = (_state: { isConnected: boolean }) => {};
jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addNetworkStateListener(listener: typeof reportNetwork) {
    reportNetwork = listener;
    return { remove: () => (reportNetwork = () => {}) };
  },
}));

type Row = { _id: string };

/**
 * "1:abc" is the answer to the oldest request for page 1; pages hold three rows, and a shorter one
 * is the last. "2:lost" is a failure. The other words are what happens on the phone.
 */
async function play(story: string, options?: { renewOnFocus?: boolean }) {
  const requests: { page: number; answer: (text: string) => void }[] = [];
  const asked: number[] = [];
  const getPage = (page: number) =>
    new Promise<Page<Row>>((resolve, reject) => {
      asked.push(page);
      const answer = (text: string) =>
        text === 'lost'
          ? reject(new Error('no network'))
          : resolve({
              rows: [...text.replace('locked', '')].map((_id) => ({ _id })),
              last: text.length < 3,
              isLocked: text === 'locked',
            });
      requests.push({ page, answer });
    });

  const { result } = renderHook(() => {
    const [filter, setFilter] = useState('');
    return { ...usePagedList(getPage, { filter, ...options }), setFilter };
  });
  const kept = result.current;
  const happens: Record<string, () => unknown> = {
    end: () => result.current.loadMore(),
    pull: () => void result.current.refresh(),
    again: () => result.current.tryAgain(),
    cover: () => cover(),
    focus: () => comeToFront(),
    renew: () => void result.current.renew(),
    // One that had begun before the page was opened.
    actionEnds: () => actionEnds.emit(0),
    keptPull: () => void kept.refresh(),
    keptRenew: () => void kept.renew(),
    offline: () => reportNetwork({ isConnected: false }),
    online: () => reportNetwork({ isConnected: true }),
    filter: () => result.current.setFilter('nfl'),
  };
  for (const word of story.split(' ')) {
    await act(async () => {
      const [page, text] = word.split(':');
      if (text !== undefined) {
        const oldest = requests.findIndex((request) => request.page === Number(page));
        requests.splice(oldest, 1)[0].answer(text);
      } else if (word.startsWith('-')) {
        result.current.change((rows) => rows.filter(({ _id }) => _id !== word[1]));
      } else {
        happens[word]();
      }
    });
  }
  return [asked.join(''), result.current.rows.map(({ _id }) => _id).join(''), result.current.state];
}

test.each([
  // title, what happens, pages asked for, rows shown, state
  ['asks for one page at a time', '1:abc end end end 2:def', '12', 'abcdef', 'ready'],
  ['stops after a short page', '1:abc end 2:d end', '12', 'abcd', 'ready'],
  ['stops after an empty page', '1:abc end 2: end', '12', 'abc', 'ready'],
  ['is ready when it holds nothing', '1:', '1', '', 'ready'],
  ['shows a row once', '1:abc end 2:cde end', '123', 'abcde', 'ready'],

  ['says so when nothing arrives', '1:lost', '1', '', 'failed'],
  ['tries again', '1:lost again', '11', '', 'loading'],
  ['tries again when the network returns', '1:lost offline online 1:abc', '11', 'abc', 'ready'],
  ['leaves a server in trouble alone', '1:lost online online', '1', '', 'failed'],
  ['asks again for a lost page', '1:abc end 2:lost end 2:def', '122', 'abcdef', 'ready'],
  ['asks again when it comes to the front', '1:abc end 2:lost focus 2:d', '122', 'abcd', 'ready'],
  ['asks for nothing while it is covered', '1:abc cover end renew', '1', 'abc', 'ready'],
  ['nor for what was lost', '1:lost cover offline online', '1', '', 'failed'],
  ['goes on when it is back', '1:abc cover end focus 2:d', '12', 'abcd', 'ready'],
  ['reloads nothing at other times', '1:abc focus', '1', 'abc', 'ready'],
  ['unless it was to be renewed', '1:abc cover renew focus 1:xab focus', '11', 'xabc', 'ready'],

  [
    'finds who has moved up behind an end',
    '1:abc end 2: pull 1:xab end 2:c',
    '1212',
    'xabc',
    'ready',
  ],
  ['keeps its rows while it is refreshed', '1:abc end 2:def pull', '121', 'abcdef', 'ready'],
  ['starts anew after a refresh', '1:ab pull 1:xyz end 2:b', '112', 'xyzb', 'ready'],
  [
    'stays after a lost refresh',
    '1:abc end 2:def pull 1:lost focus end',
    '1213',
    'abcdef',
    'ready',
  ],
  ['drops what a refresh replaces', '1:abc end pull 1:xyz 2:def', '121', 'xyz', 'ready'],
  ['drops the rows of another filter', '1:abc end filter 2:def', '121', '', 'loading'],
  ['shows the rows of the new filter', 'filter 1:abc 1:xyz', '11', 'xyz', 'ready'],
  ['nor does an old refresh hide them', 'filter keptPull 1: 1: 1:xyz', '111', 'xyz', 'ready'],
  ['nor an old renewal', 'filter keptRenew 1: 1: 1:xyz', '111', 'xyz', 'ready'],

  ['misses no row after a removal', '1:abc end 2:def -b end 2:efg end', '1223', 'acdefg', 'ready'],
  ['nor after another', '1:abc end 2:def -b end 2:efg -c end', '1222', 'adefg', 'ready'],
  [
    'nor one that has moved up past a page on its way',
    '1:abc end -a 2:efg 1:bcd end 2:efg',
    '1212',
    'bcdefg',
    'ready',
  ],
  [
    'nor past one that came before it was known',
    '1:abc end 2:ef -a actionEnds 1:bcd end 2:ef',
    '1212',
    'bcefd',
    'ready',
  ],
  ['goes on when nothing is left of a page', '1:abc -a -b -c 1:def', '11', 'def', 'ready'],
  [
    'lets in what is on its way before it asks anew',
    '1:abc renew renew renew 1:xab',
    '111',
    'xabc',
    'ready',
  ],
  ['also the first page of all', 'renew renew 1:abc 1:xab', '11', 'xabc', 'ready'],
  ['takes away from a page what has gone since', '1:abc renew -b 1:xab', '11', 'xac', 'ready'],
  ['and looks for what has moved up', '1:abc renew -b 1:abc end 1:acd', '111', 'acd', 'ready'],
  ['is locked only when the server says so', '1:locked', '1', '', 'locked'],
])('%s', async (_title, story, pages, rows, state) => {
  expect(await play(story)).toEqual([pages, rows, state]);
});

test.each([
  ['puts new rows on top and keeps the place', '1:abc end 2:def focus 1:xab', '121', 'xabcdef'],
  ['loses none over one that has moved up', '1:abc end 2:def focus 1:eab', '121', 'eabcdf'],
  ['keeps what has moved down from its only page', '1:abc focus 1:xab end 2:cde', '112', 'xabcde'],
  ['drops a row that is gone', '1:abc end 2:def focus 1:acd', '121', 'acdef'],
  ['also from its only page', '1:abc focus 1:abd', '11', 'abd'],
  ['goes on after the last page', '1:abc end 2:def focus 1:xab end', '1213', 'xabcdef'],
  ['waits for no later page', '1:abc end focus 1:xab 2:def end 2:cde', '1212', 'xabcde'],
  ['does so when all came at once', '1:abc end 2:def focus 1:abcdef end', '1213', 'abcdef'],
  ['fills up after a removal', '1:abc -b focus 1:acd', '11', 'acd'],
  ['asks again when the first page was lost', '1:lost focus 1:abc', '11', 'abc'],
  ['stays empty meanwhile', '1: focus', '11', ''],
  ['comes again after an action that was on its way', '1:abc actionEnds 1:xab', '11', 'xabc'],
  ['starts anew when nothing is left of it', '1:abc end 2:def focus 1:xyz end', '1212', 'xyz'],
])('when renewed at each return, it %s', async (_title, story, pages, rows) => {
  expect(await play(story, { renewOnFocus: true })).toEqual([pages, rows, 'ready']);
});

const pagesAsked = (getPage: jest.Mock) => getPage.mock.calls.map(([page]) => page);

test('rows of a slice whose end shows before their request has ended are followed by more', async () => {
  const arrive: (() => void)[] = [];
  const getPage = jest.fn(
    () => new Promise<Page<Row>>((resolve) => arrive.push(() => resolve({ last: false }))),
  );
  const { result, rerender } = renderHook(
    (kept: { rows: Row[]; page: number }) => usePagedList<Row>(getPage, { kept }),
    { initialProps: { rows: [], page: 0 } },
  );
  rerender({ rows: [{ _id: 'a' }], page: 1 });
  await act(async () => result.current.loadMore());
  expect(pagesAsked(getPage)).toEqual([1]);
  await act(async () => arrive[0]());
  expect(pagesAsked(getPage)).toEqual([1, 2]);
  rerender({ rows: [{ _id: 'a' }, { _id: 'b' }], page: 2 });
  await act(async () => result.current.loadMore());
  await act(async () => arrive[1]());
  expect(pagesAsked(getPage)).toEqual([1, 2, 3]);
});

test('rows of a slice go on where the slice stands', async () => {
  const getPage = jest.fn().mockResolvedValue({ last: false });
  const rows = [...'abc'].map((_id) => ({ _id }));
  const { result, rerender } = renderHook(
    (kept: { rows: Row[]; page: number }) => usePagedList<Row>(getPage, { kept }),
    { initialProps: { rows, page: 4 } },
  );
  await act(async () => {});
  await act(async () => result.current.loadMore());
  expect(result.current.rows).toEqual(rows);
  expect(pagesAsked(getPage)).toEqual([1, 5]);

  // An empty page makes a new list in the slice. It must not look new to the list on the screen.
  const shown = result.current.rows;
  rerender({ rows: [...rows], page: 5 });
  expect(result.current.rows).toBe(shown);
});
