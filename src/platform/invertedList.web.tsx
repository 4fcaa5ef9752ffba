import { useDeferredValue, useEffect, useImperativeHandle, useMemo, useRef } from 'react';

import { browserStyles, lookOf, viewLook } from './element';
import type { InvertedListProps } from './invertedList';

/**
 * A browser begins at the lower end by itself, where the toolkit's list would turn each row by a transform,
 * and make the browser sort them into layers at each frame.
 */
export function InvertedList<Item>({
  ref,
  data,
  keyExtractor,
  renderItem,
  below,
  above,
  beginsAtTop,
  onScroll,
  onEndReached,
}: InvertedListProps<Item>) {
  const scroller = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => ({
    scrollToOffset: ({ offset, animated }) =>
      scroller.current!.scrollTo({ top: -offset, behavior: animated ? 'smooth' : 'instant' }),
  }));

  /** The height at which more has been asked for: once is enough. */
  const askedAt = useRef(0);
  const lookAhead = () => {
    const { scrollTop, scrollHeight, clientHeight } = scroller.current!;
    const isFar = scrollHeight + scrollTop - clientHeight > clientHeight;
    if (!isFar && askedAt.current !== scrollHeight) onEndReached();
    askedAt.current = isFar ? 0 : scrollHeight;
  };
  useEffect(lookAhead);

  const rows = useMemo(
    () =>
      data.map((item, index) => <div key={keyExtractor(item)}>{renderItem({ item, index })}</div>),
    [data, keyExtractor, renderItem],
  );

  // Older rows come while somebody scrolls: they are drawn between the frames, and shown at once.
  const content = useDeferredValue(
    <>
      <div>{below}</div>
      {rows}
      <div>{above}</div>
    </>,
  );

  return (
    <div
      ref={scroller}
      onScroll={() => {
        // Upwards the browser counts below zero.
        onScroll(-scroller.current!.scrollTop);
        lookAhead();
      }}
      {...lookOf(viewLook, styles.list)}
    >
      <div {...lookOf(viewLook, styles.rows, beginsAtTop && styles.fromTop)}>{content}</div>
    </div>
  );
}

const styles = browserStyles({
  list: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'column-reverse',
    overflowX: 'hidden',
    overflowY: 'auto',
    // A layer of its own, or each frame of a scroll paints the page anew.
    transform: 'translateZ(0)',
  },
  rows: { flexDirection: 'column-reverse' },
  fromTop: { flexGrow: 1, justifyContent: 'flex-end' },
});
