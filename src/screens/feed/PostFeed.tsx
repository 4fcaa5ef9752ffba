import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import {
  useCallback,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactElement,
  type RefObject,
} from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { lazyComponent } from '../../components/lazyComponent';
import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { PagedList } from '../../components/lists/PagedList';
import { FeedShimmer } from '../../components/lists/firstShimmers';
import type { PagedRows } from '../../components/lists/usePagedList';
import { useDispatch, useIsSignedIn, useStore } from '../../store/hooks';
import { resetNewPostcardFlag } from '../../store/postCard';
import { usePostChanges } from '../../store/postChanges';
import type { Id, Postcard } from '../../types/records';
import type { TabPages } from '../../types/routes';
import { PostNotificationBadge } from '../post/PostNotificationBadge';
import { PostUploadProgressView } from '../post/PostUploadProgressView';
import { FeedCard } from './FeedCard';
import { NewPostButton } from './NewPostButton';
import type { PostMenu as Menu } from './PostMenu';
import { placeOf, type PostPlace } from './postPlaces';
import { useCardHost } from './useCardHost';
import { useRefreshFromTop } from './useRefreshFromTop';
import { useHideOnScroll } from './useHideOnScroll';

const PostMenu = lazyComponent<typeof Menu>('PostMenu');

/** A notice of a new post refreshes the feed, but not more often than this, in milliseconds. */
const REFRESH_PAUSE = 2000;

type PostFeedProps = {
  /** From `usePagedList`: it knows where the posts come from and when they end. */
  feed: PagedRows<Postcard>;
  place: PostPlace;
  /** All that stands above the posts and scrolls away with them. */
  header: ReactElement;
  /** Stands in for the posts when there are none. */
  empty: ReactElement;
  /** Renews what else the page shows, whenever the feed starts anew. */
  renew?: () => void;
  /** Where "+" posts to. Without it there is no such button. */
  newPost?: { zone_id?: Id };
  /** Without it the person's locker room opens. */
  openUser?: (username: string) => void;
  firstRows?: number;
};

/** The posts of a place, with all that can be done with them. */
export function PostFeed({ feed, place, renew, newPost, openUser, ...look }: PostFeedProps) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isSignedIn = useIsSignedIn();
  const isCooking = useStore(({ postCard }) => postCard.postCooking);
  const [menuOf, setMenuOf] = useState<Postcard>();
  const [reportsOf, setReportsOf] = useState<Postcard>();
  const list = useRef<FlashListRef<Postcard>>(null);
  const compose = useHideOnScroll(list);

  const fromTheTop = useRefreshFromTop(list);
  const lastRefresh = useRef(0);
  const refresh = () => {
    lastRefresh.current = Date.now();
    renew?.();
    // Elsewhere the notice waits until the person is back.
    if (navigation.isFocused()) dispatch(resetNewPostcardFlag());
    return fromTheTop(feed.refresh);
  };
  // Where not one post has come, the rest of the page is likely to be missing, too.
  const tryAgain = () => {
    if (feed.state === 'failed') renew?.();
    feed.tryAgain();
  };
  const notice = useNewPostNotice(refresh, lastRefresh, newPost !== undefined);
  useTabPress(refresh);

  const host = useCardHost({
    openMenu: isSignedIn ? setMenuOf : () => askToLogIn(),
    openReports: placeOf(place).hasFlag ? setReportsOf : undefined,
    openUser,
    refreshPage: refresh,
  });
  usePostChanges(feed.changeShown);

  const closeMenu = () => {
    setMenuOf(undefined);
    setReportsOf(undefined);
  };

  const renderPost = useCallback((post: Postcard) => <FeedCard post={post} host={host} />, [host]);

  return (
    <>
      {isCooking && <PostUploadProgressView message={placeOf(place).uploading} />}
      <View style={styles.page}>
        {notice && <PostNotificationBadge message={notice} onPress={refresh} />}
        <PagedList
          {...feed}
          {...look}
          ref={list}
          refresh={refresh}
          tryAgain={tryAgain}
          renderRow={renderPost}
          getItemType={kindOf}
          placeholder={<FeedShimmer />}
          endThreshold={2}
          contentContainerStyle={styles.feed}
          onScroll={compose.onScroll}
          onCommitLayoutEffect={compose.onCommitLayoutEffect}
        />
        {newPost && (
          <Animated.View style={[styles.corner, compose.style]} onFocus={compose.onFocus}>
            <NewPostButton {...newPost} />
          </Animated.View>
        )}
      </View>
      <PostMenu post={menuOf} reportsOf={reportsOf} place={place} close={closeMenu} />
    </>
  );
}

/** A row that leaves the screen is used again for a post of the same kind. */
const kindOf = ({ shared_postcard, medias_type, medias }: Postcard) =>
  shared_postcard ? 'share' : medias_type || (medias?.length ? 'media' : 'text');

/**
 * The words that the person's new post is ready. It comes in as soon as the page is in front. Where one
 * posts oneself that holds, too, if another page has brought it in meanwhile.
 */
function useNewPostNotice(
  refresh: () => void,
  lastRefresh: RefObject<number>,
  isPostedTo: boolean,
) {
  const isFocused = useIsFocused();
  const isAnnounced = useStore(({ postCard }) => postCard.newPostFlag);
  const [isMissing, setIsMissing] = useState(false);
  if (isAnnounced && isPostedTo && !isMissing) setIsMissing(true);
  const message = useStore(({ postCard }) => postCard.newPostMsg);
  const refreshNow = useEffectEvent(refresh);

  const isShown = (isAnnounced || isMissing) && isFocused;
  useEffect(() => {
    if (!isShown) return;
    const due = setTimeout(
      () => {
        refreshNow();
        setIsMissing(false);
      },
      // Before the first refresh this would be a huge negative number, which browsers read as weeks.
      Math.max(0, lastRefresh.current + REFRESH_PAUSE - Date.now()),
    );
    return () => clearTimeout(due);
  }, [isShown, lastRefresh]);
  return isShown ? message : undefined;
}

/** A press on the tab that is open already. */
function useTabPress(refresh: () => void) {
  const navigation = useNavigation<BottomTabNavigationProp<TabPages>>();
  const press = useEffectEvent(() => {
    if (navigation.isFocused()) refresh();
  });
  useEffect(() => navigation.addListener('tabPress', () => press()), [navigation]);
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The last post must clear the button.
  feed: { paddingBottom: 70 },
  corner: { position: 'absolute', right: 15, bottom: 15 },
});
