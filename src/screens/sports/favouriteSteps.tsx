/*
 * Lets the viewer pick favourites in stages: sports narrow the leagues, leagues and conferences
 * narrow the teams, and picked teams narrow the players, while a search goes straight to the
 * accounts. A stage is handed the picks that came before it and loads its own rows. The selections
 * come from outside as well, so they don't end with the stage that shows them. Teams, players and
 * search results come page by page, sports and leagues in one go.
 */
import { useState } from 'react';

import { usePagedList } from '../../components/lists/usePagedList';
import { useSelection, type Selection } from '../../components/useSelection';
import { breakingNewsActions } from '../../store/breakingNews';
import { addPostActions } from '../../store/createPost';
import { useRequest } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import type { Id, LeagueConferences, Sport } from '../../types/records';
import { Chips, ChipsPage, type WaitingProps } from './Chips';
import { PickGrid, type Account } from './PickGrid';
import { idInLists } from './useFavourite';

/** The steps on the way to new favourites. Each shows what there is to pick, and asks for it itself. */

const PER_PAGE = 10;

type SportStepProps = WaitingProps & {
  picks: Selection<Sport>;
  /** Is told what the lists of favourites hold already. */
  onHeld: (ids: Id[]) => void;
};

export function SportStep({ picks, onHeld, onWait }: SportStepProps) {
  const ask = useRequest();
  // Both requests start together, but only the sports are awaited. The held ids may reach onHeld
  // before or after the sports arrive, or not at all if their request fails.
  const sports = usePagedList(async () => {
    // One can do without it: to add a favorite again changes nothing.
    ask(lockerRoomActions.getUserData).then(
      ({ userData }) => onHeld([...userData.favourite_teams, ...userData.favourites]),
      () => {},
    );
    // No page is asked for here, so the first reply is marked as the last.
    const { result } = await ask(breakingNewsActions.getSportsList);
    return { rows: result, last: true };
  });
  return (
    <ChipsPage {...sports} onWait={onWait}>
      <Chips
        title="Select Sports"
        things={sports.rows}
        labelOf={({ name }) => name.toUpperCase()}
        picks={picks}
      />
    </ChipsPage>
  );
}

type Category = 'pro' | 'ncaa';
type Conference = NonNullable<LeagueConferences['conferences']>[number] &
  Pick<LeagueConferences, 'league'>;

/**
 * The prefix decides, and in small letters only: 'ncaamb' gives 'ncaa', while 'nfl' gives 'pro'.
 */
const categoryOf = ({ league }: LeagueConferences): Category =>
  league.startsWith('ncaa') ? 'ncaa' : 'pro';

/** What is out of sight doesn't count. */
export const shownOf = <Thing,>(picks: Selection<Thing>, isShown: (thing: Thing) => boolean) => ({
  ...picks,
  picked: picks.picked.filter(isShown),
});

/** Leagues, and conferences for those who want to be more exact. */
export function usePickedLeagues() {
  const categories = useSelection<Category>((category) => category, ['pro']);
  // Hiding cascades: once 'ncaa' is switched off, its leagues drop out of picked, and their
  // conferences with them. Only the picked list is filtered, the selection underneath stays as it
  // is, so switching 'ncaa' on again brings the same picks back.
  const leagues = shownOf(
    useSelection<LeagueConferences>(({ _id }) => _id),
    (league) => categories.isPicked(categoryOf(league)),
  );
  // Ids are told apart only together with their league: id 2 in two leagues makes two keys, such
  // as 'nfl 2' and 'nba 2'.
  const conferences = shownOf(
    useSelection<Conference>(({ id, league }) => `${league} ${id}`),
    ({ league }) => leagues.picked.some((one) => one.league === league),
  );
  return { categories, leagues, conferences };
}

type PickedLeagues = ReturnType<typeof usePickedLeagues>;

type LeagueStepProps = WaitingProps & { sports: Sport[]; picks: PickedLeagues };

export function LeagueStep({ sports, picks, onWait }: LeagueStepProps) {
  const { categories, leagues, conferences } = picks;
  const ask = useRequest();
  const offered = usePagedList(async () => {
    // Several sports may share a league; the Set sends each league once.
    const sport = [...new Set(sports.map(({ league }) => league))];
    const { result: rows } = await ask(lockerRoomActions.getGamesBySportRadar, { sport });
    // Since the last time other sports may have been picked.
    leagues.keep(({ _id }) => rows.some((row) => row._id === _id));
    return { rows, last: true };
  });
  // Several leagues may have conferences of the same name.
  const isOne = leagues.picked.length === 1;

  // The loaded rows stay complete and are filtered while drawing, so a change between pro and ncaa
  // needs no new request. The shorter 'NCAAM' is for the chip alone: the row itself keeps
  // 'ncaamb'.
  return (
    <ChipsPage {...offered} onWait={onWait}>
      <Chips
        things={['pro', 'ncaa']}
        labelOf={(category) => category.toUpperCase()}
        picks={categories}
        isFilled
      />
      <Chips
        title="Select League"
        things={offered.rows.filter((league) => categories.isPicked(categoryOf(league)))}
        labelOf={({ league }) => league.replace('ncaamb', 'ncaam').toUpperCase()}
        picks={leagues}
      />
      <Chips
        title="Select Conference"
        things={leagues.picked.flatMap((one) =>
          (one.conferences ?? []).map((conference) => ({ ...conference, league: one.league })),
        )}
        labelOf={({ name, league }) => (isOne ? name : `${league.toUpperCase()} ${name}`)}
        picks={conferences}
      />
    </ChipsPage>
  );
}

type AccountStepProps = WaitingProps & { picks: Selection<Account>; held?: Id[] };

export function TeamStep({ from, ...props }: AccountStepProps & { from: PickedLeagues }) {
  const ask = useRequest();
  const [count, setCount] = useState<number>();
  // The count goes along with page 1 only and isn't awaited, so the teams don't wait for it.
  const getRows = async (page: number) => {
    const selection = {
      role: 'team' as const,
      leagues: from.leagues.picked.map(({ league }) => league),
      conferences: from.conferences.picked.map(({ id, name, league }) => ({ id, name, league })),
      page,
      perPage: PER_PAGE,
    };
    // The list is worth as much without it.
    if (page === 1) ask(lockerRoomActions.getTeamCount, selection).then(setCount, () => {});
    return (await ask(lockerRoomActions.getTeamsBasedOnTheSelection, selection)).result;
  };
  // Compared with undefined because 0 is a count too and shows as "Select Team (0)". Until the
  // count arrives, or if it fails, the title goes without a number.
  const title = count === undefined ? 'Select Team' : `Select Team (${count})`;
  return <PickGrid role="team" title={title} getRows={getRows} {...props} />;
}

export function PlayerStep({ from, ...props }: AccountStepProps & { from: Account[] }) {
  const ask = useRequest();
  // Teams are named by the id that the lists of favourites use, which for a team without a global
  // id is its _id. Each page asks for the same order, so that the pages fit together.
  const getRows = async (page: number) => {
    const { result } = await ask(lockerRoomActions.getPlayersBasedOnTheSelection, {
      page,
      perPage: PER_PAGE,
      sortBy: '_id',
      sortOrder: 1,
      teams: from.map(idInLists),
    });
    return result;
  };
  return <PickGrid role="celebrity" title="Select Player" getRows={getRows} {...props} />;
}

type FoundProps = AccountStepProps & { role: 'team' | 'celebrity'; keyword: string };

/** What a search finds, without the way through sports and leagues. */
export function Found({ role, keyword, ...props }: FoundProps) {
  const ask = useRequest();
  // This reply carries its rows in data, not in result like those of the steps above.
  const getRows = async (page: number) =>
    (await ask(addPostActions.searchUser, { role, keyword, page, perPage: PER_PAGE })).data;
  return <PickGrid role={role} filter={keyword} getRows={getRows} {...props} />;
}
