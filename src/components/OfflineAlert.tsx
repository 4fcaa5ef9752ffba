import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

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

/** For a page whose lower edge holds what one must see, even now. */
export function RoomForOfflineAlert() {
  const [isConnected, setIsConnected] = useState(true);
  useEffect(() => onNetworkState(setIsConnected), []);
  return isConnected ? null : <View style={{ height: HEIGHT }} />;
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
