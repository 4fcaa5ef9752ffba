import LinkifyIt, { type Match } from 'linkify-it';

/** A piece of a text. What has an address can be tapped. */
export type Piece = { text: string; address?: string };

const common = new LinkifyIt();
/** Takes any ending, such as that of "fan@anchors.club": there are too many to know. */
const links = new LinkifyIt().tlds('[a-z]{2,}', true);

/** "We won.Yes!" only lacks a blank: with nothing before its name, a site needs a common ending. */
const isAddress = ({ schema, raw }: Match) =>
  schema
    ? ['http:', 'https:', 'mailto:'].includes(schema)
    : /^www\./i.test(raw) || common.test(raw);

/** The text, cut where web and e-mail addresses begin and end. Each is shown without what anybody can guess. */
export function piecesOf(text: string, longest = Infinity): Piece[] {
  const found = links.match(text)?.filter(isAddress) ?? [];
  const pieces: Piece[] = [];
  let end = 0;
  for (const { index, lastIndex, schema, raw, url } of found) {
    if (index > end) pieces.push({ text: text.slice(end, index) });
    const shown = raw.replace(/^(https?:\/\/(www\.)?|www\.|mailto:)/i, '').replace(/\/$/, '');
    pieces.push({
      text: shown.length > longest ? `${shown.slice(0, longest - 2)}..` : shown,
      address: schema ? url : url.replace('http:', 'https:'),
    });
    end = lastIndex;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}

/** The first link to the video site in a text, and the video's picture, where the link names one. */
export function videoIn(text: string) {
  const [link] = text.match(/(https?:)?\/\/(www\.)?(youtube\.com|youtu\.be)(?=[/?#\s]|$)\S*/) ?? [];
  if (!link) return undefined;
  const [, id] = text.match(/(?:v=|v\/|youtu\.be\/)([^&?]*)/) ?? [];
  return {
    link: link.startsWith('//') ? `https:${link}` : link,
    picture: id && `https://img.youtube.com/vi/${encodeURIComponent(id)}/0.jpg`,
  };
}
