/*
 * Checks the way from an emoji to the code the service uses and back again, first with chosen
 * examples, then over the whole list.
 */
import { allEmojis, colonsOf, emojiWith, fromColons, signOf, tones } from './emojis';

test.each([
  [':+1:', '👍'],
  [':thumbsup:', '👍'],
  [':heart:', '❤️'],
  [':+1::skin-tone-2:', '👍🏻'],
  [':+1::skin-tone-6:', '👍🏿'],
  [':male-detective::skin-tone-4:', '🕵🏽‍♂️'],
  [':pirate_flag:', '🏴‍☠️'],
  // One emoji, although its name begins like another's
  [':heart::skin-tone-2:', '❤️'],
  [':our_own_mascot:', 'our_own_mascot'],
])('%s is shown as %s', (colons, sign) => {
  expect(fromColons(colons)).toBe(sign);
});

test('whatever can be picked is shown as it was', () => {
  const all = allEmojis().flatMap(({ emojis }) => emojis);
  // Without this, an empty list would pass, as the loop would have nothing to compare.
  expect(all.length).toBeGreaterThan(1800);
  for (const emoji of all)
    for (const tone of [undefined, ...tones])
      expect(fromColons(colonsOf(emoji, tone))).toBe(signOf(emoji, tone));
});

// Where two emojis shared a code, the lookup would keep the later one, and the earlier would turn
// up in this list.
test('a name leads to one emoji', () => {
  const all = allEmojis().flatMap(({ emojis }) => emojis);
  expect(all.filter((emoji) => emojiWith(emoji.codes[0]) !== emoji)).toEqual([]);
});
