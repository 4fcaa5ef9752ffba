import { useEffect, useState } from 'react';

import { usePagedList, type PagedRows } from '../../components/lists/usePagedList';
import { useRequest, useStore } from '../../store/hooks';
import { useExpectPeople, useStillSet } from '../../store/relations';
import { searchActions } from '../../store/search';
import type { UserRow } from '../../types/records';

/** The server is asked once the typing pauses for so long, in milliseconds. */
const PAUSE = 150;

/** As many of each kind as anybody scrolls through: no further page follows. */
const ALL = { page: 1, perPage: 250 };

/**
 * Fans, athletes and teams that go by what somebody types. Until the server has answered, those of
 * the last answer show whose names fit.
 */
export function useSearch(typed: string) {
  const ask = useRequest();
  const expect = useExpectPeople();
  const found = useStore(({ search }) => search.searchAllResults);

  // Debounced. Only the first letter is asked for at once: with its answer the next ones show something, too.
  const [keyword, setKeyword] = useState(typed);
  useEffect(() => {
    const pause = setTimeout(() => setKeyword(typed), PAUSE);
    return () => clearTimeout(pause);
  }, [typed]);

  const answer = usePagedList<UserRow>(
    async () => {
      const arrived = expect();
      const { resultData, favArray, userArray } = await ask(searchActions.searchAll, {
        keyword,
        ...ALL,
      });
      const { user, player, team } = resultData;
      arrived([
        ...user,
        ...player.map((row) => ({ ...row, is_favourite: favArray.includes(row._id) })),
        ...team.map((row) => ({
          ...row,
          is_favourite: userArray.includes(row.sportsdata_global_team_id),
        })),
      ]);
      return { last: true };
    },
    { filter: keyword },
  );

  const state = keyword === typed ? answer.state : 'loading';
  const isLost = state === 'failed';
  const listOf = (rows: UserRow[]): PagedRows<UserRow> => ({
    ...answer,
    rows: state === 'ready' ? rows : rows.filter(goesBy(typed)),
    state,
    // Below what is known one can ask again for the rest.
    hasMore: isLost,
    isMoreLost: isLost,
    loadMore: () => {},
  });
  return {
    isWhole: state === 'ready',
    lists: {
      user: listOf(useStillSet(found.user ?? [])),
      player: listOf(useStillSet(found.player ?? [])),
      team: listOf(useStillSet(found.team ?? [])),
    },
  };
}

const goesBy = (word: string) => (row: UserRow) =>
  [row.name, row.display_name, row.username].some((name) =>
    name.toLowerCase().includes(word.toLowerCase()),
  );
