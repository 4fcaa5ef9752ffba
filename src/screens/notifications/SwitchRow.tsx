import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { hasNativeDriver } from '../../platform/motion';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

type SwitchRowProps = { title: string; isOn: boolean; disabled?: boolean; onPress: () => void };

/** A switch with its name. A tap anywhere on the row turns it. */
export function SwitchRow({ title, isOn, disabled, onPress }: SwitchRowProps) {
  const [way] = useState(() => new Animated.Value(isOn ? WAY : 0));
  useEffect(() => {
    const toValue = isOn ? WAY : 0;
    Animated.timing(way, { toValue, duration: 120, useNativeDriver: hasNativeDriver }).start();
  }, [isOn, way]);

  return (
    <Pressable
      role="switch"
      aria-label={title}
      aria-checked={isOn}
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={styles.title}>{title}</Text>
      <View style={[styles.track, isOn && styles.on]}>
        <Animated.View style={[styles.thumb, { transform: [{ translateX: way }] }]} />
      </View>
    </Pressable>
  );
}

/** How far the thumb goes, in points. */
const WAY = 20;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: 20,
  },
  title: { fontFamily: font.medium, fontSize: fontSize.average, color: colors.black },
  track: { width: 46, height: 26, padding: 2, borderRadius: 13, backgroundColor: colors.textInput },
  on: { backgroundColor: colors.secondary },
  thumb: {
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: colors.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
  },
});
