import { CommentReply } from './CommentReply';
import { Comments } from './Comments';

export const commentsPages = {
  Comments,
  Reply: CommentReply,
};
