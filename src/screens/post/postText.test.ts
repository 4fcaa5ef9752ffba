import { isVideoLink, namedBy, withoutMarkup, wordsOf } from './postText';

test.each([
  ['paragraphs go, in any letter case', '<P>One</P><p>two</p>', 'Onetwo'],
  ['the first bold pair goes', '<b>a</b> <b>b</b>', 'a <b>b</b>'],
  ['the first line break becomes a full stop', 'a<br/>b<br/>c', 'a. b<br/>c'],
  ['another form of line break stays', 'a<br>b', 'a<br>b'],
  [
    'an anchor becomes its text',
    'See <A class="x" HREF=\'/a\' id="y">the <i>news</i></a>.',
    'See the <i>news</i>.',
  ],
  ['so does the next one', '<a href="/1">1</a> <a href="/2">2</a>', '1 2'],
  ['an anchor without an address stays', '<a name="top">top</a>', '<a name="top">top</a>'],
  ['so does one without quotes', '<a href=/a>a</a>', '<a href=/a>a</a>'],
  ['so does one whose text goes on below', '<a href="/a">a\nb</a>', '<a href="/a">a\nb</a>'],
  [
    'another tag that begins with "a" stays',
    '<abbr href="/a">a</abbr>',
    '<abbr href="/a">a</abbr>',
  ],
])('%s', (_, text, shown) => {
  expect(withoutMarkup(text)).toBe(shown);
});

// Mentions stand in brackets, links in angle brackets.
const marked = (text: string) =>
  wordsOf(text)
    .map(({ text, is }) => (is === 'mention' ? `[${text}]` : is === 'link' ? `<${text}>` : text))
    .join('');

test.each([
  [
    'a mention at the start, in brackets and at the end',
    '@John (@Mary) hi @Al',
    '[@John] ([@Mary]) hi [@Al]',
  ],
  ['a mail address is none', 'mail a@b', 'mail a@b'],
  [
    'a name ends before a hyphen or a blank',
    '@Mary-Jane @John Smith',
    '[@Mary]-Jane [@John] Smith',
  ],
  [
    'a link takes all up to the next white space',
    'at https://a.b/c?d=1. Now',
    'at <https://a.b/c?d=1.> Now',
  ],
  ['an "@" in a link belongs to the link', 'http://a.b/@john @john', '<http://a.b/@john> [@john]'],
  [
    'other schemes are plain text',
    'javascript:alert(1) ftp://a.b',
    'javascript:alert(1) ftp://a.b',
  ],
  ['other alphabets and emoji keep their places', '🏀 привет @Ola 今夜', '🏀 привет [@Ola] 今夜'],
])('%s', (_, text, words) => {
  expect(marked(text)).toBe(words);
});

// the text, its tags as "name at place", whom its "@" words name
test.each([
  ['@John and @john', '@John at 0', 'John nobody'],
  ['@Jo-Ann and @Jo', '@Jo-Ann at 0, @Jo at 12', 'nobody Jo'],
  ['@Jo and @Jo-Ann', '@Jo at 0, @Jo-Ann at 8', 'Jo nobody'],
  ['It had markup: @John', '@John at 18', 'John'],
  ['@John', '', 'nobody'],
])('"%s" with %s names %s', (text, sketch, named) => {
  const tags = [...sketch.matchAll(/@(\S+) at (\d+)/g)].map(([, username, at]) => ({
    name: `@${username} `,
    username,
    id: username,
    startPosition: Number(at),
    endPosition: Number(at) + username.length,
  }));
  const mentions = wordsOf(text).filter(({ is }) => is);
  const people = mentions.map((word) => namedBy(word, tags)?.username ?? 'nobody');
  expect(people.join(' ')).toBe(named);
});

test.each([
  ['https://youtu.be/abcdefghijk', true],
  ['https://youtu.be/abcdefghijk?t=7', true],
  ['https://m.youtube.com/watch?list=x&v=abcdefghijk#a', true],
  ['https://www.youtube.com/embed/abcdefghijk', true],
  ['https://www.youtube.com/watch?v=abcdefghijk&v=short', false],
  ['https://www.youtube.com/watch?v=short', false],
  ['https://www.youtube.com/', false],
  ['https://example.com/v/abcdefghijk', false],
  ['https://youtube.com.example.com/v/abcdefghijk', false],
  ['https://youtube.com@example.com/v/abcdefghijk', false],
  ['https://example.com\\.youtube.com/v/abcdefghijk', false],
  ['https://notyoutube.com/v/abcdefghijk', false],
  ['javascript:alert(1)//https://youtu.be/abcdefghijk', false],
])('whether %s plays in the app: %s', (link, plays) => {
  expect(isVideoLink(link)).toBe(plays);
});

test('no text can hang the app', () => {
  const start = process.cpuUsage();
  withoutMarkup('<a href="" '.repeat(5000));
  withoutMarkup('<a href="">'.repeat(5000));
  isVideoLink(`https://${'a.'.repeat(50_000)}com/`);
  expect(process.cpuUsage(start).user).toBeLessThan(5_000_000);
});
