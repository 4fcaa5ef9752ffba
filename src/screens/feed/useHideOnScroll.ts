import type { FlashListRef } from '@shopify/flash-list';
import { useState, type RefObject } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { hasNativeDriver, isMotionReduced } from '../../platform/motion';

/** Where a post has its time and its menu, and where its buttons: from its top, and from its bottom. */
const HEAD = 56;
const FOOT = 74;
/** From the lower edge of the list to that of the button, and to its upper edge. */
const BUTTON = { from: 15, to: 65 };
/** The button climbs past one post without room for it, but no further. */
const HIGHEST = 350;
/** A list that has not moved for so long rests, in milliseconds. */
const REST = 150;

type List = RefObject<Pick<
  FlashListRef<unknown>,
  'getFirstItemOffset' | 'computeVisibleIndices' | 'getLayout' | 'getWindowSize'
> | null>;

/**
 * For a button that floats over posts. It makes way while one scrolls down, and comes back after a
 * scroll up, where it hides neither a post's time nor its menu or buttons. No scroll redraws anything.
 */
export function useHideOnScroll(list: List) {
  const [button] = useState(() => {
    const size = new Animated.Value(1);
    const rise = new Animated.Value(0);
    const move = (value: Animated.Value, toValue: number) =>
      isMotionReduced()
        ? value.setValue(toValue)
        : Animated.timing(value, {
            toValue,
            duration: 150,
            useNativeDriver: hasNativeDriver,
          }).start();

    let top = 0;
    let isShown = true;
    let rest: ReturnType<typeof setTimeout>;
    const showAtRest = () => {
      clearTimeout(rest);
      rest = setTimeout(() => {
        move(rise, -wayToRoom(list, top));
        if (!isShown) move(size, 1);
        isShown = true;
      }, REST);
    };
    return {
      style: { transform: [{ translateY: rise }, { scale: size }] },
      // News above the posts, or the first posts themselves, have come.
      onCommitLayoutEffect: () => isShown && showAtRest(),
      // The keyboard reaches it, too, where it has made way.
      onFocus: showAtRest,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const { y } = nativeEvent.contentOffset;
        // Browsers report the end of a scroll as one more.
        if (y === top) return;
        const isDown = y > top;
        top = y;
        if (y > 0 && isDown) {
          clearTimeout(rest);
          if (isShown) move(size, 0);
          isShown = false;
        } else showAtRest();
      },
    };
  });
  return button;
}

/**
 * How far the button must rise to lie over the text or the picture of a post. Posts of one line have no
 * room for it: over several of them it stays in its corner.
 */
function wayToRoom({ current: list }: List, top: number) {
  if (!list) return 0;
  const edge = top + list.getWindowSize().height - list.getFirstItemOffset();
  let way = 0;
  const { startIndex, endIndex } = list.computeVisibleIndices();
  for (let index = endIndex; index >= startIndex; index -= 1) {
    const post = list.getLayout(index);
    if (!post) continue;
    const foot = edge - (post.y + post.height);
    const head = edge - post.y;
    for (const [from, to] of [
      [foot, foot + FOOT],
      [head - HEAD, head],
    ]) {
      if (way + BUTTON.from < to && way + BUTTON.to > from) way = to - BUTTON.from;
    }
  }
  return way > HIGHEST ? 0 : way;
}
