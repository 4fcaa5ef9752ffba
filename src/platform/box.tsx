import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

export type BoxProps = {
  role?: 'article' | 'group' | 'img' | 'progressbar' | 'tablist';
  'aria-label'?: string;
  'aria-hidden'?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A view as light as can be, for rows of a list and the first screen. It knows no touches. */
export const Box = (props: BoxProps) => <View {...props} />;
