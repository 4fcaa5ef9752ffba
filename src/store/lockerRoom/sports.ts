/*
 * Ties calls of the sports API to action types and picks the part of each reply that the asker
 * gets. None of these requests names a `stores` action, so the reducer beside them has no case for
 * their answers.
 */
import * as rest from '../../api/sports';
import { payload, request, result, wholeReply } from '../request';

/**
 * `getPlayerDetail` and `getPlayerDetailsBasic` call the same API function: they differ in type,
 * key and the part of the reply.
 */
export const sports = {
  // This type's text is spelled otherwise than its name.
  getGamesBySportRadar: request('GET_GAMES_BY_SPORTS_SPORTSRADAR', rest.getGamesBySRAPI, {
    mapResult: payload,
  }),
  getTeamsBasedOnTheSelection: request('GET_TEAM_BASED_ON_SELECTION', rest.listTeams, {
    mapResult: payload,
  }),
  getTeamCount: request('GET_TEAM_COUNT', rest.getTeamCountAPI, { mapResult: result }),
  getPlayersBasedOnTheSelection: request('GET_PLAYERS_BASED_ON_SELECTION', rest.listPlayers, {
    mapResult: payload,
  }),
  getPLayersByTeam: request('GET_PLAYERS_BY_TEAM', rest.getPlayersByTeamApi, { mapResult: result }),
  getPlayerDetail: request('GET_PLAYER_DETAILS', rest.getPlayerDetailsApi, {
    // Requests for two players get different keys, and two requests for one player the same.
    key: ({ player }) => player,
    mapResult: result,
  }),
  getNewsForUser: request('GET_PLAYER_NEWS', rest.getPlayerNewsApi, { mapResult: result }),

  // Kept because the backend has them: no page sends these.
  getPlayerDetailsBasic: request('GET_PLAYER_DETAILS_BASIC', rest.getPlayerDetailsApi, wholeReply),
  getScheduleByTeam: request('GET_SCHEDULE_BY_TEAM', rest.getScheduleByTeamApi, wholeReply),
  getTeamBasicDetails: request('GET_TEAM_BASIC_DETAILS', rest.getTeamBasicApi, wholeReply),
};
