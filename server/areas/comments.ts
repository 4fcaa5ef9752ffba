import { randomUUID } from 'node:crypto';

import { apiEndpoints } from '../../src/config/endpoints';
import type { Delete, Post as PostTo } from '../../src/types/api';
import type { CommentEntry } from '../../src/types/records';
import type { List, NewComment, NewReply, OnePost, PageOf } from '../../src/types/requests';
import { memberRoutes, guestRoutes, pageOf, refuse, say } from '../http';
import { count, notify, notifyMentioned } from '../notify';
import {
  asComment,
  asReply,
  commentsOn,
  personWith,
  repliesTo,
  seenPost,
  seenComment,
} from '../views';
import { allComments, type Person, type Post, type StoredComment } from '../world';

/**
 * Comments and replies, newest first. A reply counts for its comment alone: so a post has as many
 * comments as its page shows, and one less when one is deleted, whatever had been replied to it.
 */

type Words = Pick<StoredComment, 'post' | 'replyTo' | 'text' | 'tagged_users'>;

function publish(viewer: Person, words: Words) {
  if (!words.text?.trim()) refuse('Nothing to comment');
  const comment: StoredComment = {
    _id: `comment-${randomUUID()}`,
    author: viewer._id,
    createdAt: new Date().toISOString(),
    likes: new Set(),
    ...words,
  };
  allComments.unshift(comment);
  notifyMentioned(comment.tagged_users, 'commentMention', viewer, comment._id);
  return comment;
}

type Addresses<Place> = {
  list: PostTo<Place & PageOf, List<CommentEntry>>;
  add: PostTo<Place & NewComment, unknown>;
  reply: PostTo<Place & NewReply, unknown>;
  remove: Delete<unknown>;
};
type Thing = Pick<Post, '_id' | 'author'>;

/**
 * What is said about one kind of thing. `find` brings the thing, or refuses; `tell` spreads the word
 * of a new comment.
 */
export function commentRoutes<Place>(
  { list, add, reply, remove }: Addresses<Place>,
  find: (place: Place, viewer?: Person) => Thing,
  tell: (thing: Thing, comment: StoredComment, viewer: Person) => void,
) {
  guestRoutes.post(list, (query, viewer) => {
    const comments = commentsOn(find(query, viewer)._id, viewer);
    return { result: pageOf(comments, query, asComment, viewer) };
  });

  memberRoutes.post(add, (sent, viewer) => {
    const thing = find(sent, viewer);
    const words = { post: thing._id, text: sent.comment, tagged_users: sent.tags };
    tell(thing, publish(viewer, words), viewer);
  });

  memberRoutes.post(reply, (sent, viewer) => {
    const thing = find(sent, viewer);
    const { _id, post, author } = seenComment(sent.comment, viewer);
    if (post !== thing._id) refuse('This comment is gone.', 404);
    publish(viewer, { post, replyTo: _id, text: sent.reply, tagged_users: sent.tags });
    notify(personWith(author), 'reply', viewer, _id);
  });

  memberRoutes.delete(remove, (id, viewer) => {
    if (seenComment(id, viewer).author !== viewer._id) refuse('This comment is not yours.', 403);
    const isKept = ({ _id, replyTo }: StoredComment) => _id !== id && replyTo !== id;
    allComments.splice(0, Infinity, ...allComments.filter(isKept));
    return say('The comment has been deleted.');
  });
}

commentRoutes<OnePost>(
  {
    list: apiEndpoints.listComments,
    add: apiEndpoints.addComment,
    reply: apiEndpoints.addCommentsReply,
    remove: apiEndpoints.deleteComment,
  },
  ({ postcard }, viewer) => seenPost(postcard, viewer),
  (post, _comment, viewer) => count('comment', post, viewer),
);

// One comment, whatever it stands under

guestRoutes.post(apiEndpoints.listCommentReply, ({ comment, ...query }, viewer) => {
  const replies = repliesTo(seenComment(comment, viewer)._id, viewer);
  return { result: pageOf(replies, query, asReply, viewer) };
});

memberRoutes.getOne(apiEndpoints.getPostDetailsFromComment, (id, viewer) => ({
  result: { post_id: seenComment(id, viewer).post },
}));

memberRoutes.post(apiEndpoints.likeComment, ({ comment }, viewer) => {
  const { likes, author } = seenComment(comment, viewer);
  if (!likes.has(viewer._id)) notify(personWith(author), 'likedComment', viewer, comment);
  likes.add(viewer._id);
});
memberRoutes.post(apiEndpoints.unlikeComment, ({ comment }, viewer) => {
  seenComment(comment, viewer).likes.delete(viewer._id);
});
