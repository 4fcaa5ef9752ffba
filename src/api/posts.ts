/*
 * Builds the calls that create, show, share, hide, report and delete posts, and those for
 * reactions. Each reaction has a call to set it, another to take it back and a list of the people
 * behind it. Just the details of a post pass through `withWholePost`.
 */
import { apiEndpoints } from '../config/endpoints';
import { person, report } from '../services/recordDefaults';
import { getOne, post } from './call';
import { withWholePost } from './wholePosts';

export const createPost = post(apiEndpoints.addPost);
/**
 * `withWholePost` gives back data with nothing but `result`, so a field that the server puts
 * beside the post is dropped.
 */
export const getPostCardDetails = withWholePost(
  getOne(apiEndpoints.getPostCardDetails, { result: {} }),
);
export const deletePostFeed = post(apiEndpoints.deletePost);
export const hidePostFeed = post(apiEndpoints.hidePostcard);
export const reportPostFeed = post(apiEndpoints.reportPostcard);
/**
 * The reports come as a list although `getOne` asks about a single post.
 */
export const postcardReportDetailsApi = getOne(apiEndpoints.postcardReportDetails, {
  result: [report],
});
export const sharePostcardApi = post(apiEndpoints.sharePostNew);
export const shareBreakingNewsApi = post(apiEndpoints.shareBreakingNewsNew);

// Reactions

export const addNewLike = post(apiEndpoints.addLike);
export const removeLike = post(apiEndpoints.unlike);
export const addNewHotTake = post(apiEndpoints.addHotTake);
export const removeHotTake = post(apiEndpoints.removeHotTake);
export const addDislike = post(apiEndpoints.addDisLike);
export const removeDisLike = post(apiEndpoints.removeDislike);
/**
 * The four lists of people have the same form, so one component can show any of them.
 */
export const fetchLikedUsers = post(apiEndpoints.likedUsers, { result: [person] });
export const fetchDisLikedUsers = post(apiEndpoints.dislikedUsers, { result: [person] });
export const fetchHotakeUsers = post(apiEndpoints.hotakeUsers, { result: [person] });
export const fetchSharedUsers = post(apiEndpoints.sharedUsers, { result: [person] });
