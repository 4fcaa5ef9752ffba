import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { CommonStyles } from '../../theme/styles';

type SendBarProps = ComponentProps<typeof AnimatedButton> & {
  /** That of the button. */
  width: number;
  /** Stand at the left end. */
  tools?: ReactNode;
};

/** The foot of a page, with the button that sends what is on it. */
export function SendBar({ width, tools, ...button }: SendBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[CommonStyles.bottomStyle, styles.bar, { paddingBottom: bottom + 10 }]}>
      {tools}
      <View style={[styles.button, { width }]}>
        <AnimatedButton borderRadius={30} {...button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingTop: 10,
    paddingHorizontal: 15,
    // Without tools it stays as high.
    minHeight: 60,
  },
  button: { marginLeft: 'auto' },
});
