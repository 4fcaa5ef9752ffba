import { useState } from 'react';

import { useAsk, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { Strings } from '../../theme/strings';
import type { Id, UserRow } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { PeopleList } from './PeopleList';
import { RelationSheet } from './RelationSheet';
import { RowButton } from './RowButton';
import { usePeople } from './usePeople';

/** The teammates of a person, or one's own. */
export function Teammates({ route }: ScreenProps<'Teammates'>) {
  const viewer = useUserId();
  const owner = route.params.data._id ?? viewer;
  if (!owner) return null;
  return <TeammateList key={owner} owner={owner} isOwn={owner === viewer} />;
}

const PER_PAGE = 10;

/** One letter changes nothing: it is on its way to two, or to none. */
const notOneLetter = (typed: string) => (typed.length === 1 ? undefined : typed);

/** Among one's own teammates one also finds those who aren't yet. */
function TeammateList({ owner, isOwn }: { owner: Id; isOwn: boolean }) {
  const ask = useAsk();
  const [chosen, setChosen] = useState<UserRow>();

  const getTeammates = async (page: number) => {
    const { result, permission } = await ask(lockerRoomActions.searchUserTeammatesAndOtherUsers, {
      user: owner,
      page,
      perPage: PER_PAGE,
    });
    return { rows: result?.teammatesUsers, isLocked: permission?.teammates === false };
  };
  const find = async (keyword: string, page: number) => {
    const { result } = await ask(lockerRoomActions.searchGlobalTeammates, {
      keyword,
      role: 'user',
      filter: true,
      page,
      perPage: PER_PAGE,
    });
    return { rows: result?.data };
  };
  const list = usePeople(
    async (page, keyword) => {
      const found = await (keyword ? find(keyword, page) : getTeammates(page));
      return { ...found, last: (found.rows?.length ?? 0) < PER_PAGE };
    },
    { asks: notOneLetter },
  );

  return (
    <>
      <PeopleList
        {...list}
        searchFor={isOwn ? 'Search for a Teammate' : undefined}
        nobody={Strings.noTeammates}
        renderEnd={(person) =>
          list.typed !== '' && (
            <RowButton title={relationTo(person)} width={110} onPress={() => setChosen(person)} />
          )
        }
      />
      <RelationSheet
        person={chosen}
        close={() => setChosen(undefined)}
        onChange={list.people.refresh}
      />
    </>
  );
}

function relationTo(person: UserRow) {
  if (person.is_teammate_request_received) return 'Respond';
  if (person.is_teammate) return 'Teammate';
  if (person.is_following) return 'Following';
  return person.is_teammate_request_sent ? 'Request Sent' : '+  Add';
}
