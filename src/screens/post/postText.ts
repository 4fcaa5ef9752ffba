import type { MentionTag } from '../../types/records';

/** A post's text without the markup that older posts carry. What isn't expected stays as it is. */
export const withoutMarkup = (text: string) =>
  text
    .replace(/<p>/gi, '')
    .replace(/<\/p>/gi, '')
    .replace('<b>', '')
    .replace('</b>', '')
    .replace('<br/>', '. ')
    .replace(/<a(\s[^>]*)>(.*?)<\/a>/gi, (anchor, attributes, inner) =>
      /\shref=(".*"|'.*')/i.test(attributes) ? inner : anchor,
    );

export type Word = { text: string; start: number; is?: 'mention' | 'link' };

/** The text, cut where mentions and web addresses begin and end. */
export function wordsOf(text: string): Word[] {
  const words: Word[] = [];
  let end = 0;
  // An "@" inside an address belongs to the address.
  for (const { 0: found, index } of text.matchAll(/https?:\/\/\S+|\B@\w+/g)) {
    if (index > end) words.push({ text: text.slice(end, index), start: end });
    words.push({ text: found, start: index, is: found.startsWith('@') ? 'mention' : 'link' });
    end = index + found.length;
  }
  if (end < text.length) words.push({ text: text.slice(end), start: end });
  return words;
}

/**
 * The person whom an "@" word names. Of several it is the one whose tag stands there: "@Jo" may be
 * the beginning of "@Jo-Ann". In a text that had markup the tags stand elsewhere.
 */
export function namedBy({ text, start }: Word, tags: MentionTag[] = []) {
  const there = tags.filter(({ startPosition }) => startPosition === start);
  return (there.length > 0 ? there : tags).find(({ name }) => name.trim() === text);
}

/** A video of the one site whose player the app shows: what else strangers link to opens outside. */
export function isVideoLink(link: string) {
  if (!/^https?:\/\/((\w[\w-]*\.)*youtube\.com|youtu\.be)\//i.test(link)) return false;
  const [, video] =
    /.*(?:youtu\.be\/|v\/|u\/\w\/|embed\/|watch\?v=|[?&]v=)([^#&?]*)/i.exec(link) ?? [];
  return video?.length === 11;
}
