import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Around a picture that people zoom into. A phone keeps no more pixels of a picture than its place has, which
 * is a blur once enlarged. So its place is twice as large here, and drawn at half the size: enough for a sharp
 * look, and never more than a phone can draw.
 */
export const Oversampled = ({ children }: { children: ReactNode }) => (
  <View style={styles.double}>{children}</View>
);

const styles = StyleSheet.create({
  double: {
    position: 'absolute',
    top: '-50%',
    left: '-50%',
    width: '200%',
    height: '200%',
    transform: [{ scale: 0.5 }],
  },
});
