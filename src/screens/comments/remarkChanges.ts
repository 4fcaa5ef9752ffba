import { grapevine } from '../../services/grapevine';
import type { CommentEntry, Id, Remark, Reply } from '../../types/records';
import { PAGE } from './subjects';

/** What happens to comments and replies, in a list that may show them. */
type Change = (rows: CommentEntry[]) => CommentEntry[];

const lists = grapevine<Change>();
/** For a page with a list: puts into effect there what happens on any page. */
export const useRemarkChanges = lists.useNews;
export const tellLists = lists.tell;

type Deed = { change: Change; heardAt: number };

/** What the viewer has done lately, and when the server had heard of it. */
let deeds: Deed[] = [];

/** No answer takes longer, in milliseconds. */
const LATELY = 60_000;

/** Shows at once what the server is being told. To repeat the change must make no difference. */
export async function carryOut(change: Change, request: Promise<unknown>) {
  const deed = { change, heardAt: Infinity };
  deeds = [...deeds.filter(({ heardAt }) => heardAt > Date.now() - LATELY), deed];
  tellLists(change);
  try {
    await request;
  } finally {
    deed.heardAt = Date.now();
  }
}

/** A page as it arrives, with all that the server may not have heard of when it was asked. */
export async function readPage(page: number, answer: Promise<CommentEntry[]>) {
  const askedAt = Date.now();
  const arrived = await answer;
  const missed = deeds.filter(({ heardAt }) => heardAt >= askedAt);
  const after = (some: Deed[]) => some.reduce((rows, { change }) => change(rows), arrived);
  const rows = after(missed);
  const last = arrived.length < PAGE;
  /** How many there are on all pages. What the server hasn't taken yet counts once it has. */
  const counted = after(missed.filter(({ heardAt }) => heardAt < Infinity)).length;
  const total = last ? (page - 1) * PAGE + counted : undefined;
  return { rows, last, total };
}

export const liked = (id: Id, isLiked: boolean): Change => {
  const change = <Said extends Partial<Remark>>(said: Said): Said =>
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
  (id: Id): Change =>
  (rows) =>
    rows
      .filter(({ comment }) => comment._id !== id)
      .map((row) => (row.reply?._id === id ? { ...row, reply: undefined } : row));

/** What a comment says of its replies: how many there are and, if that is news, the latest. */
export const repliedTo =
  (id: Id, count: (before: number) => number, latest?: Partial<Reply>): Change =>
  (rows) =>
    rows.map((row) => {
      if (row.comment._id !== id) return row;
      const reply_count = Math.max(0, count(row.comment.reply_count));
      return { ...row, reply: latest ?? row.reply, comment: { ...row.comment, reply_count } };
    });
