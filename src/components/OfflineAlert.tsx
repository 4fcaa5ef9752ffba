/*
 * Shows a banner when the network is lost and raises the bottom safe-area inset of the pages by
 * the banner's height until it returns. Banner and pages each listen to `onNetworkState` on their
 * own and share only `HEIGHT`, which makes the room match the banner. The unraised insets travel
 * in a second context, from which views over the whole screen take them back.
 */
import { createContext, use, useEffect, useMemo, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import {
  SafeAreaInsetsContext,
  useSafeAreaInsets,
  type EdgeInsets,
} from 'react-native-safe-area-context';

import { onNetworkState } from '../platform/network';
import { font } from '../theme/fonts';
import { Text } from './Text';

const HEIGHT = 50;

/** Rises from the bottom edge while there is no network. While it sinks again, touches pass through it. */
export function OfflineAlert() {
  // 'back' lasts while the banner sinks in green. A connection reported while still 'online'
  // changes nothing, so no banner shows at the start.
  const [state, setState] = useState<'online' | 'offline' | 'back'>('online');
  const [rise] = useState(() => new Animated.Value(0));
  const { bottom } = useSafeAreaInsets();
  // With a bottom inset of 34 the banner rises to 84, and its text keeps those 34 clear.
  const height = rise.interpolate({ inputRange: [0, 1], outputRange: [0, HEIGHT + bottom] });

  useEffect(
    () =>
      onNetworkState((isConnected) =>
        setState((last) => (!isConnected ? 'offline' : last === 'online' ? last : 'back')),
      ),
    [],
  );

  useEffect(() => {
    if (state === 'online') return;
    // A new loss during the sinking starts another animation on `rise`, which stops this one with
    // `finished` false. So the state stays 'offline' and the banner is not taken away.
    Animated.timing(rise, {
      toValue: state === 'offline' ? 1 : 0,
      duration: 1000,
      useNativeDriver: false,
    }).start(({ finished }) => finished && state === 'back' && setState('online'));
  }, [state, rise]);

  if (state === 'online') return null;
  return (
    <Animated.View
      role="status"
      pointerEvents="none"
      style={[
        styles.banner,
        { height, backgroundColor: state === 'offline' ? 'tomato' : '#4DBD33' },
      ]}
    >
      <Text style={[styles.text, { marginBottom: bottom }]}>
        {state === 'offline' ? ' No Internet Connection! ' : ' Back Online '}
      </Text>
    </Animated.View>
  );
}

/**
 * Null outside `RoomForOfflineAlert`; `OverOfflineAlert` then falls back to the nearest safe-area
 * insets.
 */
const ScreenInsets = createContext<EdgeInsets | null>(null);

/** For all pages: as long as there is no network, the lower edge of the screen begins above the banner. */
export function RoomForOfflineAlert({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const [isConnected, setIsConnected] = useState(true);
  useEffect(() => onNetworkState(setIsConnected), []);
  const raised = useMemo(() => ({ ...insets, bottom: insets.bottom + HEIGHT }), [insets]);
  return (
    <ScreenInsets value={insets}>
      <SafeAreaInsetsContext value={isConnected ? insets : raised}>
        {children}
      </SafeAreaInsetsContext>
    </ScreenInsets>
  );
}

/** For a view over the whole screen, the banner included. */
export const OverOfflineAlert = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={use(ScreenInsets) ?? use(SafeAreaInsetsContext)}>
    {children}
  </SafeAreaInsetsContext>
);

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  text: { color: '#fff', fontFamily: font.medium },
});
