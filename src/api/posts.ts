import { apiEndpoints } from '../config/endpoints';
import { getOne, post } from './call';
import { withWholePost } from './wholePosts';

export const createPost = post(apiEndpoints.addPost);
export const getPostCardDetails = withWholePost(getOne(apiEndpoints.getPostCardDetails));
export const deletePostFeed = post(apiEndpoints.deletePost);
export const hidePostFeed = post(apiEndpoints.hidePostcard);
export const reportPostFeed = post(apiEndpoints.reportPostcard);
export const postcardReportDetailsApi = getOne(apiEndpoints.postcardReportDetails);
export const sharePostcardApi = post(apiEndpoints.sharePostNew);
export const shareBreakingNewsApi = post(apiEndpoints.shareBreakingNewsNew);

// Reactions

export const addNewLike = post(apiEndpoints.addLike);
export const removeLike = post(apiEndpoints.unlike);
export const addNewHotTake = post(apiEndpoints.addHotTake);
export const removeHotTake = post(apiEndpoints.removeHotTake);
export const addDislike = post(apiEndpoints.addDisLike);
export const removeDisLike = post(apiEndpoints.removeDislike);
export const fetchLikedUsers = post(apiEndpoints.likedUsers);
export const fetchDisLikedUsers = post(apiEndpoints.dislikedUsers);
export const fetchHotakeUsers = post(apiEndpoints.hotakeUsers);
export const fetchSharedUsers = post(apiEndpoints.sharedUsers);
