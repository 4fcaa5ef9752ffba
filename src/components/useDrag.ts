import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** How far the finger has moved, in points. */
type Way = { dx: number; dy: number };

/** Follows a finger or a mouse, from the moment at which its way is one that the view wants. */
export function useDrag({
  wants,
  onMove,
  onEnd,
}: {
  wants: (way: Way, event: GestureResponderEvent) => boolean;
  onMove: (way: Way) => void;
  /** Gets no way when something else has taken the finger. */
  onEnd: (way?: Way) => void;
}) {
  const start = useRef({ pageX: 0, pageY: 0 });
  const wayOf = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => ({
    dx: pageX - start.current.pageX,
    dy: pageY - start.current.pageY,
  });
  return {
    onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => {
      start.current = { pageX: nativeEvent.pageX, pageY: nativeEvent.pageY };
      return false;
    },
    onMoveShouldSetResponderCapture: (event: GestureResponderEvent) => wants(wayOf(event), event),
    onResponderMove: (event: GestureResponderEvent) => onMove(wayOf(event)),
    onResponderRelease: (event: GestureResponderEvent) => onEnd(wayOf(event)),
    onResponderTerminate: () => onEnd(),
  };
}
