import { getAllFavourites } from '../api/favourites';
import * as rest from '../api/feeds';
import type { HttpReply } from '../types/api';
import type { Id, Postcard } from '../types/records';
import type { DeepList } from '../types/requests';
import { envelope, requestsOf, result, watchRequests } from './request';

/** Six small slices of feeds to discover. No screen fills them. */

type Favourites = { celebrity?: Id[]; sport?: Id[]; team?: Id[] };

type BusyAction = {
  type:
    | 'TRENDING_SENDING_REQUEST'
    | 'VERIFIED_USER_FEEDS_SEND_REQUEST'
    | 'HIGHLIGHTS_SENDING_REQUEST'
    | 'CHANNELS_FEEDS_SEND_REQUEST'
    | 'FOR_YOU_FEEDS_SEND_REQUEST'
    | 'EXPLORE_SEND_REQUEST';
  sending: boolean;
};
type FeedAction = {
  type:
    | 'TRENDING_FEEDS_SUCCESS'
    | 'VERIFIED_USER_FEEDS_SUCCESS'
    | 'HIGHLIGHTS_SUCCESS'
    | 'CHANNELS_FEEDS_SUCCESS'
    | 'FOR_YOU_FEEDS_SUCCESS';
  data: Postcard[];
};
type ClearAction = {
  type: 'CLEAR_TRENDING_FEEDS' | 'CLEAR_VERIFIED_USER_FEEDS' | 'CLEAR_FOR_YOU_FEEDS';
};
type DiscoveryAction =
  | BusyAction
  | FeedAction
  | ClearAction
  | { type: 'GET_ALL_FAVOURITES_SUCCESS'; data: Favourites }
  | { type: 'CHANNELS_LIST_FETCH_SUCCESS' | 'LIST_BANNERS_SUCCESS'; data: unknown[] };

const clearing = (type: ClearAction['type']): ClearAction => ({ type });

const request = requestsOf<DiscoveryAction>();
const FULL_PAGE = 10;

type FeedTypes = {
  loadingFlag: BusyAction['type'];
  success: FeedAction['type'];
  clear?: ClearAction['type'];
};

/** A feed's slice and its request. A feed with pages adds each of them to its list. */
function feed<List extends string>(
  list: List,
  { loadingFlag, success, clear }: FeedTypes,
  pages = false,
) {
  const empty = { [list]: [], isLoading: false, endOfPost: false } as unknown as Record<
    List,
    Postcard[]
  > & { isLoading: boolean; endOfPost: boolean };

  const reducer = (state = empty, action: DiscoveryAction): typeof empty => {
    switch (action.type) {
      case loadingFlag:
        return { ...state, isLoading: (action as BusyAction).sending };
      case success: {
        const rows = (action as FeedAction).data;
        return pages
          ? { ...state, [list]: [...state[list], ...rows], endOfPost: rows.length < FULL_PAGE }
          : { ...state, [list]: rows };
      }
      case clear:
        return { ...state, [list]: [], endOfPost: false };
      default:
        return state;
    }
  };
  const row = {
    loadingFlag,
    stores: (reply: HttpReply<DeepList<Postcard>>) => ({
      type: success,
      data: reply.data.data.result.data,
    }),
  };
  return { reducer, row };
}

// Trending posts

const trending = feed(
  'trendingFeeds',
  {
    loadingFlag: 'TRENDING_SENDING_REQUEST',
    success: 'TRENDING_FEEDS_SUCCESS',
    clear: 'CLEAR_TRENDING_FEEDS',
  },
  true,
);
export const trendingFeedReducer = trending.reducer;
export const clearTrendingFeeds = () => clearing('CLEAR_TRENDING_FEEDS');
export const trendingFeedActions = {
  listTrendingFeeds: request('LIST_TRENDING_FEEDS', rest.fetchTrendingFeeds, trending.row),
};
export const watchTrendingSaga = watchRequests(trendingFeedActions);

// Posts of verified people

const verified = feed(
  'verifiedUserFeed',
  {
    loadingFlag: 'VERIFIED_USER_FEEDS_SEND_REQUEST',
    success: 'VERIFIED_USER_FEEDS_SUCCESS',
    clear: 'CLEAR_VERIFIED_USER_FEEDS',
  },
  true,
);
export const verifiedUserFeedReducer = verified.reducer;
export const clearVerifiedUsersFeeds = () => clearing('CLEAR_VERIFIED_USER_FEEDS');
export const verifiedUserFeedActions = {
  listVerifiedUserFeeds: request('VERIFIED_USER_FEEDS', rest.fetchAthletesFeeds, verified.row),
};
export const watchVerifiedUserFeedsSaga = watchRequests(verifiedUserFeedActions);

// Highlights

const highLights = feed('listHighLightsData', {
  loadingFlag: 'HIGHLIGHTS_SENDING_REQUEST',
  success: 'HIGHLIGHTS_SUCCESS',
});
export const highLightsReducer = highLights.reducer;
export const highLightsActions = {
  listHighLights: request('LIST_HIGHLIGHTS', rest.fetchHighLights, highLights.row),
};
export const watchHighLightsSaga = watchRequests(highLightsActions);

// Posts of channels

const channels = feed('channelFeeds', {
  loadingFlag: 'CHANNELS_FEEDS_SEND_REQUEST',
  success: 'CHANNELS_FEEDS_SUCCESS',
});
export const channelsReducer = channels.reducer;
export const channelsActions = {
  listChannelsFeeds: request('CHANNELS_FEEDS', rest.fetchChannelFeeds, channels.row),
};
export const watchChannelsSaga = watchRequests(channelsActions);

// "For you", with the person's favourites

const forYou = feed('forYouFeeds', {
  loadingFlag: 'FOR_YOU_FEEDS_SEND_REQUEST',
  success: 'FOR_YOU_FEEDS_SUCCESS',
  clear: 'CLEAR_FOR_YOU_FEEDS',
});
type ForYouState = ReturnType<typeof forYou.reducer> & { allFavourites: Favourites };

export function forYouFeedReducer(
  state: ForYouState | undefined,
  action: DiscoveryAction,
): ForYouState {
  if (state && action.type === 'GET_ALL_FAVOURITES_SUCCESS') {
    return { ...state, allFavourites: action.data };
  }
  const next = forYou.reducer(state, action);
  return next === state ? state : { allFavourites: {}, ...state, ...next };
}
export const clearForYouFeeds = () => clearing('CLEAR_FOR_YOU_FEEDS');
export const forYouFeedActions = {
  listForYouFeeds: request('LIST_FOR_YOU_FEEDS', rest.fetchForYouFeeds, forYou.row),
  getMyFavourites: request('GET_ALL_FAVOURITES', getAllFavourites, {
    loadingFlag: 'FOR_YOU_FEEDS_SEND_REQUEST',
    stores: (reply) => ({ type: 'GET_ALL_FAVOURITES_SUCCESS', data: result(reply) }),
    mapResult: envelope,
  }),
};
export const watchForYouSaga = watchRequests(forYouFeedActions);

// Explore: channels and banners

const emptyExplore = {
  channelsList: [] as unknown[],
  bannerList: [] as unknown[],
  isLoading: false,
};

export function exploreReducer(explore = emptyExplore, action: DiscoveryAction) {
  switch (action.type) {
    case 'CHANNELS_LIST_FETCH_SUCCESS':
      return { ...explore, channelsList: action.data };
    case 'LIST_BANNERS_SUCCESS':
      return { ...explore, bannerList: action.data };
    case 'EXPLORE_SEND_REQUEST':
      return { ...explore, isLoading: action.sending };
    default:
      return explore;
  }
}
export const exploreActions = {
  listChannels: request('LIST_CHANNELS', rest.fetchChannelList, {
    loadingFlag: 'EXPLORE_SEND_REQUEST',
    stores: (reply) => ({ type: 'CHANNELS_LIST_FETCH_SUCCESS', data: result(reply) }),
  }),
  getBanners: request('LIST_BANNERS', rest.getBanners, {
    loadingFlag: 'EXPLORE_SEND_REQUEST',
    stores: (reply) => ({ type: 'LIST_BANNERS_SUCCESS', data: result(reply) }),
  }),
};
export const watchExploreSaga = watchRequests(exploreActions);
