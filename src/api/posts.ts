import { apiEndpoints } from '../config/endpoints';
import { post, postOrGuest } from './call';

export const listFeeds = postOrGuest(apiEndpoints.listFeedv2, `${apiEndpoints.listFeed}-guest`);
export const addNewLike = post(apiEndpoints.addLike);
export const removeLike = post(apiEndpoints.unlike);
export const addNewHotTake = post(apiEndpoints.addHotTake);
export const removeHotTake = post(apiEndpoints.removeHotTake);
export const addDislike = post(apiEndpoints.addDisLike);
export const removeDisLike = post(apiEndpoints.removeDislike);
