import { useCallback } from 'react';
import { shallowEqual } from 'react-redux';

import type { Id, RelationFlags, UserRow } from '../types/records';
import { useActions, useDispatch, useStore } from './hooks';

/**
 * How the viewer stands to people: whoever shows somebody asks here, so that all agree. A page that
 * gets people from the server says so, and so does whoever has taken a step.
 */
type Relations = Record<Id, { flags: RelationFlags; at: number } | undefined>;

type Related = { _id: Id } & Partial<UserRow>;

type RelationChange = { type: 'RELATION_CHANGED'; user: Id; flags: RelationFlags; at: number };
export type RelationsAction =
  RelationChange | { type: 'PEOPLE_ARRIVED'; people: Related[]; askedAt: number };

export const relationChanged = (user: Id, flags: RelationFlags) =>
  ({ type: 'RELATION_CHANGED', user, flags, at: Date.now() }) satisfies RelationsAction;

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
    case 'RELATION_CHANGED': {
      const flags = { ...relations[action.user]?.flags, ...action.flags };
      return { ...relations, [action.user]: { flags, at: action.at } };
    }
    case 'PEOPLE_ARRIVED': {
      // An answer that was asked for before the last step doesn't know of it.
      const news = action.people.filter(
        ({ _id }) => !(relations[_id] && relations[_id].at > action.askedAt),
      );
      const known = news.map((person) => {
        const flags = { ...relations[person._id]?.flags, ...flagsOf(person) };
        return [person._id, { flags, at: action.askedAt }] as const;
      });
      return known.length ? { ...relations, ...Object.fromEntries(known) } : relations;
    }
    default:
      return relations;
  }
}

/** The person as they stand to the viewer now. */
export function useRelation<Person extends Related>(person: Person): Person {
  const flags = useStore(({ relations }) => relations[person._id]?.flags, shallowEqual);
  return { ...person, ...flags };
}

/**
 * Which of a page's own lines holds for a person: the first whose flag is set. The last has no flag,
 * and holds for everybody else.
 */
export function useStanding<Line extends { flag?: keyof RelationFlags }>(
  person: Related,
  lines: readonly Line[],
): Line {
  const now = useRelation(person);
  return lines.find(({ flag }) => !flag || now[flag])!;
}

/**
 * Those of some people for whom a flag is still set, whatever has happened since they came. Without
 * a flag it is all of them.
 */
export const useStillSet = <Person extends Related>(people: Person[], flag?: keyof RelationFlags) =>
  useStore(
    ({ relations }) =>
      people.filter((person) => !flag || (relations[person._id]?.flags[flag] ?? person[flag])),
    shallowEqual,
  );

/** For a page that must ask the server anew when somebody stands differently to the viewer. */
export const useRelationChanges = (hear: (change: RelationChange) => void) =>
  useActions((action) => {
    if (action.type === 'RELATION_CHANGED') hear(action as RelationChange);
  });

/** Call it before asking for people, and what it gives when they have arrived. */
export function useExpectPeople() {
  const dispatch = useDispatch();
  return useCallback(() => {
    const askedAt = Date.now();
    return (people: Related[]) => dispatch({ type: 'PEOPLE_ARRIVED', people, askedAt });
  }, [dispatch]);
}
