import { shownOf } from '../../services/records';
import { commentActions } from '../../store/comments';
import { useRequest } from '../../store/hooks';
import type { Comment, CommentEntry, Id, MentionTag, Reply } from '../../types/records';
import { updateComments, fetchCommentPage, repliedTo, tellLists, without } from './commentUpdates';
import { PAGE, subjectOf } from './subjects';

/** The replies to a comment. What becomes of them shows on its card, too, wherever one is by then. */
export function useReplies(from: string | undefined) {
  const ask = useRequest();
  const subject = subjectOf(from, ask);

  const read = async ({ _id: comment, post_id: postcard }: Comment, page = 1) => {
    const query = { postcard, comment, page, perPage: PAGE };
    const answer = ask(commentActions.listCommentReply, query);
    const replies = await fetchCommentPage(
      page,
      answer.then((all) =>
        shownOf(
          all,
          all.map((reply) => asEntry(reply, postcard)),
        ),
      ),
    );
    const { rows, total } = replies;
    const latest = page === 1 ? (rows[0]?.comment ?? {}) : undefined;
    tellLists(repliedTo(comment, (count) => total ?? count, latest));
    return replies;
  };

  return {
    section: subject.section,
    read,
    add: async (comment: Comment, text: string, tags: MentionTag[]) => {
      await subject.reply(comment.post_id, comment._id, text, tags);
      tellLists(repliedTo(comment._id, (count) => count + 1));
      // Its card shows the reply, also when their page has closed.
      read(comment).catch(() => {});
    },
    remove: async (reply: Id, comment: Comment) => {
      tellLists(repliedTo(comment._id, (count) => count - 1));
      await updateComments(without(reply), subject.remove(reply));
      // Its card gets the latest of the others.
      await read(comment).catch(() => {});
    },
  };
}

/** A reply is listed like a comment that has none. */
const asEntry = (reply: Reply, post_id: Id): CommentEntry => ({
  _id: reply._id,
  comment: { ...reply, post_id, reply_count: 0 },
});
