import type { ReactNode } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { TextInput } from '../../components/TextInput';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { chatTheme } from '../theme';

type WritingFieldProps = Pick<TextInputProps, 'autoFocus' | 'onBlur' | 'onChangeText'> & {
  text: string;
  send: () => void;
  /** Stands at the end of the field. */
  children?: ReactNode;
};

/** A field that grows with its text, and the button that sends it. */
export function WritingField({ text, send, children, ...field }: WritingFieldProps) {
  const isIdle = !text.trim();
  return (
    <View style={styles.bar}>
      <View style={styles.pill}>
        <TextInput
          multiline
          numberOfLines={1}
          aria-label="Type a message..."
          placeholder="Type a message..."
          placeholderTextColor={chatTheme.color.textInputPlaceholderColor}
          value={text}
          style={[styles.field, growing]}
          {...field}
        />
        {children}
      </View>
      <Pressable
        role="button"
        aria-label="Send"
        disabled={isIdle}
        onPress={send}
        style={[styles.send, isIdle && styles.idle]}
        {...keepingKeyboard}
      >
        <SvgImage icon="sendMessage" width={20} height={20} />
      </Pressable>
    </View>
  );
}

/** A browser would take the keyboard away with each press. */
const keepingKeyboard = { onMouseDown: (event: Event) => event.preventDefault() } as object;

/** A phone lets a field grow with its text, and keeps its edge free below the last line. A browser must be told. */
const growing = { fieldSizing: 'content', scrollPaddingBlock: 12 } as object;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, padding: 8 },
  pill: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    borderRadius: 22,
    backgroundColor: chatTheme.backgroundColor.secondary,
  },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    // Five lines, then it scrolls.
    maxHeight: 124,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 12,
    fontFamily: font.regular,
    fontSize: fontSize.size15,
    lineHeight: 20,
    color: chatTheme.color.primary,
  },
  send: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  idle: { backgroundColor: chatTheme.color.secondary },
});
