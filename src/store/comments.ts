import * as rest from '../api/comments';
import {
  asItCame,
  mustAccept,
  mustBeGone,
  payload,
  payloadOnly,
  requestsOf,
  result,
  watchRequests,
  wholeReply,
} from './request';

/** `isAdding` says that a comment or a reply is on its way, to whatever it belongs. */
type CommentsState = { isAdding: boolean; isLoading: boolean };
export type CommentsAction = { type: 'SENDING_COMMENT'; sending: boolean };

const atStart: CommentsState = { isAdding: false, isLoading: false };

export const commentReducer = (comments = atStart, action: CommentsAction): CommentsState =>
  action.type === 'SENDING_COMMENT' ? { ...comments, isAdding: action.sending } : comments;

const request = requestsOf<CommentsAction>();

/** Several likes may be on their way at once. */
const beside = { ...payloadOnly, concurrent: true };

/** While one comment is on its way, another may be written elsewhere. */
export const adding = {
  loadingFlag: 'SENDING_COMMENT',
  mapResult: payload,
  concurrent: true,
} as const;

export const commentActions = {
  addNewComment: request('ADD_NEW_COMMENT', mustAccept(rest.addNewCommentAPI), adding),
  listPostComments: request('LIST_POST_COMMENTS', rest.listCommentsAPI, {
    mapResult: result,
    mapError: asItCame,
  }),
  likePostComment: request('LIKE_POST_COMMENT', rest.likeCommentAPI, beside),
  unlikePostComment: request('UNLIKE_COMMENT', rest.unlikeComment, beside),
  deleteComment: request('DELETE_COMMENT', mustBeGone(rest.deleteComment), {
    ...wholeReply,
    concurrent: true,
  }),
  listCommentReply: request('LIST_COMMENTS_REPLY', rest.listCommentReply, {
    mapResult: result,
    concurrent: true,
  }),
  addCommentsReply: request('ADD_COMMENTS_REPLY', mustAccept(rest.addCommentsReply), adding),
};
export const watchCommentSagas = watchRequests(commentActions);
