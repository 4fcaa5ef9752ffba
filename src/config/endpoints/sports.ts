/*
 * Declares every request the app makes about teams, players, scores, favourites and a fan's own
 * sports history. Each entry is made once, when the module loads, by handing a path to a helper of
 * `./address`; callers then use the entry and need to know neither path nor API version. The type
 * arguments say what is sent and what comes back. They vanish at run time, so an answer of another
 * shape raises no error here.
 */
import type {
  AthleticsEntry,
  BucketListTask,
  FandomEntry,
  Id,
  LeagueConferences,
  LeagueTeamTree,
  Player,
  PlayerFacts,
  Sport,
  SportsHistory,
  Team,
} from '../../types/records';
import type {
  FandomForm,
  List,
  NewFavourites,
  OfProfile,
  PageOfUser,
  PlayerQuery,
  Result,
  SportsHistoryQuery,
  TeamQuery,
  TeamSelection,
} from '../../types/requests';
import { type Body, v1, v2 } from './address';

/**
 * Bare `post` and `get` therefore mean version 2; an entry that has to go to version 1 names `v1`
 * in full.
 */
const { get, post } = v2;

/**
 * For `post` the sent type stands first and the answer second; for `get` the answer is first, as
 * `fetchScoreCards` shows. Some keys share a path, so a changed path has to be changed in both:
 * `listPlayersBasedOnSelection` and `getPlayersByTeam`, `gamesList` and `getSportsList`,
 * `addFavourites` and `addFavPlayers`, `removeFavourites` and `removePlayer`. Teams have add and
 * remove paths of their own. The type `[]` in `topLeagues` admits only an empty array.
 */
export const sports = {
  topTeamsByLeagues: post<TeamQuery & { conferences: Id[] }, List<LeagueTeamTree>>(
    '/users/groupedusers',
  ),
  listTeamsBasedOnSelection: post<TeamSelection, List<Team>>('/users/list'),
  listPlayersBasedOnSelection: post<PlayerQuery, List<Player>>('/users/getplayersbyteam'),
  searchgroupedTeams: post<
    TeamQuery & { keyword: string; leagueSelected: string },
    List<LeagueTeamTree>
  >('/users/searchgroupedTeams'),
  getTeamByGlobalId: post<Body, List<unknown>>('/users/getteambyglobalid'),
  getPlayersByTeam: post<PlayerQuery, List<Player>>('/users/getplayersbyteam'),
  teamCount: post<TeamSelection, Result<number>>('/users/count'),
  searchFavTeam: post<Body, List<unknown>>('/users/searchgrouped'),
  topLeagues: post<{ sport: Id[]; type: [] }, List<{ slug: string }>>('/scorecard/gamesbysports'),
  getPlayerDetails: post<{ player: Id; league: string }, List<PlayerFacts>>(
    '/scorecard/playerdetails',
  ),
  getScheduleByTeam: post<Body, List<unknown>>('/scorecard/schedulebyteam'),
  gamesbysportsSportradar: post<{ sport: string[] }, List<LeagueConferences>>(
    '/scorecard/gamesbysportsSportradar',
  ),
  gamesList: get<List<Sport>>('/games'),
  getSportsList: get<List<Sport>>('/games'),
  playerDetailBasic: v1.getOne('/users/'),
  fetchScoreCards: v1.get<List<unknown>, Body>('/scorecard/games'),
  fetchGamesResults: v1.post<Body, List<unknown>>('/scorecard/scores'),

  // Favourites
  addFavourites: post<NewFavourites>('/favourites/add'),
  addFavTeams: post<NewFavourites>('/favourites/addFavTeams'),
  addFavPlayers: post<NewFavourites>('/favourites/add'),
  listUserFavorites: post<PageOfUser, OfProfile<{ team: Team[]; celebrity: Player[] }>>(
    '/favourites/',
  ),
  removeFavourites: post<{ item: Id }>('/favourites/remove'),
  removeTeam: post<{ item: Id }>('/favourites/removeTeam'),
  removePlayer: post<{ item: Id }>('/favourites/remove'),
  getAllFavourites: post<void, Result<{ celebrity: Id[]; sport: Id[]; team: Id[] }>>(
    '/favourites/myfavourites',
  ),
  getFavouriteTeams: post<Body, List<unknown>>('/favourites/teams'),
  getFavouritePlayers: post<Body, List<unknown>>('/favourites/celebrities'),
  getFavouriteSports: post<Body, List<unknown>>('/favourites/sports'),
  getFavouriteChannels: post<Body, List<unknown>>('/favourites/channels'),
  getUserLatestData: post<void, { userData: { favourite_teams: Id[]; favourites: Id[] } }>(
    '/favourites/getUserLatestData',
  ),

  // Sports history
  sportsHistory: post<SportsHistoryQuery, OfProfile<SportsHistory>>('/users/sporthistory'),
  deleteFandom: post<{ fandom: Id }>('/fandom/delete'),
  fandomCreate: post<FandomForm>('/fandom/create'),
  listFandom: post<PageOfUser, List<FandomEntry>>('/fandom/'),
  athleticsCreate: v1.post<Pick<AthleticsEntry, 'title' | 'description'>, Result<AthleticsEntry>>(
    '/athletics/create',
  ),
  listAthletics: v1.post<PageOfUser, List<AthleticsEntry>>('/athletics/'),
  bucketListCreate: v1.post<{ task: string }, Result<BucketListTask>>('/bucketlist/add'),
  listBucketList: v1.post<PageOfUser, List<BucketListTask>>('/bucketlist/'),
  performBucketListTask: v1.post<{ task: Id; status: true }>('/bucketlist/performed'),

  // Kept because the backend has them: nothing is sent there.
  games: v1.post('/scorecard/games'),
  scores: v1.post('/scorecard/scores'),
};
