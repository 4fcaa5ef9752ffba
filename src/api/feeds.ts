import { apiEndpoints } from '../config/endpoints';
import { get, getOne, post, postOrGuest } from './call';

export const listFeeds = postOrGuest(apiEndpoints.listFeedv2, `${apiEndpoints.listFeed}-guest`);
export const fetchUserTimeline = post(apiEndpoints.userTimeline);

// Custom feeds

export const getCustomFeedAPI = get(apiEndpoints.listCustomFeed);
export const addNewCustomFeedAPI = post(apiEndpoints.newCustomFeed);
export const deleteCustomFeed = post(apiEndpoints.deleteCustomFeed);
export const addNewUserCustomFeedAPI = post(apiEndpoints.addCustomFeedUser);
export const removeCustomFeedAPI = post(apiEndpoints.removeUserCustomFeed);

// Discovery

export const fetchTrendingFeeds = post(apiEndpoints.fetchTrendingFeeds);
export const fetchForYouFeeds = post(apiEndpoints.fetchForYouFeeds);
export const fetchAthletesFeeds = post(apiEndpoints.fetchVerifiedUsersFeed);
export const fetchHighLights = post(apiEndpoints.fetchHighLights);
export const fetchChannelFeeds = post(apiEndpoints.fetchChannelFeeds);
export const fetchTopChannels = post(apiEndpoints.fetchChannels);
export const fetchChannelList = post(apiEndpoints.fetchChannels);
export const getBanners = post(apiEndpoints.getBanners);
export const searchPosts = post(apiEndpoints.searchPosts);
export const fetchFeedDetails = getOne(apiEndpoints.feedDetails);
