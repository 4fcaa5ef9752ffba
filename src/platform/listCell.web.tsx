import { useLayoutEffect, type CSSProperties, type RefObject } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { lookOf, viewLook } from './element';
import type { ListCellProps } from './listCell';

const listeners = new WeakMap<Element, ListCellProps['onLayout']>();

const observer = new ResizeObserver((entries) =>
  entries.forEach(({ target }) => {
    const { offsetWidth: width, offsetHeight: height } = target as HTMLElement;
    const layout = { x: 0, y: 0, width, height };
    listeners.get(target)?.({ nativeEvent: { layout } } as LayoutChangeEvent);
  }),
);

/** The toolkit's view would also find out where on the page it lies, through all that holds it. */
export function ListCell({ ref, onLayout, style, children }: ListCellProps) {
  useLayoutEffect(() => void listeners.set(ref.current!, onLayout), [ref, onLayout]);
  useLayoutEffect(() => {
    const frame = ref.current!;
    observer.observe(frame);
    return () => observer.unobserve(frame);
  }, [ref]);
  return (
    <div
      ref={ref as RefObject<HTMLDivElement>}
      {...lookOf(viewLook)}
      style={style as CSSProperties}
    >
      {children}
    </div>
  );
}
