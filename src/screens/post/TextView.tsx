import { useCallback, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '../../components/Text';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

type TextViewProps = {
  children: ReactNode;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  theme?: 'light' | 'dark';
  renderViewMore?: (open: () => void) => ReactNode;
  renderViewLess?: (close: () => void) => ReactNode;
};

/** A text of a few lines. When there is more of it, "See More" opens the rest. */
export function TextView({
  children,
  numberOfLines,
  style,
  textStyle,
  theme = 'light',
  renderViewMore = (open) => <Toggle title="See More" theme={theme} onPress={open} />,
  renderViewLess = (close) => <Toggle title="See Less" theme={theme} onPress={close} />,
}: TextViewProps) {
  const [state, setState] = useState<'unmeasured' | 'fits' | 'clipped' | 'open'>(
    numberOfLines && children ? 'unmeasured' : 'fits',
  );
  const shown = useRef<View>(null);
  const whole = useRef<View>(null);

  const measure = useCallback(() => {
    const height = whole.current?.getBoundingClientRect().height;
    // Nothing has a height on a page that another one hides.
    if (!height || !shown.current) return;
    setState(shown.current.getBoundingClientRect().height < height ? 'clipped' : 'fits');
  }, []);

  // Before the first paint, so that nothing below the text moves.
  useLayoutEffect(measure, [measure]);

  return (
    <View style={style}>
      <View ref={shown}>
        <Text numberOfLines={state === 'open' ? undefined : numberOfLines} style={textStyle}>
          {children}
        </Text>
      </View>
      {state === 'unmeasured' && (
        <View ref={whole} aria-hidden onLayout={measure} style={styles.measured}>
          <Text style={textStyle}>{children}</Text>
        </View>
      )}
      {state === 'clipped' && renderViewMore(() => setState('open'))}
      {state === 'open' && renderViewLess(() => setState('clipped'))}
    </View>
  );
}

type ToggleProps = { title: string; theme: 'light' | 'dark'; onPress: () => void };

const Toggle = ({ title, theme, onPress }: ToggleProps) => (
  <Text
    role="button"
    onPress={onPress}
    style={[styles.toggle, { color: theme === 'dark' ? colors.white : colors.secondary }]}
  >
    {title}
  </Text>
);

const styles = StyleSheet.create({
  measured: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0 },
  toggle: {
    fontFamily: font.bold,
    fontSize: fontSize.small,
    alignSelf: 'flex-start',
    paddingTop: 4,
  },
});
