import * as rest from '../api/feeds';
import { fetchGamesResults, fetchScoreCards } from '../api/sports';
import type { Postcard } from '../types/records';
import type { FeedQuery } from '../types/requests';
import { withPage } from './pages';
import { changeBy, type PostAction } from './postChanges';
import { asItCame, requestsOf, result, watchRequests } from './request';

/** The home feed as it is shown, with everybody's likes and comments up to date. */
type HomeplateState = {
  listFeeds: Postcard[];
  isLoading: boolean;
  error: unknown;
  scoreCardData: unknown[];
  gamesList: unknown[];
  endOfPost: boolean;
  /** Unread chat messages, all of them … */
  newMessageFound: number;
  /** … and those in groups, by guid. */
  unreadInGroups: Record<string, number>;
};

type HomeplateAction =
  | PostAction
  | { type: 'FEED_SUCCESS'; data?: Postcard[]; page?: number }
  | { type: 'FEED_ERROR'; error: unknown }
  | { type: 'CLEAR_HOME_FEEDS' }
  | { type: 'SENDING_REQUEST'; sending: boolean }
  | { type: 'FETCH_SCORE_CARDS_SUCCESS' | 'FETCH_GAMES_LIST_SUCCESS'; data: unknown[] }
  | { type: 'CHANGE_IS_MESSAGE_FOUND'; value: number; inGroups: Record<string, number> };

const action = <Action extends HomeplateAction>(made: Action) => made;

export const clearFeeds = () => action({ type: 'CLEAR_HOME_FEEDS' });
export const updateIsNewMessageFound = (value: number, inGroups: Record<string, number>) =>
  action({ type: 'CHANGE_IS_MESSAGE_FOUND', value, inGroups });

const atStart: HomeplateState = {
  listFeeds: [],
  isLoading: false,
  error: false,
  scoreCardData: [],
  gamesList: [],
  endOfPost: false,
  newMessageFound: 0,
  unreadInGroups: {},
};

export function homeplateReducer(home = atStart, action: HomeplateAction): HomeplateState {
  switch (action.type) {
    case 'FEED_SUCCESS': {
      const { data, page } = action;
      // A reply without a feed is no reason to drop the one that is there.
      return data ? { ...home, listFeeds: withPage(home.listFeeds, data, page) } : home;
    }
    case 'CLEAR_HOME_FEEDS':
      return { ...home, listFeeds: [], endOfPost: false };
    case 'FEED_ERROR':
      return { ...home, isLoading: false, error: action.error };
    case 'SENDING_REQUEST':
      return { ...home, isLoading: action.sending };
    case 'FETCH_SCORE_CARDS_SUCCESS':
      return { ...home, scoreCardData: action.data };
    case 'FETCH_GAMES_LIST_SUCCESS':
      return { ...home, gamesList: action.data };

    case 'CHANGE_IS_MESSAGE_FOUND':
      return { ...home, newMessageFound: action.value, unreadInGroups: action.inGroups };
    default: {
      const listFeeds = changeBy(action)?.(home.listFeeds) ?? home.listFeeds;
      return listFeeds === home.listFeeds ? home : { ...home, listFeeds };
    }
  }
}

/** With `isMore` the first page, too, comes to what is there: it is asked for again when posts have gone. */
const listFeeds = ({ isMore: _isMore, ...query }: FeedQuery & { isMore?: boolean }) =>
  rest.listFeeds(query);

const request = requestsOf<HomeplateAction>();

export const homeplateActions = {
  listFeeds: request('FETCH_FEEDS', listFeeds, {
    mapResult: (reply) => result(reply).data.length,
    thenStores: (reply, { page, isMore }) => ({
      type: 'FEED_SUCCESS',
      data: result(reply).data,
      page: isMore ? undefined : page,
    }),
    storesFailure: (error) => ({ type: 'FEED_ERROR', error }),
    mapError: asItCame,
  }),

  // Kept because the backend has them: no page sends these.
  fetchScoreCards: request('FETCH_SCORE_CARDS', fetchScoreCards, {
    stores: (reply) => ({ type: 'FETCH_SCORE_CARDS_SUCCESS', data: result(reply) }),
  }),
  fetchGamesList: request('FETCH_GAMES_LIST', fetchGamesResults, {
    stores: (reply) => ({ type: 'FETCH_GAMES_LIST_SUCCESS', data: result(reply) }),
  }),
};
export const watchHomeSaga = watchRequests(homeplateActions);
