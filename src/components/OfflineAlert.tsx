import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { onNetworkState } from '../platform/network';
import { Text } from './Text';

/** Rises from the bottom edge while there is no network. It lies over the tabs, so it lets touches through. */
export function OfflineAlert() {
  const [state, setState] = useState<'online' | 'offline' | 'back'>('online');
  const [height] = useState(() => new Animated.Value(0));

  useEffect(
    () =>
      onNetworkState((isConnected) => {
        setState((last) => (!isConnected ? 'offline' : last === 'online' ? last : 'back'));
        Animated.timing(height, {
          toValue: isConnected ? 0 : 50,
          duration: 1000,
          useNativeDriver: false,
        }).start(({ finished }) => finished && isConnected && setState('online'));
      }),
    [height],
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
      <Text style={styles.text}>
        {state === 'offline' ? ' No Internet Connection! ' : ' Back Online '}
      </Text>
    </Animated.View>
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
