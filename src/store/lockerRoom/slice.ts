import type { HttpReply } from '../../types/api';
import type {
  Postcard,
  ProfilePermissions,
  SignedInUser,
  UserProfile,
  UserRow,
} from '../../types/records';
import type { List } from '../../types/requests';
import { withPage } from '../pages';
import { result, wholeReply } from '../request';

/** What several screens share about people. */
type LockerRoomState = {
  /** The person who is signed in, as far as the last log-in or visit of the own page told. */
  loginedUserInfo: Partial<SignedInUser & UserProfile>;
  /** The profile that was looked at last, whoever's it is. */
  profileInfo: Partial<UserProfile>;
  userTimeline: Postcard[];
  isLoading: boolean;
  error: unknown;

  teammateSuggestionList: UserRow[];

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
  GET_SCHEDULE_BY_TEAM_SUCCESS: 'scheduleByTeam',
  GET_PLAYER_DETAILS_SUCCESS: 'playerDetails',
  GET_ALL_GAMES_SUCCESS: 'allGamesList',
} as const satisfies Record<string, keyof LockerRoomState>;

type ListSuccess = keyof typeof listOf;
type FollowPage = { data: UserRow[]; page: number; count: number; isLastPage: boolean };

export type LockerRoomAction =
  | { type: ListSuccess; data?: unknown[] }
  | {
      type: 'FETCH_USER_PROFILE_SUCCESS';
      userInfo: UserProfile;
      permission?: ProfilePermissions;
    }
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
      data?: { suggestions?: UserRow[] };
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
      return { ...room, teammateSuggestionList: suggestions };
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

/** Keeps the list under its slice's field and gives the screen the whole reply. */
export const keeps = (type: ListSuccess) => ({
  ...wholeReply,
  stores: (reply: HttpReply<List<unknown>>) => ({ type, data: result(reply) }),
});
