import { isGone } from './failures';

const refusal = { status: 0, message: 'This post is gone.' };

test.each<[string, number, unknown, boolean]>([
  ['the server says so', 404, refusal, true],
  ['so it does to who may not see it', 403, refusal, true],
  ['whoever asks must log in', 401, refusal, false],
  ['whoever asks too often must wait', 429, refusal, false],
  ['a server in trouble knows nothing', 500, refusal, false],
  ['it refuses, but has it still', 200, refusal, false],
  ['a page came in its place', 200, '<html>We are back in an hour</html>', false],
  ['so did a refusal', 403, '<html>Forbidden</html>', false],
])('%s', (_title, status, data, gone) => {
  expect(isGone({ response: { status, data } })).toBe(gone);
});

test('without an answer nothing is known', () => expect(isGone(new Error())).toBe(false));
