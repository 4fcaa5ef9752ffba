import { Text as PlainText, type TextProps } from 'react-native';

/** The screens are laid out for the sizes they name, so texts don't follow the phone's font size. */
export const Text = (props: TextProps) => <PlainText allowFontScaling={false} {...props} />;
