import { useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, type RefreshControlProps } from 'react-native';

import { Box } from '../../platform/box';
import { Draggable } from '../../platform/drag';

const ROOM = 60;

/**
 * Browsers know no pull to refresh, and the toolkit's control does nothing there.
 * This one is given the list as its child: it watches the drag and pushes the list down.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  tintColor,
  style,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const [pulled, setPulled] = useState(0);
  const settle = (way: number) => {
    setPulled(0);
    if (way / 2 >= ROOM) onRefresh?.();
  };

  const room = refreshing ? ROOM : pulled;
  return (
    <Draggable
      direction="down"
      onMove={(way) => setPulled(Math.min(ROOM, Math.max(0, way / 2)))}
      onEnd={settle}
      style={[style, styles.frame]}
    >
      <Box style={[styles.room, { height: room }]}>
        {room > 0 && (
          <ActivityIndicator aria-label="Refreshing" animating={refreshing} color={tintColor} />
        )}
      </Box>
      {children}
    </Draggable>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  room: { justifyContent: 'center' },
});
