import { apiEndpoints } from '../../config/endpoints';
import type { Team } from '../../types/records';

/** Where a team's games stand on the maker's site; nowhere for a team without a schedule. */
export function scheduleAddress({ sportsdata_sr_id: id, sportsdata_league: league }: Team) {
  if (!id) return undefined;
  // The site knows a team by the end of its id.
  const query = `teamId=${id.slice(-4)}&teamLeagueId=${encodeURIComponent(league)}&seasonId=null`;
  return (token: string) => `${apiEndpoints.teamScheduleWidget}${token}?${query}`;
}
