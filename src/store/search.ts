import { searchPosts } from '../api/feeds';
import * as rest from '../api/people';
import type { Id, Player, Team, UserRow } from '../types/records';
import { payload, requestsOf, watchRequests } from './request';

/** The results of the last search, and which of them are favourites. */
type SearchState = {
  searchAllResults: { user?: UserRow[]; team?: Team[]; player?: Player[] };
  /** By `_id`. */
  favoritePlayers?: Id[];
  /** By global team id. */
  favoriteTeams?: Id[];
  searchUserResults: unknown[];
  searchPostsResults: unknown[];
  mixedSearchResults: unknown[];
  isLoading: boolean;
};

type Kind = 'SEARCH_ALL' | 'SEARCH_USERS' | 'SEARCH_POSTS' | 'MIXED_SEARCH';

type SearchAction =
  | { type: `${Kind}_SEND_REQUEST`; sending: boolean }
  | {
      type: 'SEARCH_ALL_SUCCESS';
      data: SearchState['searchAllResults'];
      favoritePlayers?: Id[];
      favoriteTeams?: Id[];
    }
  | { type: `${Exclude<Kind, 'SEARCH_ALL'>}_SUCCESS`; data: unknown[] }
  | { type: 'FLUSH_SEARCH_ALL' };

export const flushSearchResult = () =>
  ({ type: 'FLUSH_SEARCH_ALL' }) as const satisfies SearchAction;

const atStart: SearchState = {
  searchAllResults: {},
  searchUserResults: [],
  searchPostsResults: [],
  mixedSearchResults: [],
  isLoading: false,
};

export function searchReducer(search = atStart, action: SearchAction): SearchState {
  switch (action.type) {
    case 'SEARCH_ALL_SUCCESS':
      return {
        ...search,
        searchAllResults: action.data,
        favoritePlayers: action.favoritePlayers,
        favoriteTeams: action.favoriteTeams,
      };
    case 'FLUSH_SEARCH_ALL':
      return {
        ...search,
        searchAllResults: {},
        favoritePlayers: [],
        favoriteTeams: [],
        isLoading: false,
      };
    case 'SEARCH_USERS_SUCCESS':
      return { ...search, searchUserResults: action.data };
    case 'SEARCH_POSTS_SUCCESS':
      return { ...search, searchPostsResults: action.data };
    case 'MIXED_SEARCH_SUCCESS':
      return { ...search, mixedSearchResults: action.data };
    case 'SEARCH_ALL_SEND_REQUEST':
    case 'SEARCH_USERS_SEND_REQUEST':
    case 'SEARCH_POSTS_SEND_REQUEST':
    case 'MIXED_SEARCH_SEND_REQUEST':
      return { ...search, isLoading: action.sending };
    default:
      return search;
  }
}

const request = requestsOf<SearchAction>();

export const searchActions = {
  searchAll: request('SEARCH_ALL', rest.searchAll, {
    loadingFlag: 'SEARCH_ALL_SEND_REQUEST',
    stores: (reply) => {
      const { resultData, favArray, userArray } = reply.data.data;
      return {
        type: 'SEARCH_ALL_SUCCESS',
        data: resultData,
        favoritePlayers: favArray,
        favoriteTeams: userArray,
      };
    },
    mapResult: payload,
  }),
  /** The results go to the screen only. */
  searchAllTeammate: request('SEARCH_ALL_TEAMMATE', rest.searchAll, { mapResult: payload }),

  // Kept because the backend has them: no page sends these.
  searchUsers: request('SEARCH_USERS', rest.searchUser, {
    loadingFlag: 'SEARCH_USERS_SEND_REQUEST',
    stores: (reply) => ({ type: 'SEARCH_USERS_SUCCESS', data: reply.data.data.result.data }),
  }),
  searchPosts: request('SEARCH_POSTS', searchPosts, {
    loadingFlag: 'SEARCH_POSTS_SEND_REQUEST',
    stores: (reply) => ({ type: 'SEARCH_POSTS_SUCCESS', data: reply.data.data.resultData.data }),
  }),
  getMixedSearchResults: request('MIXED_SEARCH', rest.getMixedSearchResults, {
    loadingFlag: 'MIXED_SEARCH_SEND_REQUEST',
    stores: (reply) => ({ type: 'MIXED_SEARCH_SUCCESS', data: reply.data.data.resultData.data }),
  }),
};
export const watchSearchSaga = watchRequests(searchActions);
