import * as rest from '../../api/sports';
import { payload, requestsOf, result, wholeReply } from '../request';
import { keeps, type LockerRoomAction } from './slice';

const request = requestsOf<LockerRoomAction>();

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
  getPlayerDetailsBasic: request(
    'GET_PLAYER_DETAILS_BASIC',
    rest.getPlayerDetailsApi,
    keeps('GET_PLAYER_DETAILS_SUCCESS'),
  ),
  getNewsForUser: request('GET_PLAYER_NEWS', rest.getPlayerNewsApi, { gives: result }),
  getScheduleByTeam: request(
    'GET_SCHEDULE_BY_TEAM',
    rest.getScheduleByTeamApi,
    keeps('GET_SCHEDULE_BY_TEAM_SUCCESS'),
  ),
  getTeamBasicDetails: request('GET_TEAM_BASIC_DETAILS', rest.getTeamBasicApi, wholeReply),
};
