import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { afterPaint } from '../../components/afterPaint';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { CommentShimmer } from '../../components/lists/Shimmers';
import type { PagedRows } from '../../components/lists/usePagedList';
import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { useAsyncAction } from '../../components/useAsyncAction';
import { PRESS_THROTTLE, useThrottledPress } from '../../components/useThrottledPress';
import { PageAboveKeyboard } from '../../platform/keyboard';
import { enqueue } from '../../services/requestQueue';
import { commentActions, type CommentsAction } from '../../store/comments';
import { useActionListener, useRequest, useIsSignedIn, useUserId } from '../../store/hooks';
import { Strings } from '../../theme/strings';
import type { Comment, CommentEntry, Id, MentionTag, CommentOrReply } from '../../types/records';
import type { ReturnTo } from '../../types/routes';
import { useOpenPerson } from '../people/useOpenPerson';
import { CommentCard, type CommentHost } from './CommentCard';
import { CommentInput } from './CommentInput';
import { useInPages } from './inPages';
import { updateComments, liked } from './commentUpdates';
import { useDeleteMenu } from './useDeleteMenu';

type CommentThreadProps = {
  /** Newest first. */
  comments: PagedRows<CommentEntry>;
  /** Says that there are none. */
  empty: string;
  /** Goes along with a like. */
  section?: 'varnotv';
  /** What somebody writes is kept under this name. Without it, nobody writes. */
  draft?: string;
  /** Where a guest's log-in leads back to: to the page in front, unless told otherwise. */
  returnTo?: ReturnTo;
  add: (text: string, tags: MentionTag[]) => Promise<unknown>;
  remove: (comment: Comment) => Promise<unknown>;
  removeReply?: (reply: Id, comment: Comment) => Promise<unknown>;
  openReplies?: (comment: Comment) => void;
};

/** Before a lost list is asked for again, in milliseconds. It gets longer each time. */
const FIRST_PAUSE = 500;
const LAST_PAUSE = 10_000;

/** What people have said, and a field to join in. */
export function CommentThread({
  comments,
  empty,
  section,
  draft,
  returnTo,
  add,
  remove,
  removeReply,
  openReplies,
}: CommentThreadProps) {
  const navigation = useNavigation();
  const ask = useRequest();
  const viewer = useUserId();
  const stopGuest = useIsSignedIn() ? undefined : () => askToLogIn(returnTo);
  const { menu, open: openMenu } = useDeleteMenu();
  const { run } = useAsyncAction();

  const rows = useInPages(comments);
  const list = useRef<FlashListRef<CommentEntry>>(null);

  // An own comment may come to lie anywhere in the first page: one is led there.
  const newest = comments.rows.at(0);
  const isOwnOnItsWay = useRef(false);
  useEffect(() => {
    if (!isOwnOnItsWay.current || !newest) return;
    isOwnOnItsWay.current = false;
    const index = rows.indexOf(newest);
    afterPaint(() => list.current?.scrollToIndex({ index, animated: true, viewPosition: 1 }));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- for each that comes, once
  }, [newest?.comment._id]);

  // What the server has taken but doesn't show, people would send again.
  const showSent = async () => {
    for (let pause = FIRST_PAUSE; pause < LAST_PAUSE; pause *= 2) {
      const outcome = await comments.renew();
      if (outcome === 'arrived' || !navigation.isFocused()) return;
      await new Promise((isOver) => setTimeout(isOver, pause));
    }
  };

  const isSending = useRef(false);
  const send = async (text: string, tags: MentionTag[]) => {
    isSending.current = true;
    try {
      await add(text, tags);
      isOwnOnItsWay.current = true;
      await showSent();
    } finally {
      isSending.current = false;
    }
  };

  // Something else has just arrived: sent on the last visit to this page, or from one that has closed.
  useActionListener((action) => {
    const hasEnded = action.type === 'SENDING_COMMENT' && !(action as CommentsAction).sending;
    if (hasEnded && !isSending.current) showSent();
  });

  const like = ({ _id: comment, is_liked }: CommentOrReply) => {
    const { likePostComment, unlikePostComment } = commentActions;
    const request = is_liked ? unlikePostComment : likePostComment;
    const told = enqueue(comment, () => ask(request, { comment, section }));
    updateComments(liked(comment, !is_liked), told).catch(() => {});
  };

  const openPerson = useOpenPerson();
  const openPersonOnce = useThrottledPress(openPerson, PRESS_THROTTLE.page);

  const host: CommentHost = {
    viewer,
    like: stopGuest ?? like,
    openUser: stopGuest ?? (openPerson && openPersonOnce),
    openMenu: (comment, reply) =>
      openMenu(() => {
        run(async () => {
          // What is gone stays gone here, whatever the server says.
          await (reply ? removeReply?.(reply._id, comment) : remove(comment))?.catch(() => {});
        });
      }),
    openReplies,
  };

  return (
    <PageAboveKeyboard style={styles.page}>
      <PagedList
        {...comments}
        ref={list}
        rows={rows}
        renderRow={(entry) => <CommentCard entry={entry} host={host} />}
        placeholder={<CommentShimmer />}
        empty={
          <ListEmptyComponent
            icon="feedEmpty"
            title={empty}
            subTitle={Strings.comments.beTheFirst}
          />
        }
      />
      {draft && <CommentInput place={draft} stopGuest={stopGuest} onSend={send} />}
      {menu}
    </PageAboveKeyboard>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
