import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { audioButtonPress } from '../services/likeSound';
import { colors } from '../theme/colors';
import { ButtonMetrics } from './AnimatedButton';
import { SvgImage, type IconName } from './SvgImage';
import { TouchableScale } from './TouchableScale';

type AudioButtonProps = {
  /** Heard by those who don't see the icon. */
  title: string;
  icon?: IconName;
  iconSize?: number;
  color?: string;
  hasIcon?: boolean;
  /** Sounds when it is pressed. */
  hasAudio?: boolean;
  /** Of a button that goes on and off. */
  isOn?: boolean;
  disabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onLongPress?: () => void;
  /** Takes the place of the icon alone. */
  children?: ReactNode;
};

/** An icon to press, as under a post. */
export const AudioButton = ({
  title,
  icon = 'settings',
  iconSize = 20,
  color = colors.drawerText,
  hasIcon = true,
  hasAudio = false,
  isOn,
  buttonStyle,
  onPress,
  children,
  ...button
}: AudioButtonProps) => (
  <TouchableScale
    {...button}
    aria-label={title}
    aria-pressed={isOn}
    onPress={() => {
      if (hasAudio) audioButtonPress();
      onPress?.();
    }}
    style={[styles.face, buttonStyle]}
  >
    {children ??
      (hasIcon && <SvgImage icon={icon} width={iconSize} height={iconSize} color={color} />)}
  </TouchableScale>
);

const styles = StyleSheet.create({
  face: { flexDirection: 'row', padding: 5, borderRadius: ButtonMetrics.buttonRadius },
});
