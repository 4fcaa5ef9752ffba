import type { ReactNode, Ref } from 'react';
import {
  Text as PlainText,
  type GestureResponderEvent,
  type Role,
  type StyleProp,
  type TextStyle,
} from 'react-native';

export type TextProps = {
  ref?: Ref<PlainText>;
  id?: string;
  role?: Role;
  'aria-label'?: string;
  /** Of a heading; 2 unless told otherwise, below the title of the page. */
  'aria-level'?: number;
  numberOfLines?: number;
  adjustsFontSizeToFit?: boolean;
  /** How small it may get then, in parts of its own size. What is still too long is cut. */
  minimumFontScale?: number;
  /** "balanced" makes the lines alike, so that no word is left alone. iPhones don't know it. */
  textBreakStrategy?: 'simple' | 'highQuality' | 'balanced';
  /** Can be copied. In a browser every text can. */
  selectable?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
};

/** The screens are laid out for the sizes they name, so texts don't follow the phone's font size. */
export const Text = (props: TextProps) => (
  <PlainText allowFontScaling={false} minimumFontScale={0.5} {...props} />
);
