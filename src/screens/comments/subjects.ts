import { commentActions } from '../../store/comments';
import type { useRequest } from '../../store/hooks';
import { varnoTvActions } from '../../store/varnoTv';
import type { CommentEntry, Id, MentionTag } from '../../types/records';

/** Comments and replies come in pages of so many. */
export const PAGE = 10;

/** What people talk about, and how the server is told. */
export type Subject = {
  list: (id: Id, page: number) => Promise<CommentEntry[]>;
  comment: (id: Id, text: string, tags: MentionTag[]) => Promise<unknown>;
  reply: (id: Id, comment: Id, text: string, tags: MentionTag[]) => Promise<unknown>;
  /** Deletes a comment or a reply. */
  remove: (id: Id) => Promise<unknown>;
  /** Goes along with a like. */
  section?: 'varnotv';
};

type Ask = ReturnType<typeof useRequest>;

const post = (ask: Ask): Subject => ({
  list: (postcard, page) => ask(commentActions.listPostComments, { postcard, page, perPage: PAGE }),
  comment: (postcard, comment, tags) =>
    ask(commentActions.addNewComment, { postcard, comment, tags }),
  reply: (postcard, comment, reply, tags) =>
    ask(commentActions.addCommentsReply, { postcard, comment, reply, tags }),
  remove: (id) => ask(commentActions.deleteComment, { id }),
});

const shortVideo = (ask: Ask): Subject => ({
  list: (varnoTv, page) =>
    ask(varnoTvActions.listVarnoTVComments, { varnoTv, page, perPage: PAGE }),
  comment: (varnoTv, comment, tags) =>
    ask(varnoTvActions.addNewCommentVarnoTV, { varnoTv, comment, tags }),
  reply: (varnoTv, comment, reply, tags) =>
    ask(varnoTvActions.addNewReplyVarnoTV, { varnoTv, comment, reply, tags }),
  remove: (id) => ask(varnoTvActions.deleteCommentVarnoTv, { id }),
  section: 'varnotv',
});

/** `from` is what the pages of comments are told. */
export const subjectOf = (from: string | undefined, ask: Ask) =>
  from === 'varnoTV' ? shortVideo(ask) : post(ask);
