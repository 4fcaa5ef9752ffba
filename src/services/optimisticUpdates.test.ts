import { optimisticUpdates } from './optimisticUpdates';

const like = (rows: string[]) => rows.map((row) => row.replace(/\+?$/, '+'));
const pause = () => new Promise((resolve) => setTimeout(resolve, 2));

/** A row as it arrives when one has liked it before or after it was asked for. */
async function arrives(sent: string, liked: 'before' | 'after', request?: Promise<unknown>) {
  const updates = optimisticUpdates<string>();
  if (liked === 'before') updates.add(like, request);
  await pause();
  const applyUpdates = updates.beginFetch();
  await pause();
  if (liked === 'after') updates.add(like, request);
  await pause();
  return [...applyUpdates([sent]), ...applyUpdates([sent], { confirmedOnly: true })];
}

const pending = new Promise(() => {});
const taken = Promise.resolve();
const refused = Promise.reject(new Error());
refused.catch(() => {});

test.each<[string, Parameters<typeof arrives>, shown: string, confirmed: string]>([
  ['shows while it is pending', ['a', 'after', pending], 'a+', 'a'],
  ['counts once the server has taken it', ['a', 'after', taken], 'a+', 'a+'],
  ['counts at once without a request', ['a', 'after'], 'a+', 'a+'],
  ['leaves an answer as it is that knows of it', ['a+', 'after', taken], 'a+', 'a+'],
  ['is dropped when it is refused', ['a', 'after', refused], 'a', 'a'],
  ['is known to what is asked for later', ['a', 'before', taken], 'a', 'a'],
  ['… unless it was still pending then', ['a', 'before', pending], 'a+', 'a'],
])('an update %s', async (_title, row, shown, confirmed) => {
  expect(await arrives(...row)).toEqual([shown, confirmed]);
});
