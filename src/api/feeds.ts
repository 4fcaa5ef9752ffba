import { apiEndpoints } from '../config/endpoints';
import { get, getOne, post, postOrGuest } from './call';
import { withWholePost, withWholePosts } from './wholePosts';

export const listFeeds = withWholePosts(
  postOrGuest(apiEndpoints.listFeedv2, `${apiEndpoints.listFeed}-guest`),
);
export const fetchUserTimeline = withWholePosts(post(apiEndpoints.userTimeline));

// Custom feeds

export const getCustomFeedAPI = get(apiEndpoints.listCustomFeed);
export const addNewCustomFeedAPI = post(apiEndpoints.newCustomFeed);
export const deleteCustomFeed = post(apiEndpoints.deleteCustomFeed);
export const addNewUserCustomFeedAPI = post(apiEndpoints.addCustomFeedUser);
export const removeCustomFeedAPI = post(apiEndpoints.removeUserCustomFeed);

// Discovery

export const fetchTrendingFeeds = withWholePosts(post(apiEndpoints.fetchTrendingFeeds));
export const fetchForYouFeeds = withWholePosts(post(apiEndpoints.fetchForYouFeeds));
export const fetchAthletesFeeds = withWholePosts(post(apiEndpoints.fetchVerifiedUsersFeed));
export const fetchHighLights = withWholePosts(post(apiEndpoints.fetchHighLights));
export const fetchChannelFeeds = withWholePosts(post(apiEndpoints.fetchChannelFeeds));
export const fetchTopChannels = post(apiEndpoints.fetchChannels);
export const fetchChannelList = post(apiEndpoints.fetchChannels);
export const getBanners = post(apiEndpoints.getBanners);
export const searchPosts = post(apiEndpoints.searchPosts);
export const fetchFeedDetails = withWholePost(getOne(apiEndpoints.feedDetails));
