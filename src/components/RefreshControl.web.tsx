import { useRef, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View, type RefreshControlProps } from 'react-native';

import { useDrag } from './useDrag';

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
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);

  const isAtTop = () => !(frame.current as unknown as HTMLElement).lastElementChild?.scrollTop;
  const drag = useDrag({
    wants: ({ dx, dy }) => dy > 10 && dy > 2 * Math.abs(dx) && isAtTop(),
    onMove: ({ dy }) => setPulled(Math.min(ROOM, Math.max(0, dy / 2))),
    onEnd: (way) => {
      setPulled(0);
      if (way && way.dy / 2 >= ROOM) onRefresh?.();
    },
  });

  const room = refreshing ? ROOM : pulled;
  return (
    <View ref={frame} style={[style, styles.frame]} {...drag}>
      <View style={[styles.room, { height: room }]}>
        {room > 0 && (
          <ActivityIndicator aria-label="Refreshing" animating={refreshing} color={tintColor} />
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // A mouse that selects text wouldn't pull.
  frame: { overflow: 'hidden', userSelect: 'none' },
  room: { justifyContent: 'center' },
});
