import type { ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { audioButtonPress } from '../services/likeSound';
import { colors } from '../theme/colors';
import { ButtonMetrics } from './AnimatedButton';
import { SvgImage, type IconName } from './SvgImage';
import { usePressScale } from './usePressScale';

type TouchableScaleProps = {
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
  children?: ReactNode;
};

/** Makes its content a button that shrinks under the finger. */
export function TouchableScale({ style, children, ...button }: TouchableScaleProps) {
  const scale = usePressScale(0.8);
  return (
    <Pressable role="button" {...button} {...scale.handlers}>
      <Animated.View style={[style, scale.style]}>{children}</Animated.View>
    </Pressable>
  );
}

type AudioButtonProps = {
  /** Heard by those who don't see the icon. */
  title: string;
  icon?: IconName;
  iconSize?: number;
  color?: string;
  hasIcon?: boolean;
  /** Sounds when it is pressed. */
  hasAudio?: boolean;
  disabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onLongPress?: () => void;
};

/** An icon to press, as under a post. */
export const AudioButton = ({
  title,
  icon = 'settings',
  iconSize = 20,
  color = colors.drawerText,
  hasIcon = true,
  hasAudio = false,
  buttonStyle,
  onPress,
  ...button
}: AudioButtonProps) => (
  <TouchableScale
    {...button}
    aria-label={title}
    onPress={() => {
      if (hasAudio) audioButtonPress();
      onPress?.();
    }}
    style={[styles.face, buttonStyle]}
  >
    {hasIcon && <SvgImage icon={icon} width={iconSize} height={iconSize} color={color} />}
  </TouchableScale>
);

const styles = StyleSheet.create({
  face: { flexDirection: 'row', padding: 5, borderRadius: ButtonMetrics.buttonRadius },
});
