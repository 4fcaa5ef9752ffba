import { apiEndpoints } from '../config/endpoints';
import { get, getOne, getOrGuest, post } from './call';

// Sports, leagues and teams

export const fetchGamesList = get(apiEndpoints.gamesList);
export const fetchSportsList = get(apiEndpoints.getSportsList);
export const fetchTopLeagues = post(apiEndpoints.topLeagues);
export const fetchTopTeamList = post(apiEndpoints.topTeamsByLeagues);
export const searchgroupedTeams = post(apiEndpoints.searchgroupedTeams);
export const searchFavTeamsApi = post(apiEndpoints.searchFavTeam);
export const getGamesBySRAPI = post(apiEndpoints.gamesbysportsSportradar);
export const listTeams = post(apiEndpoints.listTeamsBasedOnSelection);
export const getTeamCountAPI = post(apiEndpoints.teamCount);
export const getTeamBasicApi = post(apiEndpoints.getTeamByGlobalId);
export const getScheduleByTeamApi = post(apiEndpoints.getScheduleByTeam);

// Players

export const listPlayers = post(apiEndpoints.listPlayersBasedOnSelection);
export const getPlayersByTeamApi = post(apiEndpoints.getPlayersByTeam);
export const getPlayerDetailsApi = post(apiEndpoints.getPlayerDetails);
export const getPlayerDetailsBasicApi = getOne(apiEndpoints.playerDetailBasic);
export const getPlayerNewsApi = post(apiEndpoints.getNewsForUser);

// News and scores

export const breakingNewsApi = getOrGuest(apiEndpoints.getBreakingNews);
export const fetchScoreCards = get(apiEndpoints.fetchScoreCards);
export const fetchGamesResults = post(apiEndpoints.fetchGamesResults);
