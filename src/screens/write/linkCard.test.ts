import { addressIn, cardOf } from './linkCard';

test.each([
  ['https://www.example.com/a?b=1', 'https://www.example.com/a?b=1'],
  ['  look: (http://example.com/a).', 'http://example.com/a'],
  ['example.com/game', 'https://example.com/game'],
  ['maya@example.com', undefined],
  ['ftp://example.com/a', undefined],
  ['game seven', undefined],
  ['', undefined],
])('the address in "%s" is %s', (text, address) => {
  expect(addressIn(text)).toBe(address);
});

const url = 'https://news.example.com/games/7';

// title, the markup, the card
test.each([
  [
    'a page with a card',
    `<title>Site</title><meta property="og:title" content="Game 7 &amp; more"/>
     <META content='It&#39;s on' name='og:description'><meta property=og:image content=/a.jpg>`,
    { title: 'Game 7 & more', description: "It's on", image: 'https://news.example.com/a.jpg' },
  ],
  [
    'a page without one',
    '<title lang="en">\n Game &#x1F3C0;\n</title><meta name="description" content="Tonight">',
    { title: 'Game 🏀', description: 'Tonight' },
  ],
  ['a picture that is no web address', '<meta property="og:image" content="file:///a.jpg">', {}],
  [
    'a name that only looks like a sign',
    '<title>&constructor; &lt;3',
    { title: '&constructor; <3' },
  ],
  ['nothing at all', '', {}],
])('%s', (_title, markup, card) => {
  expect(cardOf(markup, url)).toEqual({ url, ...card });
});

test.each(['<meta ', '<title ', '<meta a="', "<meta content='", '<meta property= ', '&a'])(
  'a page full of "%s" doesn’t stop the app',
  (piece) => {
    const start = performance.now();
    cardOf(piece.repeat(50_000), url);
    expect(performance.now() - start).toBeLessThan(1000);
  },
);
