import * as rest from '../api/videos';
import { adding, type CommentsAction } from './comments';
import {
  mustAccept,
  mustBeGone,
  payload,
  payloadOnly,
  requestsOf,
  result,
  watchRequests,
  wholeReply,
} from './request';

/**
 * The requests of the short videos. Their comments are liked, and their replies listed, through the
 * requests for a post's comments.
 */

const request = requestsOf<CommentsAction>();

/** Several videos may get one at once. */
const reaction = { mapResult: payload, concurrent: true };

export const varnoTvActions = {
  fetchVarnoTVContents: request('FETCH_VARNOTV_CONTENTS', rest.fetchVarnoTVContent, {
    mapResult: payload,
  }),
  fetchVarnoTVDetails: request('FETCH_VARNOTV_DETAILS', rest.fetchVarnoTVDetails, {
    mapResult: payload,
  }),
  /** Loads one video again, beside a page of them that may be on its way. */
  fetchVarnoTVReel: request('FETCH_VARNOTV_REEL', rest.fetchVarnoTVDetails, { mapResult: payload }),
  addViewerCount: request('ADD_VIEWER_COUNT', rest.addViewerCount, { mapResult: payload }),
  likeVarnoTVReel: request('LIKE_VARNOTV_REEL', rest.likeTVReel, reaction),
  unlikeVarnoTVReel: request('UNLIKE_VARNOTV_REEL', rest.unlikeTVReel, reaction),
  dislikeVarnoTVReel: request('DISLIKE_VARNOTV_REEL', rest.dislikeTVReel, reaction),
  undoDislikeVarnoTVReel: request('UNDO_DISLIKE_VARNOTV_REEL', rest.undoDislikeTVReel, reaction),
  listVarnoTVComments: request('LIST_VARNOTV_COMMENTS', rest.listCommentsAPIVarnoTV, {
    mapResult: result,
  }),
  addNewCommentVarnoTV: request(
    'ADD_NEW_COMMENT_VARNO_TV',
    mustAccept(rest.addNewCommentAPIVarnoTV),
    adding,
  ),
  addNewReplyVarnoTV: request(
    'ADD_NEW_REPLY_VARNO_TV',
    mustAccept(rest.addNewReplyAPIVarnoTV),
    adding,
  ),
  deleteCommentVarnoTv: request('DELETE_COMMENT_VARNO_TV', mustBeGone(rest.deleteCommentVarnoTV), {
    ...wholeReply,
    concurrent: true,
  }),

  // Kept because the backend has them: no page sends these.
  likeVarnoTVComment: request('LIKE_VARNO_TV_COMMENT', rest.likeVarnoTVCommentAPI, payloadOnly),
  unlikeVarnoTVComment: request(
    'UNLIKE_VARNO_TV_COMMENT',
    rest.unlikeVarnoTVCommentAPI,
    payloadOnly,
  ),
};
export const watchVarnoTvCommentSagas = watchRequests(varnoTvActions);
