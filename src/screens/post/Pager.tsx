import {
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { ScrollView, View } from 'react-native';

import { Inert } from '../../platform/inert';

export type PagerHandle = { turnTo: (page: number, isAnimated?: boolean) => void };

type PagerProps = {
  ref?: Ref<PagerHandle>;
  pages: number;
  width: number;
  height: number;
  firstPage?: number;
  /** Told of the page that covers at least half of the pager. */
  onPage?: (page: number) => void;
  renderPage: (page: number) => ReactNode;
};

/** Pages side by side, of which a swipe moves one. Only those beside the current one are drawn. */
export function Pager({
  ref,
  pages,
  width,
  height,
  firstPage = 0,
  onPage,
  renderPage,
}: PagerProps) {
  const [current, setCurrent] = useState(firstPage);
  const list = useRef<ScrollView>(null);

  useImperativeHandle(ref, () => ({
    turnTo(page, animated = true) {
      if (page >= 0 && page < pages) list.current?.scrollTo({ x: page * width, animated });
    },
  }));

  // A page keeps its place when the screen is turned.
  const shown = useRef(firstPage);
  useLayoutEffect(() => {
    if (shown.current > 0) list.current?.scrollTo({ x: shown.current * width, animated: false });
  }, [width]);

  const follow = (offset: number) => {
    const page = Math.min(pages - 1, Math.max(0, Math.round(offset / width)));
    if (page === shown.current) return;
    shown.current = page;
    setCurrent(page);
    onPage?.(page);
  };

  return (
    <ScrollView
      ref={list}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      contentOffset={{ x: firstPage * width, y: 0 }}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        // In a browser a covered page has no size, and reports the end of its last scroll as zero.
        if (layoutMeasurement.width > 0) follow(contentOffset.x);
      }}
      style={{ width, height }}
    >
      {Array.from({ length: pages }, (_, page) => (
        <View
          key={page}
          role="group"
          aria-label={`${page + 1} of ${pages}`}
          style={{ width, height }}
        >
          {Math.abs(page - current) <= 1 && (
            <Inert isInert={page !== current}>{renderPage(page)}</Inert>
          )}
        </View>
      ))}
    </ScrollView>
  );
}
