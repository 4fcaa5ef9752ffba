import { useLayoutEffect } from 'react';

import { usePagedList } from '../../components/lists/usePagedList';
import { commentActions } from '../../store/comments';
import { useAsk, useDispatch, useStore } from '../../store/hooks';
import { postChanges } from '../../store/postChanges';
import { Strings } from '../../theme/strings';
import type { Comment, CommentEntry, Id, MentionTag, Remark, Reply } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { Remarks } from './Remarks';
import { PAGE, subjectOf } from './subjects';

/** What people say about a post or a short video. */
export function Comments({ route, navigation }: ScreenProps<'Comments'>) {
  const { postcard, from } = route.params;
  const dispatch = useDispatch();
  const ask = useAsk();
  const subject = subjectOf(from, ask);
  const comments = usePagedList(
    async (page) => {
      const rows = await subject.list(postcard, page);
      return { rows, last: rows.length < PAGE };
    },
    { keyOf: ({ comment }) => comment._id, renewOnFocus: true },
  );
  const {
    refreshCount = (isIncrement, feed_id) =>
      dispatch(postChanges.changeCommentCount({ feed_id, isIncrement })),
  } = route.params;

  const count = useCount(postcard) ?? countOf(comments);
  const title = count ? `Comments (${count})` : 'Comments';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const showLatest = (comment: Id, reply: Partial<Reply> = {}, more = 0) =>
    comments.change((rows) =>
      rows.map((row) => {
        if (row.comment._id !== comment) return row;
        const reply_count = Math.max(0, row.comment.reply_count + more);
        return { ...row, reply, comment: { ...row.comment, reply_count } };
      }),
    );

  const openReplies = (comment: Comment) =>
    navigation.navigate('Reply', {
      commentData: comment,
      from,
      showReply: true,
      refreshComment: (latest, more) => showLatest(comment._id, latest, more),
    });

  const add = async (text: string, tags: MentionTag[]) => {
    await subject.comment(postcard, text, tags);
    // Of a post's new comments the server tells every phone, of a video's none.
    if (subject.section) refreshCount(true, postcard);
  };

  const remove = async ({ _id }: Comment) => {
    comments.change((rows) => rows.filter(({ comment }) => comment._id !== _id));
    await subject.remove(_id);
    refreshCount(false, postcard);
  };

  const removeReply = async (reply: Remark, { _id, reply_count }: Comment) => {
    showLatest(_id, undefined, -1);
    await subject.remove(reply._id);
    if (reply_count === 1) return;
    const query = { postcard, comment: _id, page: 1, perPage: 1 };
    const [latest] = await ask(commentActions.listCommentReply, query);
    showLatest(_id, latest);
  };

  return (
    <Remarks
      remarks={comments}
      empty={Strings.comments.empty}
      section={subject.section}
      draft={`comment on ${postcard}`}
      add={add}
      remove={remove}
      removeReply={removeReply}
      openReplies={openReplies}
    />
  );
}

/** The home feed hears of every new comment. */
const useCount = (postcard: Id) =>
  useStore(
    ({ homeplate }) => homeplate.listFeeds.find(({ _id }) => _id === postcard)?.comment_count,
  );

/** Known once all of them are there. */
const countOf = ({ rows, hasMore }: { rows: CommentEntry[]; hasMore: boolean }) =>
  hasMore ? undefined : rows.length;
