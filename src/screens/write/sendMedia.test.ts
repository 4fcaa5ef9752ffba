/*
 * Checks what the strip shows while media go out, and what `sendMedia` returns or throws. Uploads
 * are mocked and end when a test says so. The tests share one store and the list of files inside
 * `sendMedia`, so each has to let its files arrive or fail before the next begins.
 */
import { upload, uploadPicture } from '../../api/uploads';
import type { Picked } from '../../platform/pickMedia';
import { SESSION_ENDED } from '../../services/failures';
import { configureStore } from '../../store';
import { sendMedia } from './sendMedia';

jest.mock('../../api/uploads');

type Sending = { progress: (part: number) => void; arrive: () => void; fail: () => void };
/**
 * Filled as soon as `sendMedia` is called, because it starts its uploads before it first waits. A
 * name used again replaces its entry.
 */
const files: Record<string, Sending> = {};
jest.mocked(upload).mockImplementation(
  (url, name, progress = () => {}) =>
    new Promise((resolve, reject) => {
      const arrive = () => resolve(`store/${name}`);
      files[name] = { progress, arrive, fail: () => reject(new Error(`${name} got lost`)) };
    }),
);

const photos = (...names: string[]) =>
  names.map((name): Picked => ({ type: 'image', url: `file:///${name}`, name }));
/**
 * Lets the waiting promise callbacks run, without which an arrival would not have reached the
 * strip yet.
 */
const everythingElse = () => new Promise(setImmediate);

const store = configureStore();
const strip = () => {
  const { postCooking, uploadingItemNumber, totalMediaCount, uploadProgress } =
    store.getState().postCard;
  return postCooking && `${uploadingItemNumber}/${totalMediaCount} ${uploadProgress}`;
};

test('the strip counts the files of all posts that are on their way', async () => {
  const first = sendMedia(store, photos('a', 'b'));
  expect(strip()).toBe('1/2 0');
  files.a.progress(0.5);
  expect(strip()).toBe('1/2 0.25');
  const second = sendMedia(store, photos('c', 'd'));
  // Half of one file among four is 0.125, so a second post sets the strip back.
  expect(strip()).toBe('1/4 0.125');

  files.b.progress(1);
  files.b.arrive();
  await everythingElse();
  expect(strip()).toBe('2/4 0.375');
  files.a.arrive();
  expect((await first).map(({ link }) => link)).toEqual(['store/a', 'store/b']);

  files.c.fail();
  await expect(second).rejects.toThrow('c got lost');
  // The failure takes c and d out of the count. With a and b arrived nothing is left, and d's
  // later news changes nothing.
  expect(strip()).toBe(false);
  files.d.progress(1);
  files.d.arrive();
  await everythingElse();
  expect(strip()).toBe(false);
});

test('a video goes out with its first frame, or without it, but not once its writer has left', async () => {
  const video: Picked = { type: 'video', url: 'file:///v', name: 'v', thumbnail: 'file:///still' };
  jest.mocked(uploadPicture).mockResolvedValueOnce('store/still').mockRejectedValueOnce('lost');
  for (const thumbnail of ['store/still', undefined]) {
    const sent = sendMedia(store, [video]);
    files.v.arrive();
    expect(await sent).toEqual([{ link: 'store/v', name: 'v', type: 'video', thumbnail }]);
  }
  // Unlike the lost still above, an ended session fails the whole sending.
  jest.mocked(uploadPicture).mockRejectedValueOnce(SESSION_ENDED);
  const left = sendMedia(store, [video]);
  files.v.arrive();
  await expect(left).rejects.toBe(SESSION_ENDED);
});
