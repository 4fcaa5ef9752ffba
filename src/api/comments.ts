import { apiEndpoints } from '../config/endpoints';
import { getOne, post, postOrGuest, remove } from './call';

export const listCommentsAPI = postOrGuest(apiEndpoints.listComments);
export const addNewCommentAPI = post(apiEndpoints.addComment);
export const deleteComment = remove(apiEndpoints.deleteComment);
export const likeCommentAPI = post(apiEndpoints.likeComment);
export const unlikeComment = post(apiEndpoints.unlikeComment);
export const listCommentReply = postOrGuest(apiEndpoints.listCommentReply);
export const addCommentsReply = post(apiEndpoints.addCommentsReply);
export const fetchFeedDetailsForComment = getOne(apiEndpoints.getPostDetailsFromComment);
