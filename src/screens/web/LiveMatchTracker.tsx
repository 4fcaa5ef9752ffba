/*
 * Shows a match in a web page whose address ends with the token and the match id. Token "abc" and
 * match 7 give "abc?matchId=7" after the endpoint.
 */
import { StyleSheet, View } from 'react-native';

import { WebPage } from '../../components/WebPage';
import { apiEndpoints } from '../../config/endpoints';
import { LIVE_MATCH_ID } from '../../config/settings';
import { colors } from '../../theme/colors';
import type { ScreenProps } from '../../types/screens';

/** One match as it happens: the one that the opener found to be live. */
export function LiveMatchTracker({ route }: ScreenProps<'LiveMatchTracker'>) {
  // Falls back when the params or the id are missing, but would keep an id of 0.
  const matchId = route.params?.matchId ?? LIVE_MATCH_ID;
  return (
    <View style={styles.page}>
      <WebPage
        url={(token) => `${apiEndpoints.lmtWidget}${token}?matchId=${matchId}`}
        title="Live match"
        isCached={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 15, backgroundColor: colors.white },
});
