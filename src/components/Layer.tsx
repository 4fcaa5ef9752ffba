import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Inert } from '../platform/inert';
import { colors } from '../theme/colors';

type LayerProps = { isInFront: boolean; children: ReactNode };

/**
 * One of several views that take turns in the same place, such as those of tabs. It is drawn when it first
 * comes to the front. Behind another one it keeps its state and its scroll position.
 */
export function Layer({ isInFront, children }: LayerProps) {
  const [isDrawn, setIsDrawn] = useState(isInFront);
  if (isInFront && !isDrawn) setIsDrawn(true);
  if (!isDrawn) return null;
  return (
    <View style={[styles.layer, isInFront && styles.front]}>
      <Inert isInert={!isInFront}>{children}</Inert>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 0, backgroundColor: colors.white },
  front: { zIndex: 1 },
});
