import { useState } from 'react';

import { apiEndpoints } from '../../config/endpoints';
import { useStore } from '../../store/hooks';
import type { Team } from '../../types/records';

/**
 * Where a team's games stand on the maker's site; nowhere for a team without a schedule. The address
 * holds the viewer's token: no page is told it, and no log. A new token doesn't load the games anew.
 */
export function useScheduleAddress({ sportsdata_sr_id: id, sportsdata_league: league }: Team) {
  const [token] = useState(useStore(({ auth }) => auth.userToken));
  if (!id) return undefined;
  // The site knows a team by the end of its id.
  const query = `teamId=${id.slice(-4)}&teamLeagueId=${encodeURIComponent(league)}&seasonId=null`;
  return `${apiEndpoints.teamScheduleWidget}${token}?${query}`;
}
