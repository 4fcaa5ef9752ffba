/*
 * Builds the calls that read, write, like and delete comments and their replies. `entries` is
 * exported because the comments under videos are listed with it too, so a change to its fields
 * reaches both lists.
 */
import { apiEndpoints } from '../config/endpoints';
import { comment, reply } from '../services/recordDefaults';
import { optional, REQUIRED, type Defaults } from '../services/records';
import type { CommentEntry, Reply } from '../types/records';
import type { List } from '../types/requests';
import { getOne, post, postOrGuest, remove } from './call';

/** Comments with their latest replies. */
export const entries = {
  result: [{ _id: '', comment, reply: optional<Reply>(reply) }],
} satisfies Defaults<List<CommentEntry>>;

export const listCommentsAPI = postOrGuest(apiEndpoints.listComments, entries);
export const addNewCommentAPI = post(apiEndpoints.addComment);
export const deleteComment = remove(apiEndpoints.deleteComment);
export const likeCommentAPI = post(apiEndpoints.likeComment);
export const unlikeComment = post(apiEndpoints.unlikeComment);
/**
 * The reply is the list's own element here, not wrapped in `optional` as it is inside `entries`.
 */
export const listCommentReply = postOrGuest(apiEndpoints.listCommentReply, { result: [reply] });
export const addCommentsReply = post(apiEndpoints.addCommentsReply);
/**
 * The post's id gets no default, since an invented one would lead to no post.
 */
export const fetchFeedDetailsForComment = getOne(apiEndpoints.getPostDetailsFromComment, {
  result: { post_id: REQUIRED },
});
