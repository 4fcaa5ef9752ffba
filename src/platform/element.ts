import type { CSSProperties } from 'react';
import type { StyleProp } from 'react-native';
// @ts-expect-error -- the toolkit's browser half has no types
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';

/**
 * For the browser's halves. The toolkit's own views and texts run a dozen hooks at each drawing and
 * work their styles out anew; a plain element with the same class names does neither.
 */
type Look = { className: string; style?: CSSProperties };

// The app's styles are constants, so a combination is worked out once. It hangs on its last style.
type Known = { look?: Look; next: WeakMap<object, Known> };
const known: Known = { next: new WeakMap() };

/** The class names and style of an element. Later styles win. */
export function lookOf(...styles: StyleProp<any>[]): Look {
  let found = known;
  for (const style of styles.flat(Infinity)) {
    if (!style) continue;
    let next = found.next.get(style);
    if (!next) {
      const first = firstLike(style);
      next = found.next.get(first) ?? { next: new WeakMap() };
      found.next.set(first, next).set(style, next);
    }
    found = next;
  }
  return (found.look ??= compiled(styles));
}

// Some styles, such as a size, are new objects at each drawing: the first with the same values stands for
// them. Not for ever, since an animation has new values each time.
const firsts = new Map<string, object>();
function firstLike(style: object) {
  const content = JSON.stringify(style);
  const first = firsts.get(content) ?? style;
  if (firsts.size > 1000) firsts.clear();
  firsts.set(content, first);
  return first;
}

function compiled(styles: StyleProp<any>[]): Look {
  const [className, style] = StyleSheet(styles, { writingDirection: 'ltr' });
  return { className, style };
}

/** Styles that only a browser knows. What `$raw` ends is a whole look: every other style overrules it. */
export const browserStyles = <Name extends string>(
  styles: Record<Name, CSSProperties>,
): Record<Name, object> => StyleSheet.create(styles);

/** A bare `div` laid out as the phone lays out a view. */
export const { view$raw: viewLook } = browserStyles({
  view$raw: {
    position: 'relative',
    display: 'flex',
    flexDirection: 'column',
    flexShrink: 0,
    alignItems: 'stretch',
    boxSizing: 'border-box',
    minWidth: 0,
    minHeight: 0,
    borderWidth: 0,
    borderStyle: 'solid',
  },
});
