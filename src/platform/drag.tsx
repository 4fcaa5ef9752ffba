import { createContext, useContext, useState, type ReactNode } from 'react';
import {
  ScrollView,
  View,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Gesture, GestureDetector, type GestureType } from 'react-native-gesture-handler';

export type DraggableProps = {
  /** The only way that counts. Any other movement is left to what lies inside. */
  direction: 'down' | 'left';
  isEnabled?: boolean;
  onStart?: () => void;
  /** How far the finger has come along its way, in points. */
  onMove: (way: number) => void;
  /** Its speed at the end, in points a millisecond. Both are 0 when something else took the finger. */
  onEnd: (way: number, speed: number) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

type ForLists = {
  drag: { current: GestureType | undefined };
  tellWhetherAtTop: (isAtTop: boolean) => void;
};
const Lists = createContext<ForLists | null>(null);

/** Follows a finger. A `DraggableList` inside scrolls first, and hands over a pull at its top. */
export function Draggable({
  direction,
  isEnabled = true,
  onStart,
  onMove,
  onEnd,
  style,
  children,
}: DraggableProps) {
  const [isAtTop, setIsAtTop] = useState(true);
  const [lists] = useState<ForLists>({
    drag: { current: undefined },
    tellWhetherAtTop: setIsAtTop,
  });

  const isLeft = direction === 'left';
  const along = (down: number, right: number) => (isLeft ? -right : down);
  const pan = Gesture.Pan()
    .withRef(lists.drag)
    .enabled(isEnabled && (isLeft || isAtTop))
    .runOnJS(true)
    .onStart(() => onStart?.())
    .onUpdate(({ translationX, translationY }) => onMove(along(translationY, translationX)))
    .onEnd(({ translationX, translationY, velocityX, velocityY }, isWhole) =>
      isWhole
        ? onEnd(along(translationY, translationX), along(velocityY, velocityX) / 1000)
        : onEnd(0, 0),
    );
  if (isLeft) pan.activeOffsetX(-8).failOffsetX(8).failOffsetY([-15, 15]);
  else pan.activeOffsetY(8).failOffsetY(-8).failOffsetX([-15, 15]);

  return (
    <Lists value={lists}>
      <GestureDetector gesture={pan}>
        <View collapsable={false} style={style}>
          {children}
        </View>
      </GestureDetector>
    </Lists>
  );
}

/**
 * A list inside something that can be dragged. Lists of other kinds take it by their
 * `renderScrollComponent`.
 */
export function DraggableList({ onScroll, ...props }: ScrollViewProps) {
  const lists = useContext(Lists);
  if (!lists) return <ScrollView {...props} onScroll={onScroll} />;

  const scroll = Gesture.Native().requireExternalGestureToFail(lists.drag);
  return (
    <GestureDetector gesture={scroll}>
      <ScrollView
        {...props}
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        onScroll={(event) => {
          lists.tellWhetherAtTop(event.nativeEvent.contentOffset.y <= 0);
          onScroll?.(event);
        }}
      />
    </GestureDetector>
  );
}
