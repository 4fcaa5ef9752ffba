/*
 * Builds the calls for videos, the reactions to them and their comments. The comments have
 * endpoints of their own but are listed with the `entries` of other comments, so both kinds can be
 * shown alike.
 */
import { apiEndpoints } from '../config/endpoints';
import { video } from '../services/recordDefaults';
import { post, postOrGuest, remove } from './call';
import { entries } from './comments';

/**
 * Guests get a longer address, made by adding to the usual one without a slash between, so the
 * endpoint itself has to end in a way that allows it.
 */
export const fetchVarnoTVContent = postOrGuest(
  apiEndpoints.varnoTVContent,
  { result: [video] },
  `${apiEndpoints.varnoTVContent}guest-videos`,
);
/**
 * The videos are under `resultArray` here, not `result`.
 */
export const fetchVarnoTVDetails = postOrGuest(apiEndpoints.varnoTVDetails, {
  resultArray: [video],
});
export const addViewerCount = post(apiEndpoints.addViewer);
export const likeTVReel = post(apiEndpoints.likeReel);
export const unlikeTVReel = post(apiEndpoints.unlikeReel);
export const dislikeTVReel = post(apiEndpoints.dislikeReel);
export const undoDislikeTVReel = post(apiEndpoints.undoDislikeReel);

// Comments

export const listCommentsAPIVarnoTV = post(apiEndpoints.listCommentAPIVarnoTV, entries);
export const addNewCommentAPIVarnoTV = post(apiEndpoints.addNewCommentAPIVarnoTV);
export const addNewReplyAPIVarnoTV = post(apiEndpoints.addNewReplyAPIVarnoTV);
/**
 * Built with `remove`, as the deletion of other comments is, and not with `post`.
 */
export const deleteCommentVarnoTV = remove(apiEndpoints.deleteCommentVarnoTV);
export const likeVarnoTVCommentAPI = post(apiEndpoints.likeCommentVarnoTV);
export const unlikeVarnoTVCommentAPI = post(apiEndpoints.unlikeCommentVarnoTV);
