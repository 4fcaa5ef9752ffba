import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Draggable } from '../../platform/drag';
import { hasNativeDriver, isMotionReduced } from '../../platform/motion';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

const WIDTH = 75;
/** A faster finger uncovers the button from anywhere, in points a millisecond. */
const FAST = 0.5;

type SwipeRowProps = {
  /** What a swipe to the left uncovers. */
  title: string;
  /** For those who hear the app. */
  label: string;
  onPress: () => void;
  isAside: boolean;
  setAside: (isAside: boolean) => void;
  children: ReactNode;
};

const settle = (place: Animated.Value, toValue: number) =>
  Animated.timing(place, {
    toValue,
    duration: isMotionReduced() ? 0 : 150,
    useNativeDriver: hasNativeDriver,
  }).start();

/** A row that a finger pushes aside. */
export function SwipeRow({ title, label, onPress, isAside, setAside, children }: SwipeRowProps) {
  const [place] = useState(() => new Animated.Value(0));
  const rest = isAside ? -WIDTH : 0;
  useEffect(() => settle(place, rest), [place, rest]);

  return (
    <View>
      <Animated.View style={{ transform: [{ translateX: place }] }}>
        <Draggable
          direction="left"
          onMove={(way) => place.setValue(Math.max(-WIDTH, Math.min(0, rest - way)))}
          onEnd={(way, speed) => {
            const isUncovered = isAside ? way > -WIDTH / 2 : way > WIDTH / 2 || speed > FAST;
            if (isUncovered === isAside) settle(place, rest);
            else setAside(isUncovered);
          }}
          style={styles.row}
        >
          {children}
        </Draggable>
      </Animated.View>
      {/* Keys reach it without a swipe. */}
      <View onFocus={() => setAside(true)} onBlur={() => setAside(false)} style={styles.below}>
        <Pressable role="button" aria-label={label} onPress={onPress} style={styles.button}>
          <SvgImage icon="trashIcon" width={18} height={18} color={colors.white} />
          <Text style={styles.title}>{title}</Text>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: colors.white },
  below: { position: 'absolute', zIndex: -1, top: 0, bottom: 0, right: 0, width: WIDTH },
  button: {
    flex: 1,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  title: { fontFamily: font.semiBold, fontSize: fontSize.small, color: colors.white },
});
