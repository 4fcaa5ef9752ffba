import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { onNetworkState } from '../platform/network';
import { Text } from './Text';

const HEIGHT = 50;

/** Rises from the bottom edge while there is no network. It lies over the tabs, so it lets touches through. */
export function OfflineAlert() {
  const [state, setState] = useState<'online' | 'offline' | 'back'>('online');
  const [rise] = useState(() => new Animated.Value(0));
  const { bottom } = useSafeAreaInsets();
  const height = rise.interpolate({ inputRange: [0, 1], outputRange: [0, HEIGHT + bottom] });

  useEffect(
    () =>
      onNetworkState((isConnected) => {
        setState((last) => (!isConnected ? 'offline' : last === 'online' ? last : 'back'));
        Animated.timing(rise, {
          toValue: isConnected ? 0 : 1,
          duration: 1000,
          useNativeDriver: false,
        }).start(({ finished }) => finished && isConnected && setState('online'));
      }),
    [rise],
  );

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

/** For all pages: as long as the banner stands, the lower edge of the screen begins above it. */
export function RoomForOfflineAlert({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const [isConnected, setIsConnected] = useState(true);
  useEffect(() => onNetworkState(setIsConnected), []);
  const raised = useMemo(() => ({ ...insets, bottom: insets.bottom + HEIGHT }), [insets]);
  return (
    <SafeAreaInsetsContext value={isConnected ? insets : raised}>{children}</SafeAreaInsetsContext>
  );
}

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
  text: { color: '#fff' },
});
