/*
 * Fills the page with a team's schedule from the web, at the address `scheduleAddress` makes of
 * the team in the route. Without an address a message takes its place.
 */
import { StyleSheet, View } from 'react-native';

import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { WebPage } from '../../components/WebPage';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { scheduleAddress } from './scheduleAddress';

/** A team's games on a page of their own. */
export function ScheduleList({ route }: ScreenProps<'ScheduleList'>) {
  // `TeamProfile` shows its link to this page only when the same function gives an address.
  const address = scheduleAddress(route.params.teamDetail);
  return (
    <View style={styles.page}>
      {address ? (
        <WebPage url={address} title="Team schedule" isCached={false} />
      ) : (
        <ListEmptyComponent title={Strings.noScheduleFound} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 15, backgroundColor: colors.white },
});
