import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScoreCardPlaceHolder } from '../../components/ticker/ScoreCardTicker';
import { colors } from '../../theme/colors';

/** A page of the maker's site, with the live scores above it. */
export function WidgetPage({ children }: { children: ReactNode }) {
  return (
    <View style={styles.page}>
      <ScoreCardPlaceHolder />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
