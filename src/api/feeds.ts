/*
 * Builds the calls for feeds, custom feeds and what there is to discover. Those wrapped in
 * `withWholePosts` or `withWholePost` send first and then hand on completed posts, so their
 * callers needn't check for missing counts or media. The others hand on what their own call gives.
 */
import { apiEndpoints } from '../config/endpoints';
import { permission, person } from '../services/recordDefaults';
import { REQUIRED } from '../services/records';
import { get, getOne, post, postOrGuest } from './call';
import { posts, withWholePost, withWholePosts } from './wholePosts';

/** An answer without a feed is no empty one: what stands there stays. */
export const listFeeds = withWholePosts(
  postOrGuest(apiEndpoints.listFeedv2, { result: REQUIRED }, `${apiEndpoints.listFeed}-guest`),
);
/**
 * `posts` is spread so that `permission` can stand beside `result`. It outlasts the wrapping,
 * because `withWholePosts` copies the rest of the data and replaces just the list of posts.
 */
export const fetchUserTimeline = withWholePosts(
  post(apiEndpoints.userTimeline, { ...posts, permission }),
);

// Custom feeds

export const getCustomFeedAPI = get(apiEndpoints.listCustomFeed, {
  result: [{ _id: REQUIRED, name: '', accounts: [person] }],
});
export const addNewCustomFeedAPI = post(apiEndpoints.newCustomFeed);
export const deleteCustomFeed = post(apiEndpoints.deleteCustomFeed);
export const addNewUserCustomFeedAPI = post(apiEndpoints.addCustomFeedUser);
export const removeCustomFeedAPI = post(apiEndpoints.removeUserCustomFeed);

// Discovery

export const fetchTrendingFeeds = withWholePosts(post(apiEndpoints.fetchTrendingFeeds, posts));
export const fetchForYouFeeds = withWholePosts(post(apiEndpoints.fetchForYouFeeds, posts));
export const fetchAthletesFeeds = withWholePosts(post(apiEndpoints.fetchVerifiedUsersFeed, posts));
export const fetchHighLights = withWholePosts(post(apiEndpoints.fetchHighLights, posts));
export const fetchChannelFeeds = withWholePosts(post(apiEndpoints.fetchChannelFeeds, posts));
/**
 * This and `fetchChannelList` ask the same address for the same shape, so a change to that
 * endpoint concerns both.
 */
export const fetchTopChannels = post(apiEndpoints.fetchChannels, { result: [] });
export const fetchChannelList = post(apiEndpoints.fetchChannels, { result: [] });
export const getBanners = post(apiEndpoints.getBanners, { result: [] });
/**
 * The list lies under `resultData`, which `withWholePosts` doesn't read, so these posts arrive
 * without being completed.
 */
export const searchPosts = post(apiEndpoints.searchPosts, { resultData: { data: [] } });
/**
 * `withWholePost` looks for an `_id` in the result. For `{}` there is none, so `result` ends up
 * undefined unless the receiver of the posts supplies one.
 */
export const fetchFeedDetails = withWholePost(getOne(apiEndpoints.feedDetails, { result: {} }));
