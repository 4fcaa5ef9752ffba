/*
 * Checks which parts of a text become links, how long addresses are shortened, and which video a
 * text points to.
 */
import { piecesOf, videoIn } from './links';

test.each([
  ['Nothing to tap', 'Nothing to tap'],
  ['See https://www.varno.test/cup/ now', 'See [varno.test/cup → https://www.varno.test/cup/] now'],
  ['www.varno.com', '[varno.com → https://www.varno.com]'],
  ['Write to fan@varno.com!', 'Write to [fan@varno.com → mailto:fan@varno.com]!'],
  [
    'fan@anchors.club or www.anchors.club',
    '[fan@anchors.club → mailto:fan@anchors.club] or [anchors.club → https://www.anchors.club]',
  ],
  ['We won.Yes, we did', 'We won.Yes, we did'],
  ['Call 555 123 4567 @theo #cup', 'Call 555 123 4567 @theo #cup'],
  ['ftp://varno.com', 'ftp://varno.com'],
])('what can be tapped in "%s"', (text, shown) => {
  // Writes a link as [text → address] and leaves other pieces bare. Joined again, one string shows
  // where the text was cut, where each link leads and that nothing between them was lost.
  const told = piecesOf(text).map((piece) =>
    piece.address ? `[${piece.text} → ${piece.address}]` : piece.text,
  );
  expect(told.join('')).toBe(shown);
});

test('a long address is cut where there is little room', () => {
  const [{ text }] = piecesOf('https://varno.test/a/very/long/way/to/the/cup', 28);
  expect(text).toHaveLength(28);
  expect(text).toMatch(/^varno.test\/.*\.\.$/);
});

const picture = (id: string) => `https://img.youtube.com/vi/${id}/0.jpg`;

test.each([
  ['Look! https://youtu.be/abc?t=5', 'https://youtu.be/abc?t=5', picture('abc')],
  ['//www.youtube.com/watch?v=abc&t=1', 'https://www.youtube.com/watch?v=abc&t=1', picture('abc')],
  ['https://youtu.be/abc def', 'https://youtu.be/abc', picture('abc%20def')],
  ['https://youtube.com/channel', 'https://youtube.com/channel', undefined],
  ['youtube.com/watch?v=abc', undefined, undefined],
  ['https://youtube.com.trap.test/watch?v=abc', undefined, undefined],
  ['https://youtube.com@trap.test/watch?v=abc', undefined, undefined],
])('the video in "%s"', (text, link, still) => {
  expect(videoIn(text)?.link).toBe(link);
  expect(videoIn(text)?.picture).toBe(still);
});
