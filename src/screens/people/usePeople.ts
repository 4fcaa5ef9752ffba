import { useState } from 'react';

import { usePagedList, type Page } from '../../components/lists/usePagedList';
import { useExpectPeople, useRelationChanges, useStillSet } from '../../store/relations';
import type { RelationFlags, UserRow } from '../../types/records';

type Options = {
  /** What a typed text asks for: an empty text for everybody, nothing to leave the list as it is. */
  asks?: (typed: string) => string | undefined;
  renewOnFocus?: boolean;
  /** All of them stand so to the viewer. Who no longer does goes at once, and who newly does comes. */
  flag?: keyof RelationFlags;
};

/** Who has only just signed up goes by no other name yet. */
const named = <Person extends UserRow>(person: Person) => ({
  ...person,
  display_name: person.display_name || person.name,
});

/** People who come page by page, and who can be searched for. `PeopleList` shows them. */
export function usePeople<Person extends UserRow>(
  getPage: (page: number, keyword: string) => Promise<Page<Person>>,
  { asks = (typed) => typed, renewOnFocus, flag: flagOfAll }: Options = {},
) {
  const [typed, setTyped] = useState('');
  const [keyword, setKeyword] = useState('');
  const expect = useExpectPeople();
  // A search finds others, too.
  const flag = keyword === '' ? flagOfAll : undefined;
  const people = usePagedList(
    async (number) => {
      const arrived = expect();
      const page = await getPage(number, keyword);
      const rows = page.rows?.map((person) => (flag ? { ...person, [flag]: true } : person));
      arrived(rows ?? []);
      return { ...page, rows: rows?.map(named) };
    },
    { filter: keyword, renewOnFocus },
  );
  const rows = useStillSet(people.rows, flag);
  useRelationChanges(({ flags }) => {
    if (flag && flag in flags) people.renew();
  });
  const search = (text: string) => {
    setTyped(text);
    setKeyword(asks(text) ?? keyword);
  };
  return { people: { ...people, rows }, typed, search, keyword };
}
