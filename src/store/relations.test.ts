import type { RelationFlags } from '../types/records';
import { relationsReducer } from './relations';

type Action = Parameters<typeof relationsReducer>[1];
const arrive = (askedAt: number, flags: RelationFlags): Action => ({
  type: 'PEOPLE_ARRIVED',
  people: [{ _id: 'theo', ...flags }],
  askedAt,
});
const step = (at: number, flags: RelationFlags): Action => ({
  type: 'RELATION_CHANGED',
  user: 'theo',
  flags,
  at,
});

const stranger = { is_teammate: false, is_teammate_request_sent: false };
const asked = { is_teammate: false, is_teammate_request_sent: true };
const blocked = { ...stranger, is_blocked: true };
const mates = { is_teammate: true, is_teammate_request_sent: false };

test.each<[string, Action[], RelationFlags]>([
  ['a list says how they stand', [arrive(1, asked)], asked],
  ['a step holds at once', [arrive(1, stranger), step(2, asked)], asked],
  ['a newer list knows better', [step(2, asked), arrive(3, mates)], mates],
  ['a list asked for before the step doesn’t', [step(2, asked), arrive(1, stranger)], asked],
  ['nor does a look from before it', [step(2, asked), step(1, stranger)], asked],
  ['whoever is blocked leaves all lists', [arrive(1, mates), step(2, blocked)], blocked],
  ['and is back with a newer one', [step(2, blocked), arrive(3, stranger)], stranger],
  ['a list without flags changes nothing', [step(2, asked), arrive(3, {})], asked],
])('%s', (_title, actions, flags) => {
  type Relations = ReturnType<typeof relationsReducer>;
  expect(actions.reduce<Relations>(relationsReducer, {}).theo?.flags).toEqual(flags);
});
