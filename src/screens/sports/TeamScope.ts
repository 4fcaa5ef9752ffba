import { Strings } from '../../theme/strings';
import type { Team } from '../../types/records';
import type { ExploreQuery, NewsQuery } from '../../types/requests';
import type { MainPages } from '../../types/routes';

const { selectATeam, selectAllTeams, selectMyTeams } = Strings.createFanZone;

/** The leagues of which there are news and fan zones, as the app writes them. */
export const leagues = ['NFL', 'NBA', 'NHL', 'MLB', 'NCAAFB', 'NCAAMB'] as const;
export const ALL_LEAGUES = 'All Leagues';

/** Teams that are chosen together. The server knows them by name and, for news, by code as well. */
export const teamGroups = {
  all: { label: selectAllTeams, heading: 'All Teams', name: 'All Teams', code: 1 },
  mine: { label: selectMyTeams, heading: 'My Teams', name: 'My Teams', code: 2 },
  top25: { label: 'Top 25', heading: 'Top 25', name: 'top_25', code: 3 },
  d1: { label: 'All of D1', heading: 'All Of D1', name: 'all_of_d1', code: 4 },
};

/** Whose news and fan zones are shown. The explore page starts without any. */
export type TeamScope = Team | keyof typeof teamGroups;

/** What the button says that asks for another scope. */
export function scopeLabel(scope?: TeamScope) {
  if (!scope) return selectATeam;
  return typeof scope === 'string' ? teamGroups[scope].label : scope.name;
}

/** The scope as breaking news are asked for. */
export function breakingNewsOf(scope: TeamScope): Pick<NewsQuery, 'teamNames' | 'teamCodes'> {
  if (typeof scope !== 'string') {
    return { teamNames: scope.name, teamCodes: scope.sportsdata_team_code ?? '' };
  }
  const { name, code } = teamGroups[scope];
  return { teamNames: name, teamCodes: code };
}

/** The scope as fan zones and their news are asked for. */
export function zonesOf(scope?: TeamScope): Pick<ExploreQuery, 'channel_id' | 'zoneType'> {
  if (typeof scope === 'string') return { channel_id: '', zoneType: teamGroups[scope].name };
  return { channel_id: scope?.sportsdata_global_team_id ?? '', zoneType: '' };
}

/** The scope as the page with all the news of a league is told. */
export function teamNewsOf(scope?: TeamScope): Omit<MainPages['TeamNews'], 'league'> {
  const { channel_id: team, zoneType } = zonesOf(scope);
  if (typeof scope === 'string') return { team, zoneType, heading: teamGroups[scope].heading };
  return { team, zoneType, heading: '', teamName: scope?.name };
}
