import { searchLeagueTeams } from '../api/people';
import * as rest from '../api/zones';
import { payload, request } from './request';

type LeagueTeamsState = {
  data: object;
  teamNewsList: unknown[];
  isLoading: boolean;
  isFollowing: boolean;
  isFetching?: boolean;
  isFollow?: boolean;
};

const atStart: LeagueTeamsState = {
  data: {},
  teamNewsList: [],
  isLoading: false,
  isFollowing: false,
};

export function leagueTeamsReducer(teams = atStart, { type }: { type: string }) {
  if (type === 'FANZONE_FOLLOW') return { ...teams, isFollow: true };
  const isFetch = ['LEAGUE_TEAMS', 'TEAM_NEWS', 'TEAM_FANZONES'].includes(type);
  return isFetch ? { ...teams, isFetching: true } : teams;
}

/** The fan zones' watcher runs these, too. */
export const leagueTeamsActions = {
  getLeagueTeams: request('LEAGUE_TEAMS', rest.getLeagueTeams, { mapResult: payload }),
  getTeamNews: request('TEAM_NEWS', rest.getTeamNews, { mapResult: payload }),
  getTeamFanzones: request('TEAM_FANZONES', rest.getTeamFanzones, { mapResult: payload }),
  followFanzone: request('FANZONE_FOLLOW', rest.followFanzone, { mapResult: payload }),

  // Kept because the backend has them: no page sends these.
  searchAllTeams: request('SEARCH_TEAMS', searchLeagueTeams, { mapResult: payload }),
};
