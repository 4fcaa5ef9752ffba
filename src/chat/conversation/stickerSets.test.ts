/*
 * Checks how stickers are grouped and ordered, with sets written as short words. `stickers` turns
 * the words into records, and the result is read back as the names in each set, with a blank
 * between sets.
 */
import { stickerSets, type StickerReply } from './stickerSets';

/** "Fans2:b1" is the sticker b, first in the set Fans, which is the second. */
const stickers = (story = '') =>
  story
    .split(' ')
    .filter(Boolean)
    .map((word) => {
      // The first entry is the whole match and is skipped.
      const [, set, setOrder, name, order] = word.match(/(\w+)(\d):(\w)(\d)/)!;
      return {
        stickerName: name,
        stickerUrl: '',
        stickerOrder: Number(order),
        stickerSetName: set,
        stickerSetOrder: Number(setOrder),
      };
    });

// In the third case both stickers share the set Fans, so the custom b with order 1 comes before
// the default a with order 2.
test.each([
  ['sets and stickers have their order', 'Fans2:b2 Fans2:a1 Cups1:c1', '', 'c ab'],
  ['the default sets come first', 'Fans2:a1', 'Cups1:b1', 'a b'],
  ['one name makes one set', 'Fans1:a2', 'Fans1:b1', 'ba'],
  ['equals stay as they came', 'Fans1:b1 Fans1:a1', '', 'ba'],
  ['custom ones do alone', undefined, 'Cups1:a1', 'a'],
  ['there may be none', undefined, undefined, ''],
])('%s', (_title, defaults, customs, shown) => {
  const reply: StickerReply = {
    ...(defaults && { defaultStickers: stickers(defaults) }),
    ...(customs && { customStickers: stickers(customs) }),
  };
  const names = stickerSets(reply).map((set) => set.map((one) => one.stickerName).join(''));
  expect(names.join(' ')).toBe(shown);
});
