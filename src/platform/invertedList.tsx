import type { ReactElement, RefObject } from 'react';
import { FlatList, StyleSheet } from 'react-native';

export type InvertedListHandle = {
  scrollToOffset: (to: { offset: number; animated: boolean }) => void;
};

export type InvertedListProps<Item> = {
  ref: RefObject<InvertedListHandle | null>;
  /** The lowest row first. */
  data: Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (row: { item: Item; index: number }) => ReactElement;
  /** Below the lowest row. */
  below?: ReactElement;
  /** Above the highest. */
  above: ReactElement;
  /** Where the rows don't fill the list, they stand at its top. */
  beginsAtTop: boolean;
  /**
   * Is told how many points lie below what shows. A browser also tells whether the reader has moved, or only
   * the list, to make room for a row.
   */
  onScroll: (offset: number, hasReaderMoved?: boolean) => void;
  onEndReached: () => void;
};

/** A list that begins at its lower end. Whoever reads further up keeps their place as rows arrive. */
export function InvertedList<Item>({
  ref,
  below,
  above,
  beginsAtTop,
  onScroll,
  ...rest
}: InvertedListProps<Item>) {
  return (
    <FlatList
      {...rest}
      ref={ref as RefObject<FlatList<Item> | null>}
      inverted
      ListHeaderComponent={below}
      ListFooterComponent={above}
      onEndReachedThreshold={1}
      // Two screens above and two below. Drawn as far as usual, a long conversation scrolls haltingly.
      windowSize={5}
      maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
      scrollEventThrottle={16}
      bounces={false}
      contentContainerStyle={beginsAtTop && styles.fromTop}
      keyboardShouldPersistTaps="handled"
    />
  );
}

const styles = StyleSheet.create({
  // The list stands on its head: its lower edge is the upper one.
  fromTop: { flexGrow: 1, justifyContent: 'flex-end' },
});
