import { usePagedList } from '../../components/lists/usePagedList';
import { commentActions } from '../../store/comments';
import { useAsk } from '../../store/hooks';
import { Strings } from '../../theme/strings';
import type { Comment, CommentEntry, Id, Reply } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { Remarks } from './Remarks';
import { PAGE, subjectOf } from './subjects';

/** All replies to one comment. */
export function CommentReply({ route }: ScreenProps<'Reply'>) {
  const { commentData, from, showReply, refreshComment } = route.params;
  const { _id: comment, post_id: postcard } = commentData;
  const ask = useAsk();
  const subject = subjectOf(from, ask);
  const replies = usePagedList(
    async (page) => {
      const query = { postcard, comment, page, perPage: PAGE };
      const rows = await ask(commentActions.listCommentReply, query);
      return { rows: rows.map((reply) => asEntry(reply, postcard)), last: rows.length < PAGE };
    },
    { renewOnFocus: true },
  );

  const remove = async ({ _id }: Comment) => {
    // Since the menu was opened, others may have come.
    let others: CommentEntry[] = [];
    replies.change((rows) => (others = rows.filter((row) => row._id !== _id)));
    await subject.remove(_id);
    refreshComment?.(others[0]?.comment, -1);
  };

  return (
    <Remarks
      remarks={replies}
      empty={Strings.comments.noReplies}
      section={subject.section}
      draft={showReply ? `reply to ${comment}` : undefined}
      returnTo={{ from: 'Comments', postcard, fromParams: { from } }}
      add={(text, tags) => subject.reply(postcard, comment, text, tags)}
      onAdded={(newest) => refreshComment?.(newest, 1)}
      remove={remove}
    />
  );
}

/** A reply is listed like a comment that has none. */
const asEntry = (reply: Reply, post_id: Id): CommentEntry => ({
  _id: reply._id,
  comment: { ...reply, post_id, reply_count: 0 },
  reply: {},
});
