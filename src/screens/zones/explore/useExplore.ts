import { useState } from 'react';

import { usePagedList } from '../../../components/lists/usePagedList';
import { isLastPage } from '../../../services/records';
import { useRequest } from '../../../store/hooks';
import { leagueTeamsActions } from '../../../store/leagueTeams';
import { zonesOf, type leagues, type TeamScope } from '../../sports/TeamScope';

const ZONES_PER_PAGE = 10;
const NEWS = 8;

type Chosen = {
  league: (typeof leagues)[number];
  scope?: TeamScope;
  /** The name of a part of the league. There are zones for it, but no news. */
  division?: string;
};

/** The fan zones and the latest news of a league, or of a part of it, and the way to choose another. */
export function useExplore() {
  const ask = useRequest();
  const [chosen, choose] = useState<Chosen>({ league: 'NFL' });
  const about = { league: chosen.league.toLowerCase(), ...zonesOf(chosen.scope) };
  const aboutZones = { ...about, divisionName: chosen.division };

  const zones = usePagedList(
    async (page) => {
      const query = { page, perPage: ZONES_PER_PAGE, ...aboutZones };
      const { result: rows } = await ask(leagueTeamsActions.getTeamFanzones, query);
      return { rows, last: isLastPage(rows, ZONES_PER_PAGE) };
    },
    { filter: JSON.stringify(aboutZones), renewOnFocus: true },
  );
  const news = usePagedList(
    async (page) => {
      const query = { page, perPage: NEWS, ...about };
      const { result } = await ask(leagueTeamsActions.getTeamNews, query);
      return { rows: result, last: true };
    },
    { filter: JSON.stringify(about) },
  );

  return { chosen, choose, zones, news };
}
