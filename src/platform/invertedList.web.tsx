import {
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useMemo,
  useRef,
  type RefObject,
} from 'react';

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
  const place = usePlace(scroller);
  useImperativeHandle(ref, () => ({
    scrollToOffset: ({ offset, animated }) => {
      place.set(offset);
      scroller.current!.scrollTo({ top: -offset, behavior: animated ? 'smooth' : 'instant' });
    },
  }));

  /** The height at which more has been asked for: once is enough. */
  const askedAt = useRef(0);
  const lookAhead = () => {
    const { scrollTop, scrollHeight, clientHeight } = scroller.current!;
    if (clientHeight === 0) return;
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
        // The news of a scroll may come when the page is covered already: it would say 0.
        if (scroller.current!.clientHeight === 0) return;
        place.restore();
        // Upwards the browser counts below zero.
        const offset = -scroller.current!.scrollTop;
        onScroll(offset, place.follow(offset));
        lookAhead();
      }}
      {...lookOf(viewLook, styles.list)}
    >
      <div {...lookOf(viewLook, styles.rows, beginsAtTop && styles.fromTop)}>{content}</div>
    </div>
  );
}

/** What lies below a row, in points. */
const heightBelow = (row?: HTMLElement) =>
  row?.isConnected ? row.parentElement!.offsetHeight - row.offsetTop - row.offsetHeight : 0;

/**
 * In a browser a covered page has no size, and when it is back it has lost the reader's place. So that is
 * remembered, as the way up from the row that was the lowest: newer ones may have come below it.
 */
function usePlace(scroller: RefObject<HTMLDivElement | null>) {
  const place = useRef<{ row?: HTMLElement; above: number }>({ above: 0 });
  const isCovered = useRef(false);

  const restore = () => {
    if (!isCovered.current || scroller.current!.clientHeight === 0) return;
    isCovered.current = false;
    const { row, above } = place.current;
    scroller.current!.scrollTo({ top: -(above + heightBelow(row)) });
  };
  const look = useEffectEvent(() => {
    restore();
    isCovered.current = scroller.current?.clientHeight === 0;
  });
  useEffect(() => {
    const observer = new ResizeObserver(look);
    observer.observe(scroller.current!);
    return () => observer.disconnect();
  }, [scroller]);

  return {
    restore,
    set: (offset: number) => void (place.current = { above: offset }),
    /** Tells whether the reader has moved, or only the list, to make room for a row. */
    follow(offset: number) {
      const { row, above } = place.current;
      const hasMoved = Math.abs(above + heightBelow(row) - offset) > 1;
      // Whoever is at the end stays there.
      const rows = offset > 0 ? scroller.current!.firstElementChild!.children : [];
      const lowest = rows[1] as HTMLElement | undefined;
      place.current = { row: lowest, above: offset - heightBelow(lowest) };
      return hasMoved;
    },
  };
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
