import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { afterPaint } from '../../components/afterPaint';
import { laterPart } from '../../components/later';
import { ListEmptyComponent } from '../../components/ListEmptyComponent';
import { askToLogIn } from '../../components/LoginPrompt';
import { PagedList } from '../../components/PagedList';
import { ScoreCardPlaceHolder } from '../../components/ScoreCardTicker';
import { FeedShimmer } from '../../components/Shimmers';
import { Text } from '../../components/Text';
import { useShownTicker } from '../../components/useShownTicker';
import { Pressable } from '../../platform/pressable';
import { announceFirstScreen } from '../../services/firstScreen';
import { openPage } from '../../services/navigation';
import { useIsSignedIn, useStore } from '../../store/hooks';
import { resetNewPostcardFlag, togglePostCooking } from '../../store/postCard';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { Postcard } from '../../types/records';
import type { Tabs } from '../../types/routes';
import { PostNotificationBadge } from '../post/PostNotificationBadge';
import { PostUploadProgressView } from '../post/PostUploadProgressView';
import { FeedCard } from '../feed/FeedCard';
import { HomeSections } from './HomeSections';
import type { PostMenu as Menu } from '../feed/PostMenu';
import { useCardHost } from '../feed/useCardHost';
import { useFromTheTop } from '../feed/useFromTheTop';
import { useHomeFeed } from './useHomeFeed';
import { useHomeNews } from './useHomeNews';
import { usePushTaps } from './usePushTaps';
import { useStepAside } from '../feed/useStepAside';
import { useUnreadChats } from './useUnreadChats';
import { useVisit } from './useVisit';

const PostMenu = laterPart<typeof Menu>('PostMenu');

/** A notice of a new post refreshes the feed, but not more often than this, in milliseconds. */
const REFRESH_PAUSE = 2000;

/** So long the rest of the app waits for the first posts, in milliseconds. */
const FEED_PATIENCE = 1000;

/** The first tab: the scores, the news, and what fans have to say. */
export function NewHomePlate() {
  useShownTicker();
  useVisit();
  useUnreadChats();
  usePushTaps();
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isSignedIn = useIsSignedIn();
  const feed = useHomeFeed();
  const { loadNews, loadZones, ...sections } = useHomeNews();
  const isCooking = useStore(({ postCard }) => postCard.postCooking);
  const [menuOf, setMenuOf] = useState<Postcard>();
  const list = useRef<FlashListRef<Postcard>>(null);
  const compose = useStepAside(list);

  const fromTheTop = useFromTheTop(list);
  const lastRefresh = useRef(0);
  const refresh = () => {
    lastRefresh.current = Date.now();
    loadNews();
    loadZones();
    // Elsewhere the notice waits until the person is back.
    if (navigation.isFocused()) {
      dispatch(togglePostCooking(false));
      dispatch(resetNewPostcardFlag());
    }
    return fromTheTop(feed.refresh);
  };
  const notice = useNewPostNotice(refresh, lastRefresh);
  useTabPress(refresh);

  const host = useCardHost({
    openMenu: isSignedIn ? setMenuOf : () => askToLogIn(),
    refreshPage: refresh,
  });
  const renderPost = useCallback((post: Postcard) => <FeedCard post={post} host={host} />, [host]);

  const stands = feed.state !== 'loading';
  useEffect(() => {
    if (stands) afterPaint(announceFirstScreen);
    else {
      const patience = setTimeout(announceFirstScreen, FEED_PATIENCE);
      return () => clearTimeout(patience);
    }
  }, [stands]);

  return (
    <View style={styles.page}>
      <ScoreCardPlaceHolder />
      {isCooking && <PostUploadProgressView />}
      <View style={styles.page}>
        {notice && <PostNotificationBadge message={notice} onPress={refresh} />}
        <PagedList
          {...feed}
          ref={list}
          refresh={refresh}
          renderRow={renderPost}
          getItemType={kindOf}
          header={<HomeSections {...sections} />}
          placeholder={<FeedShimmer />}
          empty={<ListEmptyComponent icon="feedEmpty" title={Strings.noFeed} />}
          firstRows={1}
          endThreshold={2}
          contentContainerStyle={styles.feed}
          onScroll={compose.onScroll}
          onContentSizeChange={compose.onContentSizeChange}
        />
        <Animated.View style={[styles.corner, compose.style]}>
          <Pressable
            role="button"
            aria-label="New post"
            onPress={
              host.askToLogIn ?? (() => openPage('AddPost', { type: '', refreshPage: refresh }))
            }
            style={styles.compose}
          >
            <Text style={styles.plus}>+</Text>
          </Pressable>
        </Animated.View>
      </View>
      <PostMenu post={menuOf} close={() => setMenuOf(undefined)} refresh={refresh} />
    </View>
  );
}

/** A row that leaves the screen is used again for a post of the same kind. */
const kindOf = ({ shared_postcard, medias_type, medias }: Postcard) =>
  shared_postcard ? 'share' : medias_type || (medias?.length ? 'media' : 'text');

/** The words that the person's new post is ready. It comes in as soon as the page is in front. */
function useNewPostNotice(refresh: () => void, lastRefresh: RefObject<number>) {
  const isFocused = useIsFocused();
  const isReady = useStore(({ postCard }) => postCard.newPostFlag);
  const message = useStore(({ postCard }) => postCard.newPostMsg);
  const refreshNow = useEffectEvent(refresh);

  const isShown = isReady && isFocused;
  useEffect(() => {
    if (!isShown) return;
    const due = setTimeout(
      () => refreshNow(),
      // Before the first refresh this would be a huge negative number, which browsers read as weeks.
      Math.max(0, lastRefresh.current + REFRESH_PAUSE - Date.now()),
    );
    return () => clearTimeout(due);
  }, [isShown, lastRefresh]);
  return isShown ? message : undefined;
}

/** A press on the tab that is open already. */
function useTabPress(refresh: () => void) {
  const navigation = useNavigation();
  const press = useEffectEvent(() => {
    if (navigation.isFocused()) refresh();
  });
  useEffect(
    () =>
      navigation.getParent<BottomTabNavigationProp<Tabs>>()?.addListener('tabPress', () => press()),
    [navigation],
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The last post must clear the button.
  feed: { paddingBottom: 70 },
  corner: { position: 'absolute', right: 15, bottom: 15 },
  compose: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: colors.primary,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.3)',
  },
  plus: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.largest },
});
