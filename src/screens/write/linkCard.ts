import LinkifyIt from 'linkify-it';

import { isWebAddress } from '../../platform/openLink';

/** What a web page says of itself to those who link to it. */
export type LinkCard = { url: string; title?: string; description?: string; image?: string };

const links = new LinkifyIt();

/** The first web address in a text. One without "https://" gets it. */
export function addressIn(text: string) {
  const link = links.match(text)?.find(({ schema }) => !schema || /^https?:$/.test(schema));
  if (!link) return undefined;
  return link.schema ? link.url : `https://${link.raw}`;
}

const ENTITIES = new Map([
  ['amp', '&'],
  ['lt', '<'],
  ['gt', '>'],
  ['quot', '"'],
  ['apos', "'"],
  ['nbsp', ' '],
]);

const plain = (markup = '') =>
  markup
    .replace(/&(?:#x([\da-f]+)|#(\d+)|(\w+));/gi, (entity, hex, decimal, name) => {
      if (name) return ENTITIES.get(name) ?? entity;
      const code = hex ? parseInt(hex, 16) : Number(decimal);
      return code <= 0x10ffff ? String.fromCodePoint(code) : entity;
    })
    .replace(/\s+/g, ' ')
    .trim() || undefined;

/**
 * Reads a page's card out of its markup. Where it has none, its title and its description will do.
 * A tag needs no end: to look for one again and again in a long page would stop the app.
 */
export function cardOf(markup: string, url: string): LinkCard {
  const said: Record<string, string | undefined> = {};
  for (const [tag] of markup.matchAll(/<meta\s(?:"[^"]*"|'[^']*'|[^"'>]+)*/gi)) {
    const value = (name: string) =>
      tag.match(new RegExp(`\\s${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)'|([^\\s"'>]+))`, 'i'));
    const [, ...names] = value('property') ?? value('name') ?? [];
    const [, ...contents] = value('content') ?? [];
    const name = names.find(Boolean)?.toLowerCase();
    if (name) said[name] ??= plain(contents.find(Boolean));
  }
  const [, title] = markup.match(/<title[^>]*>?([^<]*)/i) ?? [];
  return {
    url,
    title: said['og:title'] ?? plain(title),
    description: said['og:description'] ?? said.description,
    image: pictureAt(said['og:image'] ?? said['og:image:url'], url),
  };
}

/** Some pages name their picture as seen from themselves. */
function pictureAt(path: string | undefined, page: string) {
  if (!path) return undefined;
  try {
    const { href } = new URL(path, page);
    return isWebAddress(href) ? href : undefined;
  } catch {
    return undefined;
  }
}
