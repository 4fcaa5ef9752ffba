/*
 * Tests `upload` from the request for a place to the address it gives back. The server is played
 * by the adapter of `api`, and the store by a mocked `uploadFile`, so the code between them runs
 * for real: the check of the place, the limit on standing still and the end of the session. The
 * mocked store keeps its last behaviour until a test sets another, so each test sets its own.
 */
import { uploadFile } from '../platform/uploadFile';
import { api, forgetSession } from './client';
import { upload } from './uploads';

// Jest lifts this above the imports, so `uploads` already gets the mock when it loads.
jest.mock('../platform/uploadFile');

const place = { url: 'https://store/photo.jpg', sasToken: 'sig=1' };
/**
 * The data is sent as JSON text, as a server would, and `result` sits where `upload` looks for the
 * place.
 */
const answerWith = (result: object) => {
  api.defaults.adapter = async (config) => ({
    ...{ config, status: 200, statusText: '', headers: {} },
    data: JSON.stringify({ status: 1, data: { result } }),
  });
};
/**
 * A failure becomes the value, so a test can compare an address or an error in the same way.
 */
const send = () => upload('file:///photo.jpg', 'photo.jpg').catch((failure) => failure);

// Puts back a complete place, since one test answers without a token.
beforeEach(() => answerWith(place));

test('a file gets its address once the store has it', async () => {
  jest.mocked(uploadFile).mockResolvedValue(201);
  // The address given back lacks the token, which belongs to the sending alone.
  expect(await send()).toBe(place.url);
  const headers = { 'x-ms-blob-type': 'BlockBlob' };
  const address = 'https://store/photo.jpg?sig=1';
  // `objectContaining` leaves room for `onProgress` and `signal`, which differ with each call.
  const options = expect.objectContaining({ headers });
  expect(uploadFile).toHaveBeenCalledWith(address, 'file:///photo.jpg', options);
});

test('a store that refuses it or a server without a place for it is a failure', async () => {
  jest.mocked(uploadFile).mockResolvedValue(403);
  expect(await send()).toEqual(new Error('The store answered 403.'));
  // Without `sasToken` the upload stops before the store is asked, so the 403 set above no longer
  // matters.
  answerWith({ url: place.url });
  expect(await send()).toEqual(new Error('There is no place for the file.'));
});

test.each([
  ['stops with the session', async () => Promise.reject(new Error('stopped'))],
  ['that arrives just then is of no use to the next session', async () => 201],
])('a file on its way %s', async (_title, end) => {
  jest.mocked(uploadFile).mockImplementation((_address, _uri, { signal }) => {
    forgetSession();
    // This signal comes from `withStallTimeout`, so the line shows that the end of the session
    // reaches the upload through it.
    expect(signal.aborted).toBe(true);
    return end();
  });
  // `SESSION_ENDED` is a symbol. It replaces both the error `stopped` and the address that a 201
  // would have given.
  expect(typeof (await send())).toBe('symbol');
});

test('a large file takes its time, but one that stands still is given up', async () => {
  jest.useFakeTimers();
  const minute = 60_000;
  jest.mocked(uploadFile).mockImplementation(async (_address, uri, { onProgress, signal }) => {
    // Ten additions of 0.1 give 0.9999999999999999, which is still below 1, so there are 11 rounds
    // of 30 seconds: five and a half minutes with a sign of progress in each.
    for (let part = 0; part < 1; part += 0.1) {
      await new Promise((go) => setTimeout(go, minute / 2));
      onProgress(part);
    }
    if (uri === 'file:///photo.jpg') return 201;
    // The other file falls silent after its last progress and ends just when the signal aborts.
    return new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error())));
  });
  const outcomes = [send(), upload('file:///stuck.jpg', 'stuck.jpg').catch((failure) => failure)];
  // The first file is done after 5.5 minutes, which leaves the stuck one 4.5 minutes to be given
  // up.
  await jest.advanceTimersByTimeAsync(10 * minute);
  expect(await Promise.all(outcomes)).toEqual([place.url, expect.any(Error)]);
  jest.useRealTimers();
});

test('a file that arrives while another app is in front has arrived', async () => {
  jest.useFakeTimers();
  jest.mocked(uploadFile).mockImplementation(
    (_address, _uri, { signal }) =>
      new Promise((resolve, reject) => {
        // If the jump of the clock counted as standing still, this would reject and the test would
        // get an error for an address.
        signal.addEventListener('abort', () => reject(new Error()));
        // The phone tells of it a moment after the return.
        setTimeout(() => resolve(201), 60_100);
      }),
  );
  const outcome = send();
  await jest.advanceTimersByTimeAsync(1000);
  // Meanwhile the timers stand still.
  jest.setSystemTime(Date.now() + 5 * 60_000);
  // `setSystemTime` moves the clock by five minutes without running timers. The timers have then
  // run for 1 + 60 = 61 seconds, just past the 60.1 at which the store answers.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await outcome).toBe(place.url);
  jest.useRealTimers();
});
