import { useEffect, useLayoutEffect, useRef } from 'react';

import { usePagedList } from '../../components/lists/usePagedList';
import { isGone } from '../../services/failures';
import { useAsk, useDispatch, useReduxStore, useStore } from '../../store/hooks';
import { postChanges } from '../../store/postChanges';
import { Strings } from '../../theme/strings';
import type { Comment, CommentEntry, Id, MentionTag } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { useSayGone } from '../feed/useSayGone';
import { carryOut, readPage, useRemarkChanges, without } from './remarkChanges';
import { Remarks } from './Remarks';
import { subjectOf } from './subjects';
import { useReplies } from './useReplies';

/** What people say about a post or a short video. */
export function Comments({ route, navigation }: ScreenProps<'Comments'>) {
  const { postcard, from } = route.params;
  const dispatch = useDispatch();
  const { getState } = useReduxStore();
  const ask = useAsk();
  const subject = subjectOf(from, ask);
  const replies = useReplies(from);
  const sayGone = useSayGone();
  const closeIfGone = (failure: unknown) => {
    if (subject.section || !isGone(failure) || !navigation.isFocused()) return;
    sayGone(postcard);
    navigation.goBack();
  };

  /** Known once all of them have come. */
  const total = useRef<number>(undefined);
  const comments = usePagedList(
    async (page) => {
      const answer = subject.list(postcard, page);
      answer.catch(closeIfGone);
      const arrived = await readPage(page, answer);
      const count = arrived.total;
      if (count !== undefined) {
        total.current = count;
        dispatch(postChanges.commentsCounted({ feed_id: postcard, count }));
      }
      return arrived;
    },
    { keyOf: ({ comment }) => comment._id, renewOnFocus: true },
  );
  useRemarkChanges(comments.change);
  const {
    refreshCount = (isIncrement, feed_id) =>
      dispatch(postChanges.changeCommentCount({ feed_id, isIncrement })),
  } = route.params;

  const heardOf = useCount(postcard);
  const count = heardOf ?? countOf(comments);
  const title = count ? `Comments (${count})` : 'Comments';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // Somebody else's new comment isn't listed yet, and an own one may have been counted twice.
  useEffect(() => {
    const isNews = total.current !== undefined && heardOf !== total.current;
    if (isNews && navigation.isFocused() && !getState().comments.isAdding) comments.renew();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- at each live event, once
  }, [heardOf]);

  const openReplies = (comment: Comment) =>
    navigation.navigate('Reply', {
      commentData: comment,
      from,
      showReply: true,
      // Behind another page the list waits: coming back renews it.
      refreshComment: () => void (navigation.isFocused() && comments.renew()),
    });

  const add = async (text: string, tags: MentionTag[]) => {
    await subject.comment(postcard, text, tags);
    // Of a post's new comments the server tells every phone, of a video's none.
    if (subject.section) refreshCount(true, postcard);
  };

  const remove = async ({ _id }: Comment) => {
    await carryOut(without(_id), subject.remove(_id));
    refreshCount(false, postcard);
  };

  return (
    <Remarks
      remarks={comments}
      empty={Strings.comments.empty}
      section={subject.section}
      draft={`comment on ${postcard}`}
      add={add}
      remove={remove}
      removeReply={replies.remove}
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
