import { useEffect, useState, type ComponentProps, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchBar } from '../../components/lists/SearchBars';
import { PageAboveKeyboard } from '../../platform/keyboard';
import { useFeature, type Feature } from '../features';
import { ChatList } from './ChatList';

/** How long somebody must have stopped typing, in milliseconds. */
const PAUSE = 500;

type SearchableChatListProps<Row> = Omit<
  ComponentProps<typeof ChatList<Row>>,
  'keyword' | 'renderRow'
> & {
  /** What the search field says. */
  searchFor: string;
  /** Whether there is one. */
  feature: Feature;
  /** Whoever has found something ends the search with it. */
  renderRow: (row: Row, endSearch: () => void) => ReactElement;
};

/** A list of the chat below a search field. */
export function SearchableChatList<Row>({
  searchFor,
  feature,
  renderRow,
  ...list
}: SearchableChatListProps<Row>) {
  const [typed, setTyped] = useState('');
  const [keyword, setKeyword] = useState('');
  useEffect(() => {
    const pause = setTimeout(() => setKeyword(typed.trim()), PAUSE);
    return () => clearTimeout(pause);
  }, [typed]);

  return (
    <PageAboveKeyboard style={styles.page}>
      {useFeature(feature) && (
        <View style={styles.search}>
          <SearchBar
            placeholder={searchFor}
            value={typed}
            onChangeText={setTyped}
            onClear={() => setTyped('')}
          />
        </View>
      )}
      <ChatList
        {...list}
        keyword={keyword}
        renderRow={(row) => renderRow(row, () => setTyped(''))}
      />
    </PageAboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { paddingHorizontal: 15, paddingBottom: 10 },
});
