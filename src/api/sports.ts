/*
 * Builds the calls for sports, leagues, teams, players, news and scores. Where a shape names an
 * element, as `[team]` does, it tells which fields a page may read. An empty list as the shape
 * says nothing about them, so those elements need checks where they are used.
 */
import { apiEndpoints } from '../config/endpoints';
import { league, leagueTeams, news, player, sport, team } from '../services/recordDefaults';
import { optional, REQUIRED } from '../services/records';
import type { NewsItem } from '../types/records';
import { get, getOne, getOrGuest, post } from './call';

// Sports, leagues and teams

export const fetchGamesList = get(apiEndpoints.gamesList, { result: [sport] });
export const fetchSportsList = get(apiEndpoints.getSportsList, { result: [sport] });
/**
 * A league is known here by its `slug`, which has no default: an empty one would name no league.
 */
export const fetchTopLeagues = post(apiEndpoints.topLeagues, { result: [{ slug: REQUIRED }] });
/**
 * The elements are leagues with their teams, not teams, so a plain list of teams has to be
 * gathered from them. `searchgroupedTeams` answers in the same form.
 */
export const fetchTopTeamList = post(apiEndpoints.topTeamsByLeagues, { result: [leagueTeams] });
export const searchgroupedTeams = post(apiEndpoints.searchgroupedTeams, { result: [leagueTeams] });
export const searchFavTeamsApi = post(apiEndpoints.searchFavTeam, { result: [] });
export const getGamesBySRAPI = post(apiEndpoints.gamesbysportsSportradar, { result: [league] });
export const listTeams = post(apiEndpoints.listTeamsBasedOnSelection, { result: [team] });
/**
 * `result` is the count itself, not an object around it, and a missing count isn't passed off as
 * 0.
 */
export const getTeamCountAPI = post(apiEndpoints.teamCount, { result: REQUIRED });
/**
 * The result is a list even for one team.
 */
export const getTeamBasicApi = post(apiEndpoints.getTeamByGlobalId, { result: [] });
export const getScheduleByTeamApi = post(apiEndpoints.getScheduleByTeam, { result: [] });

// Players

export const listPlayers = post(apiEndpoints.listPlayersBasedOnSelection, { result: [player] });
export const getPlayersByTeamApi = post(apiEndpoints.getPlayersByTeam, { result: [player] });
/**
 * Even the details of one player come as a list, so a reader takes the first element and must
 * allow for an empty list.
 */
export const getPlayerDetailsApi = post(apiEndpoints.getPlayerDetails, {
  result: [{ _id: '', name: '', sportsdata_league: '' }],
});
export const getPlayerNewsApi = post(apiEndpoints.getNewsForUser, { result: [news] });
// Kept because the backend has it: no page sends this.
export const getPlayerDetailsBasicApi = getOne(apiEndpoints.playerDetailBasic);

// News and scores

export const breakingNewsApi = getOrGuest(apiEndpoints.getBreakingNews, {
  result: { news: optional<NewsItem[]>([news]), newsType: '' },
});
export const fetchScoreCards = get(apiEndpoints.fetchScoreCards, { result: [] });
export const fetchGamesResults = post(apiEndpoints.fetchGamesResults, { result: [] });
