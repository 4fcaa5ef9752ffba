import type { MentionTag, UserRow } from '../../types/records';

/** A text with the people whom it names. Positions count UTF-16 units: an emoji takes several. */
export type Draft = {
  text: string;
  /** In the order of the text. A mention ends with the last unit of its name. */
  tags: MentionTag[];
  /** Where the "@" of a name stands that is being typed. */
  openAt?: number;
  /** Where writing goes on when the text is another one than was typed. */
  caret?: number;
};

export const emptyDraft: Draft = { text: '', tags: [] };

/** What one press of the delete key takes: a letter with its accents, an emoji with all that is joined to it. */
const ONE_LETTER = /^\u200d?.(\p{M}|\p{Emoji_Modifier}|\p{Regional_Indicator}|\u200d.)*$/su;

/** The draft after its text has become another: by a key, by pasting, by the phone's own corrections. */
export function retype({ text, tags, openAt }: Draft, next: string): Draft {
  const growth = next.length - text.length;
  const head = countAlike(text, next, (index) => index);
  const tail = countAlike(text, next, (index) => -1 - index);
  const caret = next.length - tail;

  /** How far a stretch has moved. Whatever still reads the same was not touched. */
  const shiftOf = (start: number, end = start) =>
    end < head ? 0 : start >= text.length - tail ? growth : undefined;

  const touched = tags.find((tag) => shiftOf(tag.startPosition, tag.endPosition) === undefined);
  const isDeleted = growth < 0 && head + tail >= next.length;
  if (touched && isDeleted && ONE_LETTER.test(text.slice(caret, caret - growth))) {
    const { startPosition, endPosition } = touched;
    const others = tags.filter((tag) => tag !== touched);
    const rest = text.slice(0, startPosition) + text.slice(endPosition + 1);
    return { ...retype({ text, tags: others, openAt }, rest), caret: startPosition };
  }

  const kept: MentionTag[] = [];
  for (const tag of tags) {
    const shift = shiftOf(tag.startPosition, tag.endPosition);
    const end = kept.at(-1)?.endPosition ?? -1;
    // Of two neighbours with one name, either may be the one that has gone.
    if (shift !== undefined && tag.startPosition + shift > end) kept.push(moved(tag, shift));
  }
  return { text: next, tags: kept, openAt: stillOpenAt() };

  function stillOpenAt() {
    if (/(^|\s)@$/.test(next.slice(0, caret))) return caret - 1;
    if (openAt === undefined || next[caret - 1] === ' ') return undefined;
    const shift = shiftOf(openAt);
    return shift === undefined ? undefined : openAt + shift;
  }
}

/** The "@" and what has been typed of the name; nothing while no name is being typed. */
export const soughtIn = ({ text, openAt }: Draft) =>
  openAt === undefined ? undefined : text.slice(openAt).match(/^@[\p{L}\p{M}\p{N}_-]*/u)?.[0];

/** The draft with a person in place of the name that was being typed. */
export function mention({ text, tags, openAt = text.length }: Draft, person: UserRow): Draft {
  const name = `@${person.display_name}`;
  const written = text.slice(0, openAt);
  const before = written.trim() && `${written.trim()} `;
  const nextTag = tags.find(({ startPosition }) => startPosition > openAt);
  const [typed] = text.slice(openAt, nextTag?.startPosition).match(/^\S*\s*/)!;
  const after = text.slice(openAt + typed.length);

  const startPosition = before.length;
  const caret = startPosition + name.length + 1;
  const tag: MentionTag = {
    name,
    id: person._id,
    username: person.username,
    startPosition,
    endPosition: startPosition + name.length - 1,
  };
  const cut = written.length - written.trimStart().length;
  const earlier = tags.filter((one) => one.startPosition < openAt);
  const later = tags.filter((one) => one.startPosition > openAt);
  return {
    text: `${before}${name} ${after}`,
    tags: [
      ...earlier.map((one) => moved(one, -cut)),
      tag,
      ...later.map((one) => moved(one, caret - openAt - typed.length)),
    ],
    caret,
  };
}

const moved = (tag: MentionTag, by: number): MentionTag => ({
  ...tag,
  startPosition: tag.startPosition + by,
  endPosition: tag.endPosition + by,
});

/** How many units two texts have in common, in the order that `place` gives. */
function countAlike(one: string, other: string, place: (index: number) => number) {
  const most = Math.min(one.length, other.length);
  let count = 0;
  while (count < most && one.at(place(count)) === other.at(place(count))) count++;
  return count;
}
