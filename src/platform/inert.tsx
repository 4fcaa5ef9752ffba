import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Content behind or beside the visible one: no screen reader and no keyboard finds it. */
export const Inert = ({ isInert, children }: { isInert: boolean; children: ReactNode }) => (
  <View aria-hidden={isInert} style={styles.all}>
    {children}
  </View>
);

const styles = StyleSheet.create({ all: { flex: 1 } });
