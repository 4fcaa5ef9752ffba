import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { getPostCardDetails } from '../../api/posts';
import { usePagedList, type PagedRows } from '../../components/lists/usePagedList';
import { isGone } from '../../services/failures';
import { useReduxStore, useStore } from '../../store/hooks';
import { usePostChanges } from '../../store/postChanges';
import { expectCommentCount } from '../../store/postUpdates';
import { result } from '../../store/request';
import type { CommentEntry, Id, MentionTag, Postcard } from '../../types/records';
import { useSayGone } from '../feed/useSayGone';
import { fetchCommentPage, useCommentUpdates } from './commentUpdates';
import type { Subject } from './subjects';

/** The comments on something, and how many there are: here, and wherever a post shows its count. */
export function useComments(postcard: Id, subject: Subject) {
  const navigation = useNavigation();
  const store = useReduxStore();
  const sayGone = useSayGone();

  const closeIfGone = (failure: unknown) => {
    if (subject.section || !isGone(failure) || !navigation.isFocused()) return;
    sayGone(postcard);
    navigation.goBack();
  };

  const counted = useRef<number>(undefined);
  const comments = usePagedList(
    async (page) => {
      const receiveCount = expectCommentCount(store, postcard);
      const answer = subject.list(postcard, page);
      answer.catch(closeIfGone);
      const { total, ...arrived } = await fetchCommentPage(page, answer);
      if (total !== undefined) counted.current = receiveCount(total);
      return arrived;
    },
    { keyOf: ({ comment }) => comment._id, renewOnFocus: true },
  );
  useCommentUpdates(comments.changeShown);

  // The next live event is taken for that of the own comment, after which the list is asked for anyway.
  const isOwnNext = useRef(false);
  const add = async (text: string, tags: MentionTag[]) => {
    isOwnNext.current = true;
    try {
      await subject.comment(postcard, text, tags);
    } catch (failure) {
      // It was somebody else’s.
      comments.renew();
      throw failure;
    } finally {
      isOwnNext.current = false;
    }
  };

  // Somebody else's new comment isn't listed yet, and an own one may have been counted twice.
  const heardOf = useHeardOf(postcard, subject);
  useEffect(() => {
    counted.current ??= heardOf;
    const isNews = heardOf !== counted.current;
    if (isNews && !isOwnNext.current) comments.renew();
    isOwnNext.current = false;
    // eslint-disable-next-line react-hooks/exhaustive-deps -- at each live event, once
  }, [heardOf]);

  return { comments, count: countOf(comments, heardOf), add };
}

/** A post knows how many there are, and hears of every new one. What the home feed lacks is asked for. */
function useHeardOf(postcard: Id, { section }: Subject) {
  const inFeed = useStore(
    ({ homeplate }) => homeplate.listFeeds.find(({ _id }) => _id === postcard)?.comment_count,
  );
  const [post, setPost] = useState<Postcard>();
  usePostChanges((change) => setPost((now) => now && (change([now])[0] ?? now)));

  const isMissing = !section && inFeed === undefined;
  useEffect(() => {
    if (!isMissing) return;
    getPostCardDetails(postcard).then(
      (reply) => setPost(result(reply)),
      () => {},
    );
  }, [isMissing, postcard]);
  return inFeed ?? post?.comment_count;
}

/** Once all of them are there, people can count them. Before, there are no fewer than they see. */
function countOf({ rows, hasMore }: PagedRows<CommentEntry>, heardOf?: number) {
  if (!hasMore) return rows.length;
  return heardOf === undefined ? undefined : Math.max(heardOf, rows.length);
}
