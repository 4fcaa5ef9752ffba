import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { usePagedList } from '../../components/lists/usePagedList';
import { useAsk } from '../../store/hooks';
import { leagueTeamsActions } from '../../store/leagueTeams';
import { ZoneGrid } from './ZoneGrid';

const PAGE_SIZE = 10;
const ALL = { perPage: PAGE_SIZE, league: '', channel_id: '', zoneType: '' };

/** The zones to explore. */
export function Fanzone() {
  const ask = useAsk();
  const zones = usePagedList(async (page) => {
    const { result } = await ask(leagueTeamsActions.getTeamFanzones, { ...ALL, page });
    return { rows: result, last: result.length < PAGE_SIZE };
  });

  return (
    <ZoneGrid
      zones={zones}
      empty={<ListEmptyComponent icon="feedEmpty" title="No Active Fanzones" />}
    />
  );
}
