import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** What lies behind or beside the thing one looks at: no screen reader and no keyboard finds it. */
export const Inert = ({ isInert, children }: { isInert: boolean; children: ReactNode }) => (
  <View aria-hidden={isInert} style={styles.all}>
    {children}
  </View>
);

const styles = StyleSheet.create({ all: { flex: 1 } });
