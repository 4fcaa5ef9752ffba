import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { hasNativeDriver } from '../../platform/motion';
import { Pressable } from '../../platform/pressable';
import { hideSnackbar, listenToSnackbar, offerPlace, snackbarsAt } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Text } from '../Text';

const HEADER = 62;

/**
 * Draws the snackbars below the header: the bottom belongs to the thumb, to the tabs and to the main
 * button of a sheet or a form. The root of the app holds one, and so does each sheet, which would
 * hide them. The one in front shows the messages, and hands them on when its sheet closes.
 */
export function SnackbarHost() {
  const [place] = useState(() => Symbol('snackbar'));
  useEffect(() => offerPlace(place), [place]);
  const snackbars = useSyncExternalStore(listenToSnackbar, () => snackbarsAt(place));
  const { top } = useSafeAreaInsets();
  return (
    // A screen reader announces only what changes in a place that it knows already.
    <View role="status" aria-live="polite" style={[styles.place, { top: top + HEADER }]}>
      {snackbars.map((snackbar) => (
        <Bar key={snackbar.message} snackbar={snackbar} />
      ))}
    </View>
  );
}

function Bar({ snackbar }: { snackbar: ReturnType<typeof snackbarsAt>[number] }) {
  const [visibility] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(visibility, { toValue, duration: 200, useNativeDriver: hasNativeDriver });
    const showing = Animated.sequence([fadeTo(1), Animated.delay(snackbar.duration), fadeTo(0)]);
    showing.start(({ finished }) => finished && hideSnackbar(snackbar));
    return () => showing.stop();
  }, [snackbar, visibility]);

  const act = () => {
    hideSnackbar(snackbar);
    snackbar.action?.onPress();
  };

  const sink = visibility.interpolate({ inputRange: [0, 1], outputRange: [-20, 0] });
  return (
    <Animated.View style={[styles.bar, { opacity: visibility, transform: [{ translateY: sink }] }]}>
      <Pressable
        isStill
        aria-hidden
        tabIndex={-1}
        onPress={() => hideSnackbar(snackbar)}
        style={StyleSheet.absoluteFill}
      />
      <Text numberOfLines={5} style={styles.message}>
        {snackbar.message}
      </Text>
      {snackbar.action && (
        <Pressable role="button" onPress={act} style={styles.action}>
          <Text style={styles.actionTitle}>{snackbar.action.title}</Text>
        </Pressable>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 2, left: 0, right: 0, gap: 8, pointerEvents: 'box-none' },
  // A tap puts it away, and changes nothing that lies hidden below.
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    marginHorizontal: 15,
    paddingHorizontal: 18,
    paddingVertical: 14,
    borderRadius: 10,
    backgroundColor: colors.black3,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.25)',
  },
  message: {
    flexShrink: 1,
    pointerEvents: 'none',
    color: colors.white,
    fontFamily: font.medium,
    fontSize: fontSize.average,
    lineHeight: 20,
  },
  action: { marginLeft: 'auto' },
  actionTitle: { color: colors.white, fontFamily: font.bold, fontSize: fontSize.average },
});
