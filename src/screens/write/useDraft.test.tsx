import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { Session } from '../../services/auth';
import { configureStore } from '../../store';
import { sendDraft, useDraft } from './useDraft';

/** The page as somebody opens it, or a guest. */
function open(place: string, userId = '') {
  const store = configureStore();
  store.dispatch({ type: 'SIGN_IN', session: { userToken: userId, userId } as Session });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  return renderHook(() => useDraft(place, 'nothing'), { wrapper }).result;
}

test('what somebody has written waits for them alone, until it has been sent', async () => {
  const { current } = open('post 1', 'maya');
  act(() => current[1]('Well played!'));
  expect(open('post 2', 'maya').current[0]).toBe('nothing');
  expect(open('post 1', 'leo').current[0]).toBe('nothing');
  expect(open('post 1').current[0]).toBe('nothing');
  expect(open('post 1', 'maya').current[0]).toBe('Well played!');
  await sendDraft('post 1', async () => {});
  expect(open('post 1', 'maya').current[0]).toBe('nothing');
});

test('what a guest has written is there after the log-in', () => {
  const { current } = open('post 1');
  act(() => current[1]('Well'));
  expect(open('post 1', 'maya').current[0]).toBe('Well');
});

/** Sends the draft of a place, and gives what lets it fail. */
function send(place: string) {
  let fail = (_failure: Error) => {};
  const sending = sendDraft(place, () => new Promise((_, reject) => (fail = reject)));
  return async () => {
    fail(new Error('no network'));
    await expect(sending).rejects.toThrow('no network');
  };
}

test('a draft on its way is nowhere, and one that failed waits behind newer ones', async () => {
  const first = open('post 3', 'maya').current;
  act(() => first[1]('First'));
  const fail = send('post 3');
  const second = open('post 3', 'maya').current;
  expect(second[0]).toBe('nothing');
  act(() => second[1]('Second'));
  await fail();
  expect(open('post 3', 'maya').current[0]).toBe('Second');
  await sendDraft('post 3', async () => {});
  expect(open('post 3', 'leo').current[0]).toBe('nothing');
  expect(open('post 3', 'maya').current[0]).toBe('First');
});

test('an emptied draft doesn’t hide the one that came back', async () => {
  const { current } = open('post 4', 'maya');
  act(() => current[1]('Old'));
  const fail = send('post 4');
  act(() => current[1]('New'));
  await fail();
  act(() => current[1]('nothing'));
  expect(open('post 4', 'maya').current[0]).toBe('Old');
});
