import { usePagedList } from '../../components/lists/usePagedList';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { useCommentUpdates } from './commentUpdates';
import { CommentThread } from './CommentThread';
import { useReplies } from './useReplies';

/** All replies to one comment. */
export function CommentReply({ route }: ScreenProps<'Reply'>) {
  const { commentData: comment, from, showReply, refreshComment } = route.params;
  const { section, read, add, remove } = useReplies(from);
  const replies = usePagedList((page) => read(comment, page), { renewOnFocus: true });
  useCommentUpdates(replies.changeShown);

  return (
    <CommentThread
      comments={replies}
      empty={Strings.comments.noReplies}
      section={section}
      draft={showReply ? `reply to ${comment._id}` : undefined}
      returnTo={{ from: 'Comments', postcard: comment.post_id, fromParams: { from } }}
      add={(text, tags) => add(comment, text, tags).then(refreshComment)}
      remove={({ _id }) => remove(_id, comment).then(refreshComment)}
    />
  );
}
