import * as rest from '../api/feeds';
import type { CustomFeed } from '../types/records';
import { handleError, requestsOf, result, tagged, watchRequests } from './request';

/**
 * The named lists of accounts that the home feed can be narrowed to. Kept because the backend has them:
 * no page sends these requests.
 */
type CustomFeedState = { customFeeds: CustomFeed[]; isLoading: boolean; error?: unknown };

type Change = 'ADD_NEW_CUSTOM_FEEDS' | 'ADD_USER_TO_CUSTOM_FEEDS' | 'REMOVE_USER_CUSTOM_FEEDS';

type CustomFeedAction =
  | { type: 'LIST_USER_CUSTOM_FEEDS'; data: CustomFeed[] }
  | { type: `${Change}_ERROR`; error: unknown }
  | { type: `${Change}_SEND_REQUEST`; sending: boolean };

const atStart: CustomFeedState = { customFeeds: [], isLoading: false };

export function customFeedReducer(feeds = atStart, action: CustomFeedAction): CustomFeedState {
  switch (action.type) {
    case 'LIST_USER_CUSTOM_FEEDS':
      return { ...feeds, customFeeds: action.data, isLoading: false };
    case 'ADD_NEW_CUSTOM_FEEDS_ERROR':
    case 'ADD_USER_TO_CUSTOM_FEEDS_ERROR':
    case 'REMOVE_USER_CUSTOM_FEEDS_ERROR':
      return { ...feeds, error: action.error };
    case 'ADD_NEW_CUSTOM_FEEDS_SEND_REQUEST':
    case 'ADD_USER_TO_CUSTOM_FEEDS_SEND_REQUEST':
    case 'REMOVE_USER_CUSTOM_FEEDS_SEND_REQUEST':
      return { ...feeds, isLoading: action.sending };
    default:
      return feeds;
  }
}

const request = requestsOf<CustomFeedAction>();

const change = <Tag extends string>(type: Change, tag: Tag) => ({
  ...tagged(tag),
  loadingFlag: `${type}_SEND_REQUEST` as const,
  storesFailure: (failure: unknown) => ({
    type: `${type}_ERROR` as const,
    error: handleError(failure),
  }),
});

export const customFeedActions = {
  listCustomFeeds: request('LIST_USER_CUSTOM_FEEDS_API', rest.getCustomFeedAPI, {
    stores: (reply) => ({ type: 'LIST_USER_CUSTOM_FEEDS', data: result(reply) }),
  }),
  addNewCustomFeed: request(
    'ADD_NEW_CUSTOM_FEEDS',
    rest.addNewCustomFeedAPI,
    change('ADD_NEW_CUSTOM_FEEDS', 'ADDED_NEW_FEED'),
  ),
  addUserToCustomFeed: request(
    'ADD_USER_TO_CUSTOM_FEEDS',
    rest.addNewUserCustomFeedAPI,
    change('ADD_USER_TO_CUSTOM_FEEDS', 'ADDED_USER_TO_FEED'),
  ),
  removeUserCustomFeed: request(
    'REMOVE_USER_CUSTOM_FEEDS',
    rest.removeCustomFeedAPI,
    change('REMOVE_USER_CUSTOM_FEEDS', 'REMOVE_USER_FEED'),
  ),
};
export const watchCustomFeeds = watchRequests(customFeedActions);
