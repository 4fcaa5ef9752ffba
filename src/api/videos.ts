import { apiEndpoints } from '../config/endpoints';
import { post, postOrGuest, remove } from './call';

export const fetchVarnoTVContent = postOrGuest(
  apiEndpoints.varnoTVContent,
  `${apiEndpoints.varnoTVContent}guest-videos`,
);
export const fetchVarnoTVDetails = postOrGuest(apiEndpoints.varnoTVDetails);
export const addViewerCount = post(apiEndpoints.addViewer);
export const likeTVReel = post(apiEndpoints.likeReel);
export const unlikeTVReel = post(apiEndpoints.unlikeReel);
export const dislikeTVReel = post(apiEndpoints.dislikeReel);
export const undoDislikeTVReel = post(apiEndpoints.undoDislikeReel);

// Comments

export const listCommentsAPIVarnoTV = post(apiEndpoints.listCommentAPIVarnoTV);
export const addNewCommentAPIVarnoTV = post(apiEndpoints.addNewCommentAPIVarnoTV);
export const addNewReplyAPIVarnoTV = post(apiEndpoints.addNewReplyAPIVarnoTV);
export const deleteCommentVarnoTV = remove(apiEndpoints.deleteCommentVarnoTV);
export const likeVarnoTVCommentAPI = post(apiEndpoints.likeCommentVarnoTV);
export const unlikeVarnoTVCommentAPI = post(apiEndpoints.unlikeCommentVarnoTV);
