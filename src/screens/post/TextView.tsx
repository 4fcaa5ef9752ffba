/*
 * Clips a text and offers a toggle once ClippedText has reported that something was cut off. Two
 * flags carry this: one remembers that the text is long, the other whether it is open.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { ClippedText } from './ClippedText';

type TextViewProps = {
  children: ReactNode;
  /**
   * Left out, the text has no limit from the start.
   */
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
  // Goes to true and never back, since the opened text is no longer clipped but must still offer
  // "See Less". For another text the owner has to remount the component, as PostText does with its
  // key.
  const [isLong, setIsLong] = useState(false);
  const [isOpen, setIsOpen] = useState(false);

  return (
    <Box style={style}>
      <ClippedText
        numberOfLines={isOpen ? undefined : numberOfLines}
        style={textStyle}
        onClipped={() => setIsLong(true)}
      >
        {children}
      </ClippedText>
      {isLong && !isOpen && renderViewMore(() => setIsOpen(true))}
      {isLong && isOpen && renderViewLess(() => setIsOpen(false))}
    </Box>
  );
}

/**
 * The theme decides only the colour: white on dark, the secondary colour otherwise.
 */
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
  toggle: {
    fontFamily: font.bold,
    fontSize: fontSize.small,
    alignSelf: 'flex-start',
    paddingTop: 4,
  },
});
