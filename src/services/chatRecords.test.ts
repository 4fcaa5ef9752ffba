/*
 * Sends answers and events with gaps through wholeAnswer and wholeEvent and checks what is left:
 * records without their id or partner vanish, other gaps get fallbacks, and null counts as
 * missing.
 */
import { wholeAnswer, wholeEvent } from './chatRecords';

const theo = { uid: 'theo', name: 'Theo' };
const hello = { id: 5, category: 'message', type: 'text', text: 'Hello!' };

// what is asked for, the rows that come, those that show
test.each([
  [
    'conversations',
    [null, { conversationWith: null }, { conversationWith: theo }],
    [{ conversationWith: theo }],
  ],
  ['users', [null, {}, { ...theo, avatar: null }], [theo]],
  ['messages', [null, { text: 'no id' }, { ...hello, deletedAt: null }], [hello]],
  [
    'messages',
    [{ ...hello, sender: { uid: 'theo' } }],
    [{ ...hello, sender: { uid: 'theo', name: 'theo' } }],
  ],
  ['groups', { guid: 'a record in place of a list' }, []],
  ['members', null, []],
] as const)('of %s, those that can be shown are', (name, rows, shown) => {
  const page = wholeAnswer(name, { rows, next: 7 }, { limit: 3 }) as { rows: object[] };
  expect(page.rows).toMatchObject(shown);
  // toMatchObject overlooks extra fields, so a deletedAt that had stayed as null needs a check of
  // its own.
  expect(page.rows.some((row) => 'deletedAt' in row)).toBe(false);
});

test('a page with gaps is not the last one', () => {
  // Two rows arrive and one is dropped, but the count before dropping decides: 2 >= 2 keeps next
  // at 4, while 2 >= 3 fails and gives undefined.
  const next = (limit: number) =>
    (wholeAnswer('messages', { rows: [null, hello], next: 4 }, { limit }) as { next?: number })
      .next;
  expect([next(2), next(3)]).toEqual([4, undefined]);
});

test('a message has arrived when the service names its id, and nothing less will do', () => {
  // The id is undefined so that only the answer can supply it. The null text of the answer is
  // removed before merging, which leaves 'Hello!' in place.
  const sent = { ...hello, id: undefined, _id: '_hello', receiverId: 'theo' };
  const arrived = wholeAnswer('sendMessage', { id: 5, text: null }, sent, theo);
  expect(arrived).toMatchObject({
    ...hello,
    _id: '_hello',
    sender: theo,
    sentAt: expect.any(Number),
  });
  for (const answer of [{}, null]) expect(() => wholeAnswer('sendMessage', answer, sent)).toThrow();
});

test('an event that tells nothing is none', () => {
  expect(wholeEvent('onTextMessageReceived', null)).toBeUndefined();
  expect(wholeEvent('onTextMessageReceived', { text: 'no id' })).toBeUndefined();
  // This isn't a message event, so the record passes without a check for an id and merely loses
  // its nulls.
  expect(wholeEvent('onUserOnline', { ...theo, avatar: null })).toEqual(theo);
});
