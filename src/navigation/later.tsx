import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Failure } from '../components/Failure';
import { lazyComponent, preloadComponents } from '../components/lazyComponent';
import { useOnReconnect } from '../components/useOnReconnect';
import { colors } from '../theme/colors';
import type { laterPages } from './laterPages';

preloadComponents(() =>
  import('./laterPages').then(({ laterPages, laterParts }) => ({ ...laterPages, ...laterParts })),
);

export const later = <Name extends keyof typeof laterPages>(name: Name) =>
  lazyComponent<(typeof laterPages)[Name]>(name, WaitingPage);

function WaitingPage({ hasFailed, tryAgain }: { hasFailed: boolean; tryAgain: () => void }) {
  useOnReconnect(hasFailed, tryAgain);
  return (
    <View style={styles.page}>
      {hasFailed ? (
        <Failure tryAgain={tryAgain} />
      ) : (
        <ActivityIndicator aria-label="Loading" size="large" color={colors.primary} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.white },
});
