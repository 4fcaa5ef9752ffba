import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ListCell } from '../../platform/listCell';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import { afterPaint } from '../afterPaint';
import { ErrorBoundary } from '../ErrorBoundary';
import { Failure, FailureInReach } from '../Failure';
import { Text } from '../Text';
import { ListEmptyComponent } from './ListEmptyComponent';
import { RefreshControl } from './RefreshControl';
import type { PagedRows } from './usePagedList';
import { useSteadyPlace } from './useSteadyPlace';
import { WhileShown } from './WhileShown';

type PagedListProps<Row> = Omit<PagedRows<Row>, 'refresh'> & {
  refresh: () => unknown;
  ref?: Ref<FlashListRef<Row>>;
  renderRow: (row: Row, index: number) => ReactElement | null;
  /** Scrolls away with the rows. It shows in every state of the list. */
  header?: ReactElement;
  /** Stands in while the first page is on its way. */
  placeholder?: ReactElement;
  /** Shows when the list holds nothing. */
  empty?: ReactElement;
  /** The rows that fill the first screen. They are drawn first, and so sooner; the others follow in steps. */
  firstRows?: number;
  /** How near the end the next page is asked for, in parts of the visible height. */
  endThreshold?: number;
} & Pick<
    FlashListProps<Row>,
    | 'numColumns'
    | 'masonry'
    | 'optimizeItemArrangement'
    | 'getItemType'
    | 'contentContainerStyle'
    | 'onScroll'
    | 'onScrollBeginDrag'
    | 'onCommitLayoutEffect'
    | 'style'
  >;

const spinner = (
  <ActivityIndicator aria-label="Loading" size="large" color={colors.primary} style={{ flex: 1 }} />
);

const nothingFound = <ListEmptyComponent icon="feedEmpty" title={Strings.searchStrings.noResult} />;

const locked = (
  <ListEmptyComponent
    icon="privateProfile"
    title={Strings.privateAccount}
    subTitle={Strings.privateAccountDesc}
  />
);

/** Draws a `usePagedList`: its rows, or what stands in their place. */
export const PagedList = <Row,>(props: PagedListProps<Row>) => (
  <WhileShown>
    <List {...props} />
  </WhileShown>
);

function List<Row>({
  ref,
  rows,
  keyOf,
  state,
  hasMore,
  isRefreshing,
  isLoadingMore,
  isMoreLost,
  loadMore,
  refresh,
  tryAgain,
  renew: _renew,
  change: _change,
  changeShown: _changeShown,
  renderRow,
  header,
  placeholder = spinner,
  empty = nothingFound,
  firstRows = Infinity,
  endThreshold = 0.5,
  contentContainerStyle,
  ...look
}: PagedListProps<Row>) {
  const list = useRef<FlashListRef<Row>>(null);
  useImperativeHandle(ref, () => list.current!);
  useSteadyPlace(list, rows, keyOf);

  // The library scrolls wrongly when a long list becomes a short one: so a refreshed list is built anew, and
  // begins at its top.
  const [last, setLast] = useState({ rows, isRefreshing, refreshes: 0 });
  if (last.rows !== rows || last.isRefreshing !== isRefreshing) {
    const isNew = last.isRefreshing && rows.map(keyOf).join() !== last.rows.map(keyOf).join();
    setLast({ rows, isRefreshing, refreshes: last.refreshes + Number(isNew) });
  }

  // Twice as many each time: from those that stand the list learns how many more the screen takes.
  const [limit, setLimit] = useState(firstRows);
  const isOpening = limit < Infinity;
  const { length } = rows;
  useEffect(() => {
    if (!isOpening || length === 0) return;
    afterPaint(() => setLimit(2 * limit < length ? 2 * limit : Infinity));
  }, [isOpening, limit, length]);
  const shown = isOpening ? rows.slice(0, limit) : rows;

  // Below a header the button would be off the screen.
  const isOutOfReach = Boolean(header) && state === 'failed';
  const emptyStates = {
    loading: placeholder,
    ready: empty,
    locked,
    failed: isOutOfReach ? undefined : <Failure tryAgain={tryAgain} />,
  };

  return (
    <>
      <FlashList
        key={last.refreshes}
        ref={list}
        data={state === 'locked' ? [] : shown}
        keyExtractor={keyOf}
        CellRendererComponent={ListCell}
        // A row that can't be drawn is left out. Its place is used again for others, which may show.
        renderItem={({ item, index }) => (
          <ErrorBoundary of={item}>
            <Drawn draw={() => renderRow(item, index)} />
          </ErrorBoundary>
        )}
        ListHeaderComponent={header}
        ListEmptyComponent={
          <View style={state === 'loading' ? styles.placeholder : styles.emptyState}>
            {emptyStates[state]}
          </View>
        }
        // Always of one height while pages follow: each change of it would report the end anew.
        ListFooterComponent={
          hasMore && rows.length > 0 ? (
            <View style={styles.footer}>
              {isLoadingMore && (
                <ActivityIndicator aria-label="Loading more" color={colors.primary} />
              )}
              {isMoreLost && (
                <Pressable role="button" onPress={tryAgain}>
                  <Text style={styles.tryAgain}>Try again</Text>
                </Pressable>
              )}
            </View>
          ) : undefined
        }
        onEndReached={isOpening ? undefined : loadMore}
        onEndReachedThreshold={endThreshold}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            tintColor={colors.primary}
          />
        }
        // A tap on a row found by a search is meant for the row, not for the keyboard.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, contentContainerStyle]}
        {...look}
      />
      {isOutOfReach && <FailureInReach tryAgain={tryAgain} />}
    </>
  );
}

/** A failure reaches a boundary only from a component below it. */
const Drawn = ({ draw }: { draw: () => ReactNode }) => draw();

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  // As high as the room that is left, however high the picture of what is to come.
  placeholder: { flexGrow: 1, height: 0, minHeight: 150, overflow: 'hidden' },
  emptyState: { flex: 1, justifyContent: 'center' },
  footer: { height: 60, alignItems: 'center', justifyContent: 'center' },
  tryAgain: { fontFamily: font.semiBold, fontSize: fontSize.average, color: colors.secondary },
});
