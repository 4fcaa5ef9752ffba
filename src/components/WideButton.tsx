import {
  ActivityIndicator,
  Animated,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Pressable } from '../platform/pressable';
import { Text } from './Text';
import { usePressScale } from './usePressScale';

type WideButtonProps = {
  title: string;
  isLoading: boolean;
  loadingColor: string;
  disabled: boolean;
  onPress: () => void;
  faceStyle: StyleProp<ViewStyle>;
  titleStyle: StyleProp<TextStyle>;
};

/** A button as wide as its place. It shrinks under the finger, and takes no press while it waits. */
export function WideButton({
  title,
  isLoading,
  loadingColor,
  disabled,
  onPress,
  faceStyle,
  titleStyle,
}: WideButtonProps) {
  const scale = usePressScale(0.9);
  return (
    <Pressable
      isStill
      role="button"
      aria-label={title}
      aria-busy={isLoading}
      disabled={isLoading || disabled}
      onPress={onPress}
      style={styles.touchArea}
      {...scale.handlers}
    >
      <Animated.View style={[styles.face, faceStyle, scale.style]}>
        {isLoading ? (
          <ActivityIndicator size="small" color={loadingColor} />
        ) : (
          <Text numberOfLines={1} adjustsFontSizeToFit style={titleStyle}>
            {title}
          </Text>
        )}
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  touchArea: { width: '100%' },
  face: {
    width: '100%',
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
