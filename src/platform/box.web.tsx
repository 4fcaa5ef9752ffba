import type { BoxProps } from './box';
import { browserStyles, lookOf, viewLook } from './element';

/**
 * It passes on what a box knows, and nothing else: where a name leads nowhere, it takes the place of a
 * `Pressable`, and React would complain to the developer of the presses that come with it.
 */
export const Box = ({
  role,
  'aria-label': label,
  'aria-hidden': isHidden,
  style,
  children,
}: BoxProps) => (
  <div
    role={role}
    aria-label={label}
    aria-hidden={isHidden}
    {...lookOf(viewLook, styles.ground, style)}
  >
    {children}
  </div>
);

// What lies below the content of a box stays above whatever lies below the box.
const styles = browserStyles({ ground: { zIndex: 0 } });
