import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { TextInput } from '../../components/TextInput';
import { KeyboardAwareScrollView, KeyboardStickyView } from '../../platform/keyboard';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { CommonStyles } from '../../theme/styles';

type WritePageProps = {
  placeholder: string;
  text: string;
  onChange: (text: string) => void;
  /** What goes along with the text. */
  children: ReactNode;
  /** Stand at the left end of the bar. */
  tools?: ReactNode;
  /** The title of the button that sends it all. */
  button: string;
  isEmpty?: boolean;
  isSending: boolean;
  onSend: () => void;
};

/** A text to write, and a bar above the keyboard that sends it. Nothing changes while it is sent. */
export function WritePage({
  placeholder,
  text,
  onChange,
  children,
  tools,
  button,
  isEmpty = false,
  isSending,
  onSend,
}: WritePageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <TextInput
          multiline
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={colors.pickerLabel}
          readOnly={isSending}
          value={text}
          onChangeText={onChange}
          style={styles.text}
        />
        {children}
      </KeyboardAwareScrollView>
      <KeyboardStickyView
        offset={{ opened: bottom }}
        style={[CommonStyles.bottomStyle, styles.bar, { paddingBottom: bottom + 10 }]}
      >
        {tools}
        <View style={styles.send}>
          <AnimatedButton
            title={button}
            height={30}
            borderRadius={30}
            btnColor={isEmpty ? colors.mediumGray : colors.primary}
            disabled={isEmpty}
            isLoading={isSending}
            onPress={onSend}
          />
        </View>
      </KeyboardStickyView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 15, gap: 15 },
  text: {
    minHeight: 120,
    textAlignVertical: 'top',
    color: colors.black3,
    fontFamily: font.regular,
    fontSize: fontSize.medium,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingTop: 10,
    paddingHorizontal: 15,
  },
  send: { width: 80, marginLeft: 'auto' },
});
