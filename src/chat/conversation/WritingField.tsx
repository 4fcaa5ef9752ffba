import type { ReactNode } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';

import { TextInput } from '../../components/TextInput';
import { font, fontSize } from '../../theme/fonts';
import { chatTheme } from '../theme';
import { SendButton } from './SendButton';

type WritingFieldProps = Pick<TextInputProps, 'autoFocus' | 'onBlur' | 'onChangeText'> & {
  text: string;
  send: () => void;
  /** Stands at the end of the field. */
  children?: ReactNode;
  /** Takes the place of "Send" for as long as the field is empty. */
  whileEmpty?: ReactNode;
};

/** A field that grows with its text, and the button that sends it. */
export function WritingField({ text, send, children, whileEmpty, ...field }: WritingFieldProps) {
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
      {(text === '' && whileEmpty) || (
        <SendButton label="Send" isIdle={!text.trim()} onPress={send} />
      )}
    </View>
  );
}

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
});
