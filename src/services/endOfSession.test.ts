import { closeSession } from './endOfSession';
import { SESSION_ENDED } from './failures';
import { optimisticUpdates } from './optimisticUpdates';
import { enqueue } from './requestQueue';
import { retryWhile } from './retry';
import { offerPlace, showSnackbar, snackbarsAt } from './snackbar';

jest.mock('../platform/network', () => ({ isOffline: async () => false }));

// Or it would be done in the name of whoever signs in next.

test('what waits for its turn ends with its session', async () => {
  const start = { next: () => {} };
  enqueue('here', () => new Promise<void>((resolve) => (start.next = resolve)));
  const send = jest.fn();
  const waiting = enqueue('here', send).catch((failure) => failure);
  await new Promise(setImmediate);
  closeSession();
  start.next();
  expect(await waiting).toBe(SESSION_ENDED);
  expect(send).not.toHaveBeenCalled();
});

test('the next person neither waits for what hangs nor is led to what the last one had open', async () => {
  enqueue('there', () => new Promise(() => {}));
  const place = Symbol();
  offerPlace(place);
  const message = 'Your trophy wasn’t added.';
  showSnackbar(message, { action: { title: 'Open', onPress: () => {} } });
  closeSession('run out');
  expect(snackbarsAt(place)).toMatchObject([{ message, action: undefined }]);
  showSnackbar(message, { action: { title: 'Open', onPress: () => {} } });
  closeSession('log-out');
  expect(snackbarsAt(place)).toEqual([]);
  expect(await enqueue('there', async () => 'sent')).toBe('sent');
});

test('what somebody does shows to nobody who signs in before it has arrived', () => {
  const { add, beginFetch } = optimisticUpdates<string>();
  add(() => ['liked'], new Promise(() => {}));
  expect(beginFetch()(['as sent'])).toEqual(['liked']);
  closeSession();
  expect(beginFetch()(['as sent'])).toEqual(['as sent']);
});

test('what has got lost is not tried again after its session', async () => {
  jest.useFakeTimers();
  const say = jest.fn(() => Promise.reject(new Error('lost')));
  const outcome = retryWhile(say, () => true).catch((failure) => failure);
  closeSession();
  await jest.runAllTimersAsync();
  expect(await outcome).toBe(SESSION_ENDED);
  expect(say).toHaveBeenCalledTimes(1);
});
