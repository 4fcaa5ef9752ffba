/*
 * Checks who finds which draft at which place, before, during and after sending. `open` mounts the
 * hook for one person with a store of their own, so several people and pages can be open at once.
 * What they share is the list of drafts behind the hook, which outlives page and store. A test
 * therefore has to reckon with whatever an earlier one left at the same place.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { Session } from '../../services/auth';
import { configureStore } from '../../store';
import { useDraft } from './useDraft';

/** The page as somebody opens it, or a guest. */
function open(place: string, userId = '') {
  const store = configureStore();
  store.dispatch({ type: 'SIGN_IN', session: { userToken: userId, userId } as Session });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result, unmount } = renderHook(() => useDraft(place, 'nothing'), { wrapper });
  return {
    // Looks the draft up at each call, so it shows what has come back since the page was opened.
    read: () => result.current.draft,
    write: (text: string) => act(() => result.current.keep(text)),
    send: () => result.current.send(async () => {}),
    /** Gives what lets it fail. */
    sendInVain() {
      // `send` calls its work at once, so `fail` is already the promise's own reject when the
      // function below is returned.
      let fail = (_failure: Error) => {};
      const sending = result.current.send(() => new Promise((_, reject) => (fail = reject)));
      return () =>
        act(async () => {
          // The failure makes open pages show drafts again, so it is awaited inside `act`.
          fail(new Error('no network'));
          await expect(sending).rejects.toThrow('no network');
        });
    },
    reopen: () => act(() => result.current.reopen()),
    close: unmount,
  };
}

test('what somebody has written waits for them alone, until it has been sent', async () => {
  open('post 1', 'maya').write('Well played!');
  expect(open('post 2', 'maya').read()).toBe('nothing');
  expect(open('post 1', 'leo').read()).toBe('nothing');
  expect(open('post 1').read()).toBe('nothing');
  const page = open('post 1', 'maya');
  expect(page.read()).toBe('Well played!');
  // Leo has nothing to send here, and that must not clear Maya's draft at the same place.
  await open('post 1', 'leo').send();
  expect(open('post 1', 'maya').read()).toBe('Well played!');
  await open('post 1', 'maya').send();
  expect(open('post 1', 'maya').read()).toBe('nothing');
});

test('what a guest has written is there after the log-in', () => {
  open('post 1').write('Well');
  // Opening the page is enough: an effect of the hook writes the new author into the record.
  expect(open('post 1', 'maya').read()).toBe('Well');
  // From now on it is theirs, even if they have left it as it was.
  expect(open('post 1', 'leo').read()).toBe('nothing');
});

test('a draft on its way is nowhere, and one that failed waits behind newer ones', async () => {
  const first = open('post 3', 'maya');
  first.write('First');
  const fail = first.sendInVain();
  const second = open('post 3', 'maya');
  expect(second.read()).toBe('nothing');
  second.write('Second');
  await fail();
  expect(open('post 3', 'maya').read()).toBe('Second');
  // Removes the second record alone, so the first, waiting behind it, is found next.
  await second.send();
  expect(open('post 3', 'leo').read()).toBe('nothing');
  expect(open('post 3', 'maya').read()).toBe('First');
});

test('one that failed comes back into an open page that is still empty', async () => {
  const first = open('post 6', 'maya');
  first.write('First');
  const fail = first.sendInVain();
  // All three are open before the failure, and each hears of it. Only the one with the same place
  // and the same author has something to show.
  const [page, other, leos] = [
    open('post 6', 'maya'),
    open('post 7', 'maya'),
    open('post 6', 'leo'),
  ];
  await fail();
  expect([page, other, leos].map(({ read }) => read())).toEqual(['First', 'nothing', 'nothing']);
  await page.send();
  expect(open('post 6', 'maya').read()).toBe('nothing');
});

test('one that failed can be asked for while another is being written, and neither is lost', async () => {
  const first = open('post 8', 'maya');
  first.write('First');
  const fail = first.sendInVain();
  first.close();
  const page = open('post 8', 'maya');
  page.write('Second');
  await fail();
  expect(page.read()).toBe('Second');
  // The closed page still holds its record, by which it can ask. The open page then swaps "Second"
  // for "First", and "Second" waits in the list.
  first.reopen();
  expect(page.read()).toBe('First');
  page.write('First, again');
  // Words that have changed since don't come twice.
  first.reopen();
  expect(page.read()).toBe('First, again');
  await page.send();
  expect(open('post 8', 'maya').read()).toBe('Second');
});

test('an emptied draft doesn’t hide the one that came back', async () => {
  const old = open('post 4', 'maya');
  old.write('Old');
  const fail = old.sendInVain();
  const page = open('post 4', 'maya');
  page.write('New');
  await fail();
  // The text equals the hook's empty value, so `keep` drops the record of "New" and stores none in
  // its stead.
  page.write('nothing');
  expect(open('post 4', 'maya').read()).toBe('Old');
});

test('a photo that comes too late makes no draft of what was sent', async () => {
  const page = open('post 5', 'maya');
  page.write('Sent');
  const fail = page.sendInVain();
  // While the stage is "sending", `keep` ignores every change.
  page.write('Sent, with a photo');
  expect(open('post 5', 'maya').read()).toBe('nothing');
  await fail();
  await page.send();
  // Closing matters here: after a successful sending, an open page could go on to write a new
  // draft.
  page.close();
  page.write('Sent, with a photo');
  expect(open('post 5', 'maya').read()).toBe('nothing');
});
