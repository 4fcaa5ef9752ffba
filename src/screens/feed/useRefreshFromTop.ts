import type { FlashListRef } from '@shopify/flash-list';
import { useRef, type RefObject } from 'react';

import { afterPaint } from '../../components/afterPaint';
import type { Outcome } from '../../components/lists/usePagedList';

/** How long the list may take to scroll to its top, in milliseconds. */
const SCROLL_TIME = 1000;

/** Goes to the top for what is to come there. When nothing comes, the person is back in place. */
export function useRefreshFromTop<Row>(list: RefObject<FlashListRef<Row> | null>) {
  const left = useRef<{ place: number; at: number }>(undefined);
  const taps = useRef(0);
  const offset = () => list.current?.getAbsoluteLastScrollOffset() ?? 0;

  return async (refresh: () => Promise<Outcome>) => {
    const tap = (taps.current += 1);
    // An impatient second tap comes from the way to the top.
    left.current ??= { place: offset(), at: Date.now() };
    list.current?.scrollToOffset({ offset: 0, animated: true });
    const outcome = await refresh();
    if (tap !== taps.current) return;
    const { place, at } = left.current;
    left.current = undefined;
    // Who has gone on reading in the meantime stays there.
    const isWaiting = offset() <= 0 || Date.now() - at < SCROLL_TIME;
    if (outcome !== 'lost' || !isWaiting) return;
    const goBack = () => list.current?.scrollToOffset({ offset: place, animated: false });
    goBack();
    // A browser that was on its way to the top still adds its last step.
    afterPaint(goBack);
  };
}
