import { StyleSheet, View } from 'react-native';

import { colors } from '../../theme/colors';
import { FindTeam } from './FindTeam';

/** The tab of the fan zones. */
export const Fanzone = () => (
  <View style={styles.page}>
    <FindTeam />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
