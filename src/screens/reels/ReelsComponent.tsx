import { useDrawerStatus } from '@react-navigation/drawer';
import { useIsFocused } from '@react-navigation/native';
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  ActivityIndicator,
  FlatList,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type ViewStyle,
  type ViewToken,
} from 'react-native';

import { RefreshControl } from '../../components/lists/RefreshControl';
import { Box } from '../../platform/box';
import { useDispatch } from '../../store/hooks';
import { varnoTvActions } from '../../store/varnoTv';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import type { TvVideo } from '../../types/records';
import type { MainPages } from '../../types/routes';
import { NetworkFailureComponent } from './NetworkFailureComponent';
import { SingleReel } from './SingleReel';
import { usePlayers } from './usePlayers';
import { useReels } from './useReels';

const HALF_SEEN = { itemVisiblePercentThreshold: 50 };
/** So many are drawn at first. The list never lets them go. */
const FIRST = 2;
/** Further up, a reel forgets where it was. */
const REMEMBERED = 5;

/** One reel fills the screen, and a swipe brings the next. */
export function ReelsComponent({ item }: MainPages['ReelView']) {
  const { reels, ...list } = useReels(item);
  const [current, setCurrent] = useState(0);
  const { holdsPlayer, hasStarted, onSettled } = usePlayers(current, reels.length);
  const isFocused = useIsFocused();
  const isUnderMenu = useDrawerStatus() === 'open';
  const isInFront = isFocused && !isUnderMenu;

  const follow = useCallback(({ viewableItems: [first] }: { viewableItems: ViewToken[] }) => {
    if (first) setCurrent(first.index ?? 0);
  }, []);

  // Below the last reel lies the place of those that are on their way. It is a new one each time:
  // a browser would stay with the old one, and pass by the reels that have come.
  const { hasMore } = list;
  const places = useMemo(
    () => (hasMore ? [...reels, { _id: `after ${reels.length}` } as TvVideo] : reels),
    [hasMore, reels],
  );

  const dispatch = useDispatch();
  const shown = reels[current]?._id;
  useEffect(() => {
    if (shown) dispatch(varnoTvActions.addViewerCount({ varnotvId: shown }));
  }, [dispatch, shown]);

  // A turned phone goes on with the same reel.
  const pager = useRef<FlatList>(null);
  const [height, setHeight] = useState(Dimension.height);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height > 0) setHeight(layout.height);
  };
  const stay = useEffectEvent(() =>
    pager.current?.scrollToOffset({ offset: current * height, animated: false }),
  );
  useEffect(() => stay(), [height]);

  const latest = useRef(list);
  useEffect(() => void (latest.current = list));
  const { isRefreshing } = list;
  // A swipe draws the reels anew, but not the list.
  const pages = useMemo(
    () => (
      <FlatList
        ref={pager}
        data={places}
        keyExtractor={({ _id }) => _id}
        pagingEnabled
        showsVerticalScrollIndicator={false}
        getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
        initialNumToRender={FIRST}
        // Those that keep their state. At first their stills would hold up the video.
        windowSize={hasStarted ? 2 * REMEMBERED + 1 : 3}
        viewabilityConfig={HALF_SEEN}
        onViewableItemsChanged={follow}
        onEndReached={() => latest.current.loadMore()}
        onEndReachedThreshold={3}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={() => latest.current.refresh()}
            tintColor={colors.white}
          />
        }
        renderItem={({ item: reel, index }) => <PagerRow reel={reel} index={index} />}
      />
    ),
    [places, height, hasStarted, follow, isRefreshing],
  );

  return (
    <View style={styles.page} onLayout={measure}>
      <Pager
        value={{ ...list, count: reels.length, current, isInFront, height, holdsPlayer, onSettled }}
      >
        {pages}
      </Pager>
    </View>
  );
}

type PagerState = Pick<ReturnType<typeof useReels>, 'isMoreLost' | 'state' | 'tryAgain'> &
  Pick<ReturnType<typeof usePlayers>, 'holdsPlayer' | 'onSettled'> & {
    count: number;
    current: number;
    isInFront: boolean;
    height: number;
  };

/** What the rows need to know of the others. */
const Pager = createContext<PagerState | undefined>(undefined);

/** A reel or, below the last one, the place of those that are on their way. */
function PagerRow({ reel, index }: { reel: TvVideo; index: number }) {
  const pager = useContext(Pager)!;
  const { current, height, onSettled } = pager;
  return (
    <Box style={styles.oneASwipe}>
      {index < pager.count ? (
        <SingleReel
          key={String(index < FIRST && index < current - REMEMBERED)}
          {...{ index, height, onSettled }}
          item={reel}
          isCurrent={index === current && pager.isInFront}
          holdsPlayer={pager.holdsPlayer(index)}
        />
      ) : (
        <View style={[styles.more, { height }]}>
          {pager.isMoreLost || pager.state === 'failed' ? (
            <NetworkFailureComponent refreshPress={pager.tryAgain} />
          ) : (
            <ActivityIndicator
              aria-label="Loading more"
              size="large"
              color={colors.white}
              // Turning out of sight, it would cost each frame of the videos before it.
              animating={index <= current + 1}
            />
          )}
        </View>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Without it a browser passes two reels at a brisk swipe. Phones don't know it and don't need it.
  oneASwipe: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
  more: { justifyContent: 'center' },
});
