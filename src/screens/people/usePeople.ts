import { useState } from 'react';

import { usePagedList, type Page } from '../../components/lists/usePagedList';
import { useExpectPeople } from '../../store/relations';
import type { UserRow } from '../../types/records';

type Options = {
  /** What a typed text asks for: an empty text for everybody, nothing to leave the list as it is. */
  asks?: (typed: string) => string | undefined;
  renewOnFocus?: boolean;
};

/** Who has only just signed up goes by no other name yet. */
const named = <Person extends UserRow>(person: Person) => ({
  ...person,
  display_name: person.display_name || person.name,
});

/** People who come page by page, and who can be searched for. `PeopleList` shows them. */
export function usePeople<Person extends UserRow>(
  getPage: (page: number, keyword: string) => Promise<Page<Person>>,
  { asks = (typed) => typed, renewOnFocus }: Options = {},
) {
  const [typed, setTyped] = useState('');
  const [keyword, setKeyword] = useState('');
  const expect = useExpectPeople();
  const people = usePagedList(
    async (number) => {
      const arrived = expect();
      const page = await getPage(number, keyword);
      arrived(page.rows ?? []);
      return { ...page, rows: page.rows?.map(named) };
    },
    { filter: keyword, renewOnFocus },
  );
  const search = (text: string) => {
    setTyped(text);
    setKeyword(asks(text) ?? keyword);
  };
  return { people, typed, search, keyword };
}
