import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { PRESS_THROTTLE, useThrottledPress } from './useThrottledPress';
import { WideButton } from './WideButton';

export const ButtonMetrics = { buttonRadius: 5 };

type AnimatedButtonProps = {
  title?: string;
  /** Anything but "primary" is outlined. */
  btnType?: 'primary' | 'secondary' | 'outlined';
  btnColor?: string;
  /** With "secondary" it colours the title, too. */
  borderColor?: string;
  borderRadius?: number;
  height?: number;
  textStyle?: StyleProp<TextStyle>;
  isLoading?: boolean;
  loadingcolor?: string;
  disabled?: boolean;
  /** `false` means that the press has done nothing: the next one counts at once. */
  onPress: () => unknown;
};

/** The look of a lesser button: white, with a blue edge and a blue title. */
export const blueOutline = {
  btnType: 'secondary',
  btnColor: colors.white,
  borderColor: colors.secondary,
  loadingcolor: colors.secondary,
} as const;

/** The wide action button of forms, sheets and lists. */
export function AnimatedButton({
  title = '',
  btnType = 'primary',
  btnColor = colors.primary,
  borderColor,
  borderRadius = ButtonMetrics.buttonRadius,
  height = 50,
  textStyle,
  isLoading = false,
  loadingcolor = colors.white,
  disabled = false,
  onPress,
}: AnimatedButtonProps) {
  const press = useThrottledPress(onPress, PRESS_THROTTLE.request, isLoading);
  const isFilled = btnType === 'primary';
  return (
    <WideButton
      title={title}
      isLoading={isLoading}
      loadingColor={loadingcolor}
      disabled={disabled}
      onPress={press}
      faceStyle={[
        isFilled ? styles.filled : styles.outlined,
        { backgroundColor: btnColor, borderColor: borderColor ?? colors.primary },
        { borderRadius, height },
      ]}
      titleStyle={[
        styles.title,
        { color: isFilled ? colors.white : colors.primary },
        btnType === 'secondary' && borderColor ? { color: borderColor } : undefined,
        textStyle,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  filled: { boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)' },
  outlined: { borderWidth: 1, boxShadow: '0 1px 1px rgba(0, 0, 0, 0.18)' },
  title: { fontSize: fontSize.medium, fontFamily: font.medium },
});
