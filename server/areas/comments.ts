import { randomUUID } from 'node:crypto';

import { apiEndpoints } from '../../src/config/endpoints';
import { on, onOrGuest, pageOf, refuse, say } from '../http';
import { count, notify, notifyMentioned } from '../notify';
import {
  asComment,
  asReply,
  commentsOn,
  personWith,
  remarkWith,
  repliesTo,
  seenPost,
} from '../views';
import { remarks, type Person, type Remark } from '../world';

/** Comments and replies, newest first. Both count as comments of their post. */

onOrGuest.post(apiEndpoints.listComments, ({ postcard, ...query }, viewer) => {
  const comments = commentsOn(seenPost(postcard, viewer)._id, viewer);
  return { result: pageOf(comments, query, asComment, viewer) };
});

onOrGuest.post(apiEndpoints.listCommentReply, ({ comment, ...query }, viewer) => {
  const replies = repliesTo(remarkWith(comment)._id, viewer);
  return { result: pageOf(replies, query, asReply, viewer) };
});

on.getOne(apiEndpoints.getPostDetailsFromComment, (id) => ({
  result: { post_id: remarkWith(id).post },
}));

type Words = Pick<Remark, 'post' | 'replyTo' | 'text' | 'tagged_users'>;

function publish(viewer: Person, words: Words) {
  if (!words.text?.trim()) refuse('Nothing to comment');
  const remark: Remark = {
    _id: `comment-${randomUUID()}`,
    author: viewer._id,
    createdAt: new Date().toISOString(),
    likes: new Set(),
    ...words,
  };
  remarks.unshift(remark);
  notifyMentioned(remark.tagged_users, 'commentMention', viewer, remark._id);
}

on.post(apiEndpoints.addComment, ({ postcard, comment, tags }, viewer) => {
  const post = seenPost(postcard, viewer);
  publish(viewer, { post: post._id, text: comment, tagged_users: tags });
  count('comment', post, viewer);
});

on.post(apiEndpoints.addCommentsReply, ({ comment, reply, tags }, viewer) => {
  const answered = remarkWith(comment);
  const post = seenPost(answered.post, viewer);
  publish(viewer, { post: post._id, replyTo: comment, text: reply, tagged_users: tags });
  notify(personWith(answered.author), 'reply', viewer, comment);
  count('comment', post, viewer, { isAuthorTold: answered.author === post.author });
});

on.post(apiEndpoints.likeComment, ({ comment }, viewer) => {
  const { likes, author } = remarkWith(comment);
  if (!likes.has(viewer._id)) notify(personWith(author), 'likedComment', viewer, comment);
  likes.add(viewer._id);
});
on.post(apiEndpoints.unlikeComment, ({ comment }, viewer) => {
  remarkWith(comment).likes.delete(viewer._id);
});

on.delete(apiEndpoints.deleteComment, (id, viewer) => {
  if (remarkWith(id).author !== viewer._id) refuse('This comment is not yours.', 403);
  const isKept = ({ _id, replyTo }: Remark) => _id !== id && replyTo !== id;
  remarks.splice(0, Infinity, ...remarks.filter(isKept));
  return say('The comment has been deleted.');
});
