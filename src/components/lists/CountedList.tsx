import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Text } from '../Text';
import { PagedList } from './PagedList';
import type { PagedRows } from './usePagedList';

type CountedListProps<Row> = PagedRows<Row> & {
  /** Stands before their number. */
  total: string;
  /** The words for an empty list. */
  none: string;
  renderRow: (row: Row) => ReactElement;
};

/** The content of a `CardWindow` that says how many there are, and shows each of them. */
export const CountedList = <Row,>({ total, none, ...list }: CountedListProps<Row>) => (
  <View style={styles.list}>
    {list.state === 'ready' && <Text style={styles.total}>{`${total} ${list.rows.length}`}</Text>}
    <PagedList {...list} empty={<Text style={styles.none}>{none}</Text>} />
  </View>
);

const styles = StyleSheet.create({
  list: { height: 320, flexShrink: 1 },
  total: {
    paddingHorizontal: 20,
    paddingBottom: 8,
    color: colors.black3,
    fontFamily: font.medium,
    fontSize: fontSize.average,
  },
  none: {
    textAlign: 'center',
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
});
