import { linkify } from './linkify';

const link = (href: string, text: string) =>
  `<a target='blank' rel='noopener noreferrer' href='${href}'>${text}</a>`;

test.each([
  ['Go Comets!', 'Go Comets!'],
  ['Call 555 0123 now', `Call${link('tel: 555 0123 ', ' 555 0123 ')}now`],
  ['Ask maya@varno.test.', `Ask ${link('mailto:maya@varno.test', 'maya@varno.test')}.`],
  ['See www.varno.test', `See${link(' www.varno.test', ' www.varno.test')}`],
])('%s', (text, markup) => {
  expect(linkify(text)).toBe(markup);
});
