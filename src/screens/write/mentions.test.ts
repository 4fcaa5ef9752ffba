/*
 * Checks how a draft's mentions survive edits of its text, how a name being typed is noticed, and
 * how choosing a person puts a mention in its place. Bracketed strings stand for drafts: `draftOf`
 * turns them into text and tags, the functions under test work on those, and `marked` turns the
 * outcome back for comparison. Typing is played key by key through `retype`, since an open name is
 * noticed at the moment its "@" arrives.
 */
import type { UserRow } from '../../types/records';
import { namedBy, wordsOf } from '../post/postText';
import { emptyDraft, mention, retype, soughtIn, type Draft } from './mentions';

/** Mentions stand in brackets: "hi [@John]". */
function draftOf(marked: string): Draft {
  const draft: Draft = { text: '', tags: [] };
  for (const part of marked.split(/[[\]]/)) {
    const startPosition = draft.text.length;
    draft.text += part;
    if (!marked.includes(`[${part}]`)) continue;
    const endPosition = draft.text.length - 1;
    draft.tags.push({ name: part, id: part, username: part, startPosition, endPosition });
  }
  return draft;
}

/**
 * Writes each tag's name but takes the text between from the positions, so a tag that has moved
 * wrongly garbles its surroundings and fails the comparison.
 */
function marked({ text, tags }: Draft) {
  let end = 0;
  const parts = tags.map(({ name, startPosition, endPosition }) => {
    const before = text.slice(end, startPosition);
    end = endPosition + 1;
    return `${before}[${name}]`;
  });
  return parts.join('') + text.slice(end);
}

// title, the draft, what the field then holds, the draft after it
test.each([
  ['typing before a mention moves it', 'hi [@John]', 'oh, hi @John', 'oh, hi [@John]'],
  ['an emoji before it counts two', '[@John]', '🏀@John', '🏀[@John]'],
  ['so does an "@" right before it', '[@John]', '@@John', '@[@John]'],
  ['typing behind a mention leaves it', '[@John] [@Al]', '@John! @Al', '[@John]! [@Al]'],
  ['its last letter twice, too', '[@Ann]', '@Annn', '[@Ann]n'],
  ['typing inside makes it plain text', '[@John] [@Al]', '@Jo hn @Al', '@Jo hn [@Al]'],
  ['a correction of the same length, too', '[@John] [@Al]', '@Joan @Al', '@Joan [@Al]'],

  ['a deleted letter takes it all', 'a [@John] b [@Al]', 'a @Jon b @Al', 'a  b [@Al]'],
  ['its "@", too', 'a [@John] b [@Al]', 'a John b @Al', 'a  b [@Al]'],
  ['behind an emoji, too', '🏀 [@John] 🏒 [@Al]', '🏀 @Joh 🏒 @Al', '🏀  🏒 [@Al]'],
  ['a joined letter is one', '[@Jose\u0301] [@Al]', '@Jos @Al', ' [@Al]'],
  ['a joined emoji is one', '[@Jo👩🏽‍🚀👩‍👩‍👧] [@Al]', '@Jo👩🏽‍🚀 @Al', ' [@Al]'],
  ['of a joined emoji a part can go', '[@Jo👩‍👩‍👧] [@Al]', '@Jo👩‍👩 @Al', ' [@Al]'],
  ['one of two alike is one', '[@Jo😀😁] [@Al]', '@Jo😁 @Al', ' [@Al]'],
  ['a flag is one', '[@Jo🇸🇪] [@Al]', '@Jo @Al', ' [@Al]'],
  ['a letter from right to left', 'שלום [@שרה] ו[@Al]', 'שלום @שר ו@Al', 'שלום  ו[@Al]'],
  ['a deleted blank takes nothing', '[@John] [@Al]', '@John@Al', '[@John][@Al]'],

  ['a cut across its end leaves the rest', '[@John] or [@Al]', '@Jor @Al', '@Jor [@Al]'],
  ['pasting over several', 'a [@John] [@Mary] [@Al]', 'a 🏀 team @Al', 'a 🏀 team [@Al]'],
  ['all goes', '[@John] [@Al]', '', ''],
])('%s', (_, before, typed, after) => {
  expect(marked(retype(draftOf(before), typed))).toBe(after);
});

/**
 * The spread goes by code points, so an emoji arrives as one key and not as two halves.
 */
const typeKeys = (keys: string, draft = emptyDraft) =>
  [...keys].reduce((before, key) => retype(before, before.text + key), draft);

test.each([
  ['@', '@'],
  ['hi @jo', '@jo'],
  ['hi\n@jo', '@jo'],
  ['a@b', undefined],
  ['@jo ', undefined],
  ['@jo\n', '@jo'],
  ['@jo, @al', '@al'],
  ['🏀 @Зоя_2', '@Зоя_2'],
  ['مرحبا @سارة', '@سارة'],
])('after the keys "%s" the person sought is %s', (keys, sought) => {
  // A space closes the name for good. A line break leaves it open, and the pattern in `soughtIn`
  // merely stops before it.
  expect(soughtIn(typeKeys(keys))).toBe(sought);
});

test('a name goes on being sought while the text before it changes, and not without its "@"', () => {
  // The four new units, two letters and an emoji of two, move the open "@" from 3 to 7.
  const draft = retype(typeKeys('hi @jo'), 'oh🏀hi @jo');
  expect(soughtIn(draft)).toBe('@jo');
  expect(soughtIn(retype(draft, 'oh🏀hi jo'))).toBeUndefined();
});

/**
 * These are the fields that `mention` reads. The username differs from the name in its case, so a
 * mix-up of the two shows.
 */
const person = (display_name: string) =>
  ({ _id: display_name, username: display_name.toLowerCase(), display_name }) as UserRow;

// title, the draft, the keys typed at "|", the draft with John
test.each([
  ['the name is followed by a blank', '|', '@jo', '[@John] '],
  ['the whole word goes', 'hi  | there', '@jo', 'hi [@John] there'],
  ['what was typed behind the name, too', 'hi |', '@jo,x', 'hi [@John] '],
  [
    'other mentions keep their people',
    ' [@Al] 🏀 | or [@Mary]',
    '@j',
    '[@Al] 🏀 [@John] or [@Mary]',
  ],
  ['also one right behind', 'hi |[@Mary]!', '@jo', 'hi [@John] [@Mary]!'],
])('choosing a person: %s', (_, place, keys, after) => {
  const [before, behind] = place.split('|');
  let draft = draftOf(before + behind);
  const start = draftOf(before).text;
  const end = draftOf(behind).text;
  // The text behind the "|" stays in place after each key, so the name grows in the middle of the
  // draft.
  for (let typed = 1; typed <= keys.length; typed++) {
    draft = retype(draft, start + keys.slice(0, typed) + end);
  }
  const chosen = mention(draft, person('John'));
  expect(marked(chosen)).toBe(after);
  // The caret belongs behind the blank that follows the name, wherever the leading blanks have
  // been trimmed.
  expect(chosen.text.slice(0, chosen.caret)).toMatch(/@John $/);
  expect(soughtIn(chosen)).toBeUndefined();
});

test('a finished post reads the mentions as they were written', () => {
  const first = mention(typeKeys('🏀 @jo'), person('John'));
  const { text, tags } = mention(typeKeys('and @ma', first), person('Mary'));
  // A word that counts as a mention but finds no tag would leave an undefined in the list, and so
  // fail the test.
  const named = wordsOf(text).flatMap((word) => (word.is ? namedBy(word, tags)?.username : []));
  expect(named).toEqual(['john', 'mary']);
});
