// Writes down the emojis that people can react with, in the order in which phones offer them, and what
// else one may call them. Run it by hand after an update of emojibase-data:
//   node scripts/listEmojis.mjs
import { createRequire } from 'node:module';
import { writeFileSync } from 'node:fs';

const read = createRequire(import.meta.url);
const emojis = read('emojibase-data/en/compact.json');
const codes = read('emojibase-data/en/shortcodes/iamcal.json');

/** Many a phone in use can't draw what came later. */
const LATEST = 15;
const versions = Object.entries(read('emojibase-data/versions/emoji.json'));
const tooNew = new Set(versions.flatMap(([version, signs]) => (version > LATEST ? signs : [])));

const titles = {
  0: 'Smileys',
  1: 'People',
  3: 'Animals and nature',
  4: 'Food and drink',
  5: 'Travel and places',
  6: 'Activities',
  7: 'Objects',
  8: 'Symbols',
  9: 'Flags',
};

/** Whether a tone can simply follow the first sign, as `signOf` of the app has it. */
const hasTones = ({ unicode, skins = [] }) =>
  skins.some((skin) => skin.unicode === unicode.replace(/^(.)\uFE0F?/u, '$1\u{1F3FD}'));

const groups = Object.fromEntries(Object.values(titles).map((title) => [title, []]));
const words = {};
for (const emoji of emojis.sort((one, other) => one.order - other.order)) {
  const { group, hexcode, unicode, label, tags = [] } = emoji;
  // Only signs that are older than emojis need the mark that asks for a picture.
  const sign = unicode.replace(/(\p{Emoji_Presentation})\uFE0F/gu, '$1');
  const known = [codes[hexcode] ?? []].flat();
  if (!titles[group] || known.length === 0 || tooNew.has(hexcode)) continue;
  groups[titles[group]].push([`${hasTones(emoji) ? '+' : ''}${sign}`, ...known].join(' '));
  const others = new Set(`${label} ${tags.join(' ')}`.toLowerCase().split(' '));
  const isNews = (word) =>
    !known
      .join('_')
      .split('_')
      .some((name) => name.startsWith(word));
  words[known[0]] = [...others].filter(isNews).join(' ');
}

const save = (name, content) =>
  writeFileSync(`src/chat/messages/${name}.json`, `${JSON.stringify(content, null, 2)}\n`);
save('emojis', groups);
save('emojiWords', words);
