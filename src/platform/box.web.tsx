import type { BoxProps } from './box';
import { browserStyles, lookOf, viewLook } from './element';

export const Box = ({ style, ...props }: BoxProps) => (
  <div {...props} {...lookOf(viewLook, styles.ground, style)} />
);

// What lies below the content of a box stays above whatever lies below the box.
const styles = browserStyles({ ground: { zIndex: 0 } });
