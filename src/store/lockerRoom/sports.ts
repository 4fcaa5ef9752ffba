import * as rest from '../../api/sports';
import { payload, request, result, wholeReply } from '../request';

export const sports = {
  // This type's text is spelled otherwise than its name.
  getGamesBySportRadar: request('GET_GAMES_BY_SPORTS_SPORTSRADAR', rest.getGamesBySRAPI, {
    gives: payload,
  }),
  getTeamsBasedOnTheSelection: request('GET_TEAM_BASED_ON_SELECTION', rest.listTeams, {
    gives: payload,
  }),
  getTeamCount: request('GET_TEAM_COUNT', rest.getTeamCountAPI, { gives: result }),
  getPlayersBasedOnTheSelection: request('GET_PLAYERS_BASED_ON_SELECTION', rest.listPlayers, {
    gives: payload,
  }),
  getPLayersByTeam: request('GET_PLAYERS_BY_TEAM', rest.getPlayersByTeamApi, { gives: result }),
  getPlayerDetail: request('GET_PLAYER_DETAILS', rest.getPlayerDetailsApi, {
    about: ({ player }) => player,
    gives: result,
  }),
  getNewsForUser: request('GET_PLAYER_NEWS', rest.getPlayerNewsApi, { gives: result }),

  // Kept because the backend has them: no page sends these.
  getPlayerDetailsBasic: request('GET_PLAYER_DETAILS_BASIC', rest.getPlayerDetailsApi, wholeReply),
  getScheduleByTeam: request('GET_SCHEDULE_BY_TEAM', rest.getScheduleByTeamApi, wholeReply),
  getTeamBasicDetails: request('GET_TEAM_BASIC_DETAILS', rest.getTeamBasicApi, wholeReply),
};
