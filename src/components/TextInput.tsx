import type { Ref } from 'react';
import { StyleSheet, TextInput as PlainInput, type TextInputProps } from 'react-native';

/** As with `Text`, the phone's font size doesn't count: what one types fits the texts around it. */
export const TextInput = ({ style, ...props }: TextInputProps & { ref?: Ref<PlainInput> }) => (
  <PlainInput allowFontScaling={false} {...props} style={[styles.frameless, style]} />
);

const styles = StyleSheet.create({
  // A browser would draw a frame around the field that one types in.
  frameless: { outlineStyle: 'solid', outlineWidth: 0 },
});
