/*
 * Shows the players handed over in the route as a scrolling grid and asks the server for nothing.
 * `TeamProfile` opens it with the rows it has already loaded.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../../theme/colors';
import type { ScreenProps } from '../../types/screens';
import { PlayerGrid } from './PlayerGrid';

/** All players of a team. */
export function PlayersList({ route }: ScreenProps<'PlayersList'>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 20 }]}
    >
      <PlayerGrid players={route.params.profileDatas} />
    </ScrollView>
  );
}

/**
 * On a page 390 wide, the padding leaves 350 for two cards of 165, so 20 between them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingTop: 20, paddingHorizontal: 20 },
});
