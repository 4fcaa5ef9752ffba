/*
 * Turns through the news in an endless loop, with dots for the place in the row. The pager reports
 * its page, the page sets two timers, and these move the pager again, which starts the next round.
 * Focus inside stops both timers, and losing it starts them afresh. A single piece of news is
 * drawn without pager or dots.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../theme/colors';
import { useWidth } from '../../theme/designFrame';
import type { NewsItem } from '../../types/records';
import { Pager, type PagerHandle } from '../post/Pager';
import { NewsCell, type NewsPress } from './NewsCell';
import { NEWS_ROW } from './NewsStyles';

/** In milliseconds. */
const TURNS_EVERY = 5000;
/**
 * Has to stay well below the time of a turn, so that the page is back in the middle row before the
 * next turn starts.
 */
const SETTLES_AFTER = 500;

/**
 * A dot's height of 8 and the padding of 15 above and below it.
 */
const DOTS = 38;
export const NEWS_CAROUSEL_HEIGHT = NEWS_ROW + DOTS;

type NewsCarouselProps = NewsPress & { newsData: NewsItem[] };

/** The news one by one. They turn by themselves, and after the last comes the first. */
export const NewsCarousel = (props: NewsCarouselProps) => (
  <Carousel key={props.newsData.length} {...props} />
);

/**
 * Keyed by the count from outside: when the number of news changes, this mounts anew and `page`
 * starts at the new middle row.
 */
function Carousel({ newsData, ...press }: NewsCarouselProps) {
  const count = newsData.length;
  const pager = useRef<PagerHandle>(null);
  const width = useWidth();

  // The row stands there three times. Whoever leaves the middle one is put back, which nobody sees.
  const [page, setPage] = useState(count);
  // The place within one row, whichever of the three the pager is in: with 4 news, pages 3, 7 and
  // 11 all show index 3.
  const shown = page % count;
  // A turn would take the page away from whoever has come to it with the keyboard.
  const [isHeld, setIsHeld] = useState(false);
  // With 4 news, page 7 turns to 8, the first of the last row. That shows index 0, so after half a
  // second the pager is put on page 4, and the next turn goes to 5.
  useEffect(() => {
    if (count < 2 || isHeld) return;
    const inTheMiddle = count + shown;
    const settle = setTimeout(() => {
      if (page !== inTheMiddle) pager.current?.turnTo(inTheMiddle, false);
    }, SETTLES_AFTER);
    const turn = setTimeout(() => pager.current?.turnTo(inTheMiddle + 1), TURNS_EVERY);
    // Every new page clears both timers, so a swipe by hand also gets its full time before the
    // next turn.
    return () => {
      clearTimeout(settle);
      clearTimeout(turn);
    };
  }, [count, isHeld, page, shown]);

  const cell = (item: NewsItem) => <NewsCell item={item} {...press} />;
  if (count === 1) {
    return (
      <>
        {cell(newsData[0])}
        <View style={styles.noDots} />
      </>
    );
  }
  return (
    <View onFocus={() => setIsHeld(true)} onBlur={() => setIsHeld(false)}>
      <Pager
        ref={pager}
        pages={3 * count}
        firstPage={count}
        width={width}
        height={NEWS_ROW}
        onPage={setPage}
        renderPage={(number) => cell(newsData[number % count])}
      />
      <View style={styles.dots}>
        {newsData.map(({ _id }, index) => (
          <View key={_id} style={[styles.dot, index === shown && styles.activeDot]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingVertical: 15,
    backgroundColor: colors.lightBlue,
  },
  dot: {
    width: 8,
    height: 8,
    marginRight: -3,
    borderRadius: 6,
    backgroundColor: colors.dotLightBlue,
  },
  activeDot: { backgroundColor: colors.blueDark },
  noDots: { padding: 10 },
});
