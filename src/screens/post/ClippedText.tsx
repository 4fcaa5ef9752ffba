import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Text } from '../../components/Text';

export type ClippedTextProps = {
  children: ReactNode;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
  /** Called once, before anything is painted, when there is more text than lines. */
  onClipped: () => void;
};

/** A text of so many lines that knows whether there is more. */
export function ClippedText({ children, numberOfLines, style, onClipped }: ClippedTextProps) {
  const [isMeasured, setIsMeasured] = useState(!numberOfLines);
  const shown = useRef<View>(null);
  const whole = useRef<View>(null);

  useLayoutEffect(() => {
    whole.current?.measure((_x, _y, _width, wholeHeight) =>
      shown.current?.measure((_left, _top, _across, height) => {
        if (height < wholeHeight) onClipped();
        setIsMeasured(true);
      }),
    );
    // eslint-disable-next-line react-hooks/exhaustive-deps -- what was clipped once stays long
  }, []);

  return (
    <View ref={shown}>
      <Text numberOfLines={numberOfLines} style={style}>
        {children}
      </Text>
      {!isMeasured && (
        <View ref={whole} aria-hidden style={styles.measured}>
          <Text style={style}>{children}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  measured: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0 },
});
