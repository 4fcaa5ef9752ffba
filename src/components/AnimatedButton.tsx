import {
  ActivityIndicator,
  Animated,
  Pressable,
  StyleSheet,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { Text } from './Text';
import { PRESS_PAUSE, usePressGuard } from './usePressGuard';
import { usePressScale } from './usePressScale';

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
  onPress: () => void;
};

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
  const scale = usePressScale(0.9);
  const press = usePressGuard(onPress, PRESS_PAUSE.request);
  const isFilled = btnType === 'primary';

  return (
    <Pressable
      role="button"
      aria-label={title}
      aria-busy={isLoading}
      disabled={isLoading || disabled}
      onPress={press}
      style={styles.touchArea}
      {...scale.handlers}
    >
      <Animated.View
        style={[
          styles.face,
          isFilled ? styles.filled : styles.outlined,
          { backgroundColor: btnColor, borderColor: borderColor ?? colors.primary },
          { borderRadius, height },
          scale.style,
        ]}
      >
        {isLoading ? (
          <ActivityIndicator size="small" color={loadingcolor} />
        ) : (
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[
              styles.title,
              { color: isFilled ? colors.white : colors.primary },
              btnType === 'secondary' && borderColor ? { color: borderColor } : undefined,
              textStyle,
            ]}
          >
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
  filled: { boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)' },
  outlined: { borderWidth: 1, boxShadow: '0 1px 1px rgba(0, 0, 0, 0.18)' },
  title: { fontSize: fontSize.medium, fontFamily: font.medium },
});
