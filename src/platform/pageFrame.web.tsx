import { browserStyles, lookOf, viewLook } from './element';
import type { PageFrameProps } from './pageFrame';

/** Where the keyboard and a browser's screen reader begin on a page. */
export const PageFrame = ({ id, title, children }: PageFrameProps) => (
  <div
    id={id}
    role="region"
    aria-label={title || undefined}
    tabIndex={-1}
    {...lookOf(viewLook, styles.page)}
  >
    {children}
  </div>
);

const styles = browserStyles({ page: { flex: 1 } });
