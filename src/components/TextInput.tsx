import type { Ref } from 'react';
import { TextInput as PlainInput, type TextInputProps } from 'react-native';

/** As with `Text`, the phone's font size doesn't count: what one types fits the texts around it. */
export const TextInput = (props: TextInputProps & { ref?: Ref<PlainInput> }) => (
  <PlainInput allowFontScaling={false} {...props} />
);
