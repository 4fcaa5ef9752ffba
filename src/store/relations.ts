import { useCallback } from 'react';
import { shallowEqual } from 'react-redux';

import type { Id, RelationFlags, UserRow } from '../types/records';
import { useActionListener, useDispatch, useStore } from './hooks';

/**
 * The viewer's relations to people. Every page reads them here, so that all agree. Pages report the people
 * that they load, and each step that the viewer takes.
 */
type Relations = Record<Id, Relation | undefined>;

type Relation = {
  flags: RelationFlags;
  /** When the server last knew of it. In milliseconds. */
  at: number;
  /** The step that is on its way, whichever page it began on. */
  step?: TeammateStep;
};

/** The steps towards being teammates, and back. */
export type TeammateStep = 'add' | 'cancel' | 'accept' | 'reject' | 'remove';

type Related = { _id: Id } & Partial<UserRow>;

type RelationChange = { type: 'RELATION_CHANGED'; user: Id; flags: RelationFlags; at: number };
export type RelationsAction =
  | RelationChange
  | { type: 'PEOPLE_ARRIVED'; people: Related[]; askedAt: number }
  | { type: 'TEAMMATE_STEP'; user: Id; step?: TeammateStep };

export const relationChanged = (user: Id, flags: RelationFlags, at = Date.now()) =>
  ({ type: 'RELATION_CHANGED', user, flags, at }) satisfies RelationsAction;
/** Ends the relation of the two. */
export const personBlocked = (user: Id) =>
  relationChanged(user, {
    is_blocked: true,
    is_teammate: false,
    is_teammate_request_sent: false,
    is_teammate_request_received: false,
    is_following: false,
    is_followed: false,
  });
/** Without a step: the last one has ended. */
export const teammateStep = (user: Id, step?: TeammateStep) =>
  ({ type: 'TEAMMATE_STEP', user, step }) satisfies RelationsAction;

const names = [
  'is_teammate',
  'is_teammate_request_sent',
  'is_teammate_request_received',
  'is_favourite',
  'is_following',
  'is_followed',
] as const satisfies (keyof RelationFlags)[];

const flagsOf = (person: Related): RelationFlags =>
  Object.fromEntries(names.flatMap((name) => (name in person ? [[name, person[name]]] : [])));

export function relationsReducer(relations: Relations = {}, action: RelationsAction): Relations {
  switch (action.type) {
    case 'RELATION_CHANGED':
      return withNews(relations, [[action.user, action.flags]], action.at);
    case 'PEOPLE_ARRIVED': {
      const news = action.people.map((person) => {
        // Only unblocked people are sent.
        return [person._id, { ...flagsOf(person), is_blocked: undefined }] as const;
      });
      return withNews(relations, news, action.askedAt);
    }
    case 'TEAMMATE_STEP': {
      const known = relations[action.user] ?? { flags: {}, at: 0 };
      return { ...relations, [action.user]: { ...known, step: action.step } };
    }
    default:
      return relations;
  }
}

function withNews(
  relations: Relations,
  people: (readonly [Id, RelationFlags])[],
  at: number,
): Relations {
  // An answer that was asked for before the last step lacks it.
  const news = people.filter(([user]) => (relations[user]?.at ?? 0) <= at);
  if (news.length === 0) return relations;
  const known = news.map(([user, flags]) => {
    const before = relations[user];
    return [user, { ...before, flags: { ...before?.flags, ...flags }, at }] as const;
  });
  return { ...relations, ...Object.fromEntries(known) };
}

/** The person with the present relation. */
export function useRelation<Person extends Related>(person: Person): Person {
  const flags = useStore(({ relations }) => relations[person._id]?.flags, shallowEqual);
  return { ...person, ...flags };
}

/**
 * Picks the line of a page that fits a person: the first whose flag is set. The last line has no flag, and
 * fits everybody else.
 */
export function useStanding<Line extends { flag?: keyof RelationFlags }>(
  person: Related,
  lines: readonly Line[],
): Line {
  const now = useRelation(person);
  return lines.find(({ flag }) => !flag || now[flag])!;
}

/**
 * Filters people by their present relation: blocked ones are left out and, with a flag, all for whom it isn't
 * set.
 */
export const useStillSet = <Person extends Related>(people: Person[], flag?: keyof RelationFlags) =>
  useStore(
    ({ relations }) =>
      people.filter((person) => {
        const now = { ...person, ...relations[person._id]?.flags };
        return !now.is_blocked && (!flag || now[flag]);
      }),
    shallowEqual,
  );

/** The step that the viewer is taking just now. */
export const useRunningStep = ({ _id }: Related) =>
  useStore(({ relations }) => relations[_id]?.step);

/** For a page that has to load again when a relation changes. */
export const useRelationChanges = (hear: (change: RelationChange) => void) =>
  useActionListener((action) => {
    if (action.type === 'RELATION_CHANGED') hear(action as RelationChange);
  });

/** Call it before people are asked for, and the result once they are there. */
export function useExpectPeople() {
  const dispatch = useDispatch();
  return useCallback(() => {
    const askedAt = Date.now();
    return (people: Related[]) => dispatch({ type: 'PEOPLE_ARRIVED', people, askedAt });
  }, [dispatch]);
}
