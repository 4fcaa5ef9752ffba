import { eventEmitter } from '../../services/eventEmitter';
import { optimisticUpdates } from '../../services/optimisticUpdates';
import { isLastPage, shownOf } from '../../services/records';
import type { CommentEntry, Id, CommentOrReply, Reply } from '../../types/records';
import { PAGE } from './subjects';

/** What happens to comments and replies, in a list that may show them. */
type Update = (rows: CommentEntry[]) => CommentEntry[];

const lists = eventEmitter<Update>();
/** For a page with a list: puts into effect there what happens on any page. */
export const useCommentUpdates = lists.useListener;
export const tellLists = lists.emit;

const updates = optimisticUpdates<CommentEntry>();

/** Shows at once what the server is being told. To repeat the update must make no difference. */
export function updateComments<Answer>(update: Update, request: Promise<Answer>) {
  updates.add(update, request);
  tellLists(update);
  return request;
}

/** A page as it arrives, with all that the server may not have heard of when it was asked. */
export async function fetchCommentPage(page: number, answer: Promise<CommentEntry[]>) {
  const applyUpdates = updates.beginFetch();
  const arrived = await answer;
  const last = isLastPage(arrived, PAGE);
  /** How many there are on all pages. What the server hasn't taken yet counts once it has. */
  const counted = applyUpdates(arrived, { confirmedOnly: true }).length;
  const total = last ? (page - 1) * PAGE + counted : undefined;
  return { rows: shownOf(arrived, applyUpdates(arrived)), last, total };
}

export const liked = (id: Id, isLiked: boolean): Update => {
  const change = <Said extends Partial<CommentOrReply>>(said: Said): Said =>
    said._id === id && said.is_liked !== isLiked
      ? {
          ...said,
          is_liked: isLiked,
          like_count: Math.max(0, (said.like_count ?? 0) + (isLiked ? 1 : -1)),
        }
      : said;
  return (rows) =>
    rows.map((row) => ({
      ...row,
      comment: change(row.comment),
      reply: row.reply && change(row.reply),
    }));
};

export const without =
  (id: Id): Update =>
  (rows) =>
    rows
      .filter(({ comment }) => comment._id !== id)
      .map((row) => (row.reply?._id === id ? { ...row, reply: undefined } : row));

/** What a comment says of its replies: how many there are and, if that is news, the latest. */
export const repliedTo =
  (id: Id, count: (before: number) => number, latest?: Partial<Reply>): Update =>
  (rows) =>
    rows.map((row) => {
      if (row.comment._id !== id) return row;
      const reply_count = Math.max(0, count(row.comment.reply_count));
      return { ...row, reply: latest ?? row.reply, comment: { ...row.comment, reply_count } };
    });
