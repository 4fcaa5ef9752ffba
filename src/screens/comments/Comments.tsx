import { useLayoutEffect } from 'react';

import { useRequest, useDispatch } from '../../store/hooks';
import { postChanges } from '../../store/postChanges';
import { Strings } from '../../theme/strings';
import type { Comment, MentionTag } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { updateComments, without } from './commentUpdates';
import { CommentThread } from './CommentThread';
import { subjectOf } from './subjects';
import { useComments } from './useComments';
import { useReplies } from './useReplies';

/** What people say about a post or a short video. */
export function Comments({ route, navigation }: ScreenProps<'Comments'>) {
  const dispatch = useDispatch();
  const {
    postcard,
    from,
    refreshCount = (isIncrement, feed_id) =>
      dispatch(postChanges.changeCommentCount({ feed_id, isIncrement })),
  } = route.params;
  const ask = useRequest();
  const subject = subjectOf(from, ask);
  const replies = useReplies(from);
  const { comments, count, add } = useComments(postcard, subject);

  const title = count ? `Comments (${count})` : 'Comments';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const openReplies = (comment: Comment) =>
    navigation.navigate('Reply', {
      commentData: comment,
      from,
      showReply: true,
      refreshComment: () => void comments.renew(),
    });

  const addAndCount = async (text: string, tags: MentionTag[]) => {
    await add(text, tags);
    // Of a post's new comments the server tells every phone, of a video's none.
    if (subject.section) refreshCount(true, postcard);
  };

  const remove = async ({ _id }: Comment) => {
    await updateComments(without(_id), subject.remove(_id));
    refreshCount(false, postcard);
  };

  return (
    <CommentThread
      comments={comments}
      empty={Strings.comments.empty}
      section={subject.section}
      draft={`comment on ${postcard}`}
      add={addAndCount}
      remove={remove}
      removeReply={replies.remove}
      openReplies={openReplies}
    />
  );
}
