import type { ComponentType, ReactNode, RefObject } from 'react';
import type { LayoutChangeEvent, ViewStyle } from 'react-native';

export type ListCellProps = {
  ref: RefObject<HTMLElement | null>;
  onLayout: (event: LayoutChangeEvent) => void;
  style: ViewStyle;
  children?: ReactNode;
};

/** What frames each row of a list. On a phone that is the list's own view. */
export const ListCell: ComponentType<ListCellProps> | undefined = undefined;
