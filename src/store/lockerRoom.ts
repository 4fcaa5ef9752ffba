import { countryListApi } from '../api/account';
import * as favourites from '../api/favourites';
import { fetchUserTimeline } from '../api/feeds';
import * as people from '../api/people';
import * as sports from '../api/sports';
import * as history from '../api/sportsHistory';
import type { HttpReply } from '../types/api';
import type {
  Postcard,
  SignedInUser,
  TeammateSuggestion,
  UserProfile,
  UserRow,
} from '../types/records';
import type { List } from '../types/requests';
import { withPage } from './pages';
import {
  asItCame,
  envelope,
  mustAccept,
  payload,
  payloadOnly,
  requestsOf,
  result,
  resultOnly,
  watchRequests,
  wholeReply,
} from './request';

/** What several screens share about people. */
type LockerRoomState = {
  /** The person who is signed in, as far as the last log-in or visit of the own page told. */
  loginedUserInfo: Partial<SignedInUser & UserProfile>;
  /** The profile that was looked at last, whoever's it is. */
  profileInfo: Partial<UserProfile>;
  userTimeline: Postcard[];
  isLoading: boolean;
  error: unknown;

  teammateSuggestionList: TeammateSuggestion[];
  /** The number of the last page in the list of suggestions. */
  suggestionPage: number;

  followersList: UserRow[];
  followerCount: number;
  isLastPage: boolean;
  initialFollowerLoading: boolean;
  followingList: UserRow[];
  followingCount: number;
  endOfFollowingList: boolean;
  initialFollowingLoading: boolean;

  favouriteSports: unknown[];
  favouriteTeams: unknown[];
  favouritePlayers: unknown[];
  favouriteChannels: unknown[];
  allGamesList: unknown[];
  countryList: unknown[];
  playersListByTeam?: unknown[];
  scheduleByTeam?: unknown[];
  playerDetails?: unknown[];
};

/** Lists that a reply replaces whole. */
const listOf = {
  USER_TIMELINE_SUCCESS: 'userTimeline',
  GET_COUNTRY_LIST_SUCCESS: 'countryList',
  GET_FAVOURITE_SPORTS_SUCCESS: 'favouriteSports',
  GET_FAVOURITE_TEAMS_SUCCESS: 'favouriteTeams',
  GET_FAVOURITE_CHANNELS_SUCCESS: 'favouriteChannels',
  GET_FAVOURITE_PLAYERS_SUCCESS: 'favouritePlayers',
  GET_PLAYERS_BY_TEAM_SUCCESS: 'playersListByTeam',
  GET_SCHEDULE_BY_TEAM_SUCCESS: 'scheduleByTeam',
  GET_PLAYER_DETAILS_SUCCESS: 'playerDetails',
  GET_ALL_GAMES_SUCCESS: 'allGamesList',
} as const satisfies Record<string, keyof LockerRoomState>;

type ListSuccess = keyof typeof listOf;
type FollowPage = { data: UserRow[]; page: number; count: number; isLastPage: boolean };

type LockerRoomAction =
  | { type: ListSuccess; data?: unknown[] }
  | { type: 'FETCH_USER_PROFILE_SUCCESS'; userInfo: UserProfile }
  | { type: 'FETCH_USER_PROFILE_FAILURE' | 'USER_TIMELINE_FAILURE'; error: unknown }
  | { type: 'CLEAR_LOCKER_ROOM' }
  | { type: 'UPDATE_LOGINED_USER_INFO'; params: LockerRoomState['loginedUserInfo'] }
  | { type: 'SENDING_REQUEST_USER' | 'CANCEL_REQUEST_USER'; sending: boolean }
  | { type: 'SENDING_INITIAL_FOLLOWER_REQUEST'; sending: boolean }
  | { type: 'SENDING_INITIAL_FOLLOWING_REQUEST'; sending: boolean }
  | ({ type: 'SET_FOLLOWERS_LIST' | 'SET_FOLLOWING_LIST' } & FollowPage)
  | { type: 'CLEAR_FOLLOWERS_LIST' | 'CLEAR_FOLLOWING_LIST' }
  | {
      type: 'TEAMMATE_SUGGESTION_LIST_SUCCESS';
      data?: { suggestions?: TeammateSuggestion[] };
      page: number;
    };

const action = <Action extends LockerRoomAction>(made: Action) => made;

export const clearLockerRoom = () => action({ type: 'CLEAR_LOCKER_ROOM' });
export const updateLoginnedUserInfo = (params: LockerRoomState['loginedUserInfo']) =>
  action({ type: 'UPDATE_LOGINED_USER_INFO', params });
export const clearFollowersList = () => action({ type: 'CLEAR_FOLLOWERS_LIST' });
export const clearFollowingList = () => action({ type: 'CLEAR_FOLLOWING_LIST' });

const atStart: LockerRoomState = {
  loginedUserInfo: {},
  profileInfo: {},
  userTimeline: [],
  isLoading: false,
  error: false,
  teammateSuggestionList: [],
  suggestionPage: 0,
  followersList: [],
  followerCount: 0,
  isLastPage: false,
  initialFollowerLoading: false,
  followingList: [],
  followingCount: 0,
  endOfFollowingList: false,
  initialFollowingLoading: false,
  favouriteSports: [],
  favouriteTeams: [],
  favouritePlayers: [],
  favouriteChannels: [],
  allGamesList: [],
  countryList: [],
};

export function lockerRoomReducer(room = atStart, action: LockerRoomAction): LockerRoomState {
  switch (action.type) {
    case 'FETCH_USER_PROFILE_SUCCESS':
      return { ...room, profileInfo: action.userInfo, isLoading: false };
    case 'FETCH_USER_PROFILE_FAILURE':
      return { ...room, isLoading: false, error: action.error };
    case 'USER_TIMELINE_FAILURE':
      return { ...room, error: action.error };
    case 'CLEAR_LOCKER_ROOM':
      return { ...room, profileInfo: {} };
    case 'UPDATE_LOGINED_USER_INFO':
      return { ...room, loginedUserInfo: action.params };
    case 'SENDING_REQUEST_USER':
    case 'CANCEL_REQUEST_USER':
      return { ...room, isLoading: action.sending };

    case 'TEAMMATE_SUGGESTION_LIST_SUCCESS': {
      const { page, data } = action;
      const suggestions = withPage(room.teammateSuggestionList, data?.suggestions, page);
      return { ...room, teammateSuggestionList: suggestions, suggestionPage: page };
    }

    case 'SENDING_INITIAL_FOLLOWER_REQUEST':
      return { ...room, initialFollowerLoading: action.sending };
    case 'SENDING_INITIAL_FOLLOWING_REQUEST':
      return { ...room, initialFollowingLoading: action.sending };
    case 'SET_FOLLOWERS_LIST':
      return {
        ...room,
        followersList: withPage(room.followersList, action.data, action.page),
        followerCount: action.count,
        isLastPage: action.isLastPage,
        initialFollowerLoading: false,
      };
    case 'SET_FOLLOWING_LIST':
      return {
        ...room,
        followingList: withPage(room.followingList, action.data, action.page),
        followingCount: action.count,
        endOfFollowingList: action.isLastPage,
        initialFollowingLoading: false,
      };
    case 'CLEAR_FOLLOWERS_LIST':
      return { ...room, followersList: [], followerCount: 0 };
    case 'CLEAR_FOLLOWING_LIST':
      return { ...room, followingList: [], followingCount: 0 };

    default:
      return action.type in listOf ? { ...room, [listOf[action.type]]: action.data } : room;
  }
}

const request = requestsOf<LockerRoomAction>();

const busy = 'SENDING_REQUEST_USER';

/** Keeps the list under its slice's field and gives the screen the whole reply. */
const keeps = (type: ListSuccess) => ({
  ...wholeReply,
  stores: (reply: HttpReply<List<unknown>>) => ({ type, data: result(reply) }),
});

const pageWithCount = <Row>({ data: { data } }: HttpReply<List<Row> & { count: number }>) => ({
  data: data.result,
  count: data.count,
});

export const lockerRoomActions = {
  // The profile
  fetchProfileInfo: request('FETCH_USER_PROFILE', people.fetchUserProfileInfo, {
    busy,
    gives: payload,
    thenStores: (reply) => ({
      type: 'FETCH_USER_PROFILE_SUCCESS',
      userInfo: result(reply).user,
    }),
    storesFailure: (error) => ({ type: 'FETCH_USER_PROFILE_FAILURE', error }),
    blames: () => 'failed' as const,
  }),
  fetchUserTimeline: request('FETCH_USER_TIMELINE', fetchUserTimeline, {
    busy,
    stores: (reply) => ({ type: 'USER_TIMELINE_SUCCESS', data: result(reply)?.data ?? [] }),
    gives: payload,
  }),
  editUser: request('EDIT_USER', mustAccept(people.editUser), wholeReply),
  changeProfileImage: request('CHANGE_PROFILE_IMAGE', people.changeProfileAPI, wholeReply),
  changeCoverImage: request('CHANGE_COVER_IMAGE', people.changeCoverImageAPI, wholeReply),
  getCountryList: request('GET_COUNTRY_LIST', countryListApi, {
    stores: ({ data }) => ({ type: 'GET_COUNTRY_LIST_SUCCESS', data }),
  }),

  // Teammates
  addTeammateReq: request('SEND_TEAMMATES_REQ', people.sendTeammatesReqAPI, {
    busy,
    gives: envelope,
  }),
  // Two answers in quick succession concern two people: both are told how it went.
  acceptTeammateReq: request('ACCEPT_TEAMMATES_REQ', mustAccept(people.acceptTeammatesReqAPI), {
    busy,
    gives: envelope,
    together: true,
  }),
  rejectTeammateReq: request('REJECT_TEAMMATES_REQ', mustAccept(people.rejectTeammatesReqAPI), {
    busy,
    gives: envelope,
    together: true,
  }),
  cancelTeammateReq: request('CANCEL_TEAMMATES_REQ', people.cancelTeammatesReqAPI, {
    busy,
    gives: envelope,
  }),
  removeTeammate: request('REMOVE_TEAMMATE', people.removeTeammateAPI, { busy, gives: envelope }),
  listUserTeammates: request('LIST_USER_TEAMMATES', people.listUserTeammatesAPI, {
    gives: payload,
  }),
  searchUserTeammates: request('SEARCH_USER_TEAMMATES', people.searchTeammateAPI, {
    gives: result,
  }),
  searchUserTeammatesAndOtherUsers: request(
    'SEARCH_USER_TEAMMATES_AND_OTHER_USERS',
    people.searchUsersFromLockerRoom,
    { gives: payload },
  ),
  searchGlobalTeammates: request('SEARCH_GLOBAL_TEAMMATES', people.searchGlobalTeammates, {
    gives: payload,
  }),
  fetchUserIncomingTeammatesRequests: request(
    'FETCH_USER_INCOMING_TEAMMATES_REQUESTS',
    people.fetchUserIncomingTeammatesRequests,
    { gives: payload },
  ),
  fetchUserSentTeammatesRequests: request(
    'FETCH_USER_SENT_TEAMMATES_REQUESTS',
    people.fetchUserSentTeammatesRequests,
    { gives: payload },
  ),
  getTeammateSuggestionList: request(
    'TEAMMATE_SUGGESTION_LIST',
    people.listTeammatesSuggestionAPI,
    {
      stores: (reply, { page }) => ({
        type: 'TEAMMATE_SUGGESTION_LIST_SUCCESS',
        data: payload(reply),
        page,
      }),
      gives: payload,
      blames: asItCame,
    },
  ),

  // Followers
  followUser: request('SEND_FOLLOW_REQUEST', people.followUserApi, { busy, gives: envelope }),
  unFollowUser: request('UN_FOLLOW_USER', people.unfollowUserAPI, { busy, gives: envelope }),
  followersList: request('FETCH_FOLLOWERS_LIST', people.fetchFollowersListApi, {
    busy: ({ page }) => (page <= 1 ? 'SENDING_INITIAL_FOLLOWER_REQUEST' : busy),
    gives: pageWithCount,
    blames: asItCame,
  }),
  searchFollowersList: request('SEARCH_FOLLOWERS_LIST', people.searchFollowersListApi, {
    gives: result,
  }),
  followingList: request('FETCH_FOLLOWING_LIST', people.fetchFollowingListApi, {
    busy: ({ page }) => (page <= 1 ? 'SENDING_INITIAL_FOLLOWING_REQUEST' : busy),
    gives: pageWithCount,
    blames: asItCame,
  }),
  searchFollowingList: request('SEARCH_FOLLOWING_LIST', people.searchFollowingListApi, resultOnly),

  // Gallery
  fetchUserPhotos: request('FETCH_USER_PHOTOS', people.fetchUserPhotos, resultOnly),
  fetchUserVideos: request('FETCH_USER_VIDEO', people.fetchUserVideo, resultOnly),
  deleteGalleryPhoto: request('DELETE_GALLERY_PHOTO', people.deleteGalleryPhoto, wholeReply),

  // Sports history
  fetchUserSportsHistory: request('FETCH_USER_SPORTS_HISTORY', history.fetchSportsHistory, {
    gives: envelope,
  }),
  fetchUserSportsHistorySpecific: request(
    'FETCH_USER_SPORTS_HISTORY_SPECIFIC',
    history.fetchSportsHistory,
    { gives: payload },
  ),
  addNewAthletics: request('ADD_NEW_ATHLETICS', mustAccept(history.addNewAthleticsAPI), resultOnly),
  addNewFandom: request('ADD_NEW_FANDOM', mustAccept(history.addNewFandomAPI), payloadOnly),
  addNewBucketList: request(
    'ADD_NEW_BUCKET_LIST',
    mustAccept(history.addNewBucketListAPI),
    resultOnly,
  ),
  listAllAthletics: request('LIST_ALL_ATHLETICS', history.listAllAthleticsAPI, resultOnly),
  listAllFandom: request('LIST_ALL_FANDOM', history.listAllFandomAPI, resultOnly),
  listAllBucketList: request('LIST_ALL_BUCKET_LIST', history.listAllBucketListAPI, resultOnly),
  deleteFandom: request('DELETE_FANDOM', history.deleteFandomApi, { gives: payload }),
  performBucketListTask: request('PERFORM_BUCKET_LIST', history.performBucketListTask, wholeReply),

  // Favourites
  listUserFavorites: request('FETCH_USER_FAVORITES', favourites.listUserFavoritesAPI, {
    gives: payload,
  }),
  removeFavourites: request('REMOVE_FAVOURITES', favourites.removeFavourites, wholeReply),
  removeFavouriteTeam: request('REMOVE_FAVOURITE_TEAM', favourites.removeFavouriteTeam, wholeReply),
  removeFavouritePlayer: request(
    'REMOVE_FAVOURITE_PLAYER',
    favourites.removeFavouritePlayer,
    wholeReply,
  ),
  getUserData: request('GET_USER_DATA', favourites.getUserDataAPI, payloadOnly),
  getFavouriteSports: request(
    'GET_FAVOURITE_SPORTS',
    favourites.getFavouriteSports,
    keeps('GET_FAVOURITE_SPORTS_SUCCESS'),
  ),
  getFavouriteTeams: request(
    'GET_FAVOURITE_TEAMS',
    favourites.getFavouriteTeams,
    keeps('GET_FAVOURITE_TEAMS_SUCCESS'),
  ),
  getFavouriteChannels: request(
    'GET_FAVOURITE_CHANNELS',
    favourites.getFavouriteChannels,
    keeps('GET_FAVOURITE_CHANNELS_SUCCESS'),
  ),
  getFavouritePlayers: request(
    'GET_FAVOURITE_PLAYERS',
    favourites.getFavouriteCelebrities,
    keeps('GET_FAVOURITE_PLAYERS_SUCCESS'),
  ),

  // Teams and players
  // This type's text is spelled otherwise than its name.
  getGamesBySportRadar: request(
    'GET_GAMES_BY_SPORTS_SPORTSRADAR',
    sports.getGamesBySRAPI,
    wholeReply,
  ),
  getTeamsBasedOnTheSelection: request('GET_TEAM_BASED_ON_SELECTION', sports.listTeams, {
    gives: payload,
  }),
  getTeamCount: request('GET_TEAM_COUNT', sports.getTeamCountAPI, resultOnly),
  getPlayersBasedOnTheSelection: request('GET_PLAYERS_BASED_ON_SELECTION', sports.listPlayers, {
    gives: payload,
  }),
  getPLayersByTeam: request(
    'GET_PLAYERS_BY_TEAM',
    sports.getPlayersByTeamApi,
    keeps('GET_PLAYERS_BY_TEAM_SUCCESS'),
  ),
  getPlayerDetail: request(
    'GET_PLAYER_DETAILS',
    sports.getPlayerDetailsApi,
    keeps('GET_PLAYER_DETAILS_SUCCESS'),
  ),
  getPlayerDetailsBasic: request(
    'GET_PLAYER_DETAILS_BASIC',
    sports.getPlayerDetailsApi,
    keeps('GET_PLAYER_DETAILS_SUCCESS'),
  ),
  getNewsForUser: request('GET_PLAYER_NEWS', sports.getPlayerNewsApi, wholeReply),
  getScheduleByTeam: request(
    'GET_SCHEDULE_BY_TEAM',
    sports.getScheduleByTeamApi,
    keeps('GET_SCHEDULE_BY_TEAM_SUCCESS'),
  ),
  getTeamBasicDetails: request('GET_TEAM_BASIC_DETAILS', sports.getTeamBasicApi, wholeReply),
};
export const watchLockerRoomSaga = watchRequests(lockerRoomActions);
