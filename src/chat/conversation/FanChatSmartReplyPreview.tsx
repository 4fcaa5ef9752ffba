/*
 * Lays out suggested answers as a row of chips that scrolls sideways, and hands the text of a
 * pressed chip to the caller. Taps are handled while the keyboard is up, so choosing an answer
 * doesn't first cost a tap to put it away. It keeps no state and sends nothing itself.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { font, fontSize } from '../../theme/fonts';
import { chatTheme } from '../theme';
import { keepingKeyboard } from './SendButton';

/**
 * The options must differ from one another, as each text is also its chip's key.
 */
type SmartReplyPreviewProps = { options: string[]; clicked: (text: string) => void };

/** Answers to choose from. */
export const FanChatSmartReplyPreview = ({ options, clicked }: SmartReplyPreviewProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.row}
  >
    {options.map((text) => (
      <Pressable
        key={text}
        role="button"
        onPress={() => clicked(text)}
        style={styles.chip}
        {...keepingKeyboard}
      >
        <Text style={styles.text}>{text}</Text>
      </Pressable>
    ))}
  </ScrollView>
);

/**
 * The row needs flexGrow to fill the width, or flex-end would have no room to push the chips to
 * the right.
 */
const styles = StyleSheet.create({
  // Few of them stand where one's own messages do.
  row: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  chip: {
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: chatTheme.backgroundColor.white,
    boxShadow: `0 1px 4px ${chatTheme.color.secondary}`,
  },
  text: { fontFamily: font.regular, fontSize: fontSize.size15, color: chatTheme.color.primary },
});
