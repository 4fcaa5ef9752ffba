import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { onNetworkState } from '../../platform/network';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';

/** Stands where a short video should, and says why it doesn't come. */
export function NetworkFailureComponent({ refreshPress }: { refreshPress: () => void }) {
  const [isConnected, setIsConnected] = useState(true);
  useEffect(() => onNetworkState(setIsConnected), []);
  return (
    <View role="alert" style={styles.notice}>
      <Text style={styles.title}>
        {isConnected ? Strings.fanzone.videoNotPlayError : Strings.common.noNetwork}
      </Text>
      <Pressable role="button" aria-label="Try again" onPress={refreshPress}>
        <SvgImage icon="rotate" width={25} height={25} color={colors.white} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 25, paddingHorizontal: 50 },
  title: {
    textAlign: 'center',
    color: colors.white,
    fontFamily: font.bold,
    fontSize: fontSize.normal,
    lineHeight: 20,
  },
});
