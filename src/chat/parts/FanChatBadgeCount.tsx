import { useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '../../components/Text';
import { hasNativeDriver } from '../../platform/motion';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import { chatTheme } from '../theme';

type BadgeProps = { count?: number | string; containerStyle?: StyleProp<ViewStyle> };

/** How many messages are unread. Nothing for none. */
export function FanChatBadgeCount({ count, containerStyle }: BadgeProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  // Covered by another page it stops half-way. Only this kind of effect begins again afterwards.
  useLayoutEffect(() => {
    const fadeIn = { toValue: 1, duration: 100, useNativeDriver: hasNativeDriver };
    Animated.timing(opacity, fadeIn).start();
  }, [opacity]);

  if (!count) return null;
  return (
    <Animated.View
      role="img"
      aria-label={`${count} unread`}
      style={[styles.badge, containerStyle, styles.red, { opacity }]}
    >
      <Text style={styles.count}>{count}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: {
    height: 20,
    // A large count makes the circle a pill.
    minWidth: 20,
    paddingHorizontal: 4,
    marginLeft: 4,
    marginRight: 2,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  red: { backgroundColor: colors.primary },
  count: { fontFamily: font.bold, fontSize: 11, color: chatTheme.color.white },
});
