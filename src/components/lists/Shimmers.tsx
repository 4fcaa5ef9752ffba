import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { Box } from '../../platform/box';
import { hasNativeDriver } from '../../platform/motion';
import { colors } from '../../theme/colors';
import { FANZONE_IMAGE_CELL_HEIGHT } from '../../theme/constants';
import { Dimension } from '../../theme/designFrame';
import { useIsLate } from '../useIsLate';

/**
 * Grey pictures of what is to come: a page or a list shows one while its first rows are on their way.
 * Every shape is a rectangle on a plane as wide as the window; a disc is one with round corners.
 */

type Shape = { left: number; top: number; width: number; height: number; borderRadius: number };

const { width: W, height: H } = Dimension;

const bar = (
  left: number,
  top: number,
  width: number,
  height: number,
  borderRadius = 5,
): Shape => ({ left, top, width, height, borderRadius });

const disc = (x: number, y: number, radius: number) =>
  bar(x - radius, y - radius, 2 * radius, 2 * radius, radius);

/** In milliseconds. What comes at once needs no sweep, and would wait for it. */
const SWEEPS_AFTER = 300;
const SWEEP = 2000;

type Look = { height?: number; base?: string; highlight?: string };
const grey: Look = { base: colors.mediumGray };

/** Draws the shapes and lets a lighter band sweep over all of them as if they were one. */
const shimmer = (
  shapes: Shape[],
  { height = H, base = '#f3f3f3', highlight = '#ecebeb' }: Look = {},
) =>
  function Shimmer() {
    const [sweep] = useState(() => new Animated.Value(-W));
    const isSlow = useIsLate(true, SWEEPS_AFTER);
    useEffect(() => {
      if (!isSlow) return;
      const sweeping = Animated.loop(
        Animated.timing(sweep, {
          toValue: W,
          duration: SWEEP,
          easing: Easing.inOut(Easing.ease),
          isInteraction: false,
          useNativeDriver: hasNativeDriver,
        }),
      );
      sweeping.start();
      return () => sweeping.stop();
    }, [isSlow, sweep]);

    return (
      <Box role="progressbar" aria-label="Loading" style={[styles.plane, { height }]}>
        {shapes.map((shape, index) => (
          <Box key={index} style={[styles.shape, shape, { backgroundColor: base }]}>
            {isSlow && (
              <Animated.View
                style={[styles.band, { left: -shape.left, transform: [{ translateX: sweep }] }]}
              >
                <LinearGradient
                  colors={[base, highlight, base]}
                  start={{ x: 0, y: 0 }}
                  end={{ x: 1, y: 0 }}
                  style={StyleSheet.absoluteFill}
                />
              </Animated.View>
            )}
          </Box>
        ))}
      </Box>
    );
  };

const styles = StyleSheet.create({
  plane: { width: W, overflow: 'hidden' },
  shape: { position: 'absolute', overflow: 'hidden' },
  band: { position: 'absolute', top: 0, bottom: 0, width: W },
});

// Posts

const menuDots = [20, 27, 34].map((y) => disc(W - 20, y, 2));
const lowered = (by: number) => (shape: Shape) => ({ ...shape, top: shape.top + by });

export const FeedShimmer = shimmer(
  [
    disc(31, 31, 15),
    bar(58, 18, 140, 10, 2),
    bar(58, 34, 140, 10, 2),
    bar(-1, 57, W, 280, 2),
    ...menuDots,
  ],
  grey,
);

export const FanzoneDetailsShimmer = shimmer(
  [
    bar(0, 0, W, 150, 0),
    bar(0, 160, W / 2, 50, 0),
    bar(W / 2 + 10, 160, W / 2 - 10, 50, 0),
    ...[disc(31, 31, 15), ...menuDots].map(lowered(210)),
    bar(58, 230, 140, 10, 2),
    bar(58, 245, 140, 10, 2),
    bar(-1, 270, W, 280, 2),
  ],
  grey,
);

// Grids of two columns

/** Tiles in rows at these heights. On a tall window they would reach into the next row. */
const tiles = (left: number, rows: number[], room: number) =>
  rows.flatMap((top) =>
    [left, W / 2 - 15].map((x) => bar(x, top, W / 2 - 30, Math.min(H / 4 - 30, room))),
  );

const CARD = W / 2 - 30;
export const FavPlayerShimmer = shimmer(
  [0, 1, 2].flatMap((row) =>
    [10, W / 2].map((left) => bar(left, row * (CARD + 43), CARD, CARD, 10)),
  ),
);

export const TrophyRoomShimmer = shimmer([
  bar(0, 0, W - 40, 30),
  ...tiles(-1, [50, 217], 157),
  bar(0, 420, W - 40, 30),
  ...tiles(-1, [470], 157),
]);

export const TrophyGalleryShimmer = shimmer([
  bar(0, 0, W - 40, 35),
  ...tiles(0, [50, 217, 390, 560], 157),
]);

export const FanzoneShimmer = shimmer(tiles(0, [20, 197, 374, 551], 167));

export const ZonesShimmer = shimmer(
  [0, FANZONE_IMAGE_CELL_HEIGHT + 20].flatMap((top) =>
    [0, W / 2 - 10].map((x) => bar(x, top, W / 2 - 20, FANZONE_IMAGE_CELL_HEIGHT)),
  ),
  grey,
);

const square = (left: number, top: number) => bar(left, top, W / 2 - 20, W / 2 - 20, 10);

export const GalleryShimmer = shimmer(
  [0, W / 2, W].flatMap((top) => [square(3, top), square(W / 2 - 5, top)]),
  grey,
);

export const VarnoTvShimmer = shimmer(
  [
    square(5, 5),
    square(W / 2 - 5, 5),
    square(5, W / 2 - 5),
    square(5, W - 15),
    { ...square(W / 2 - 5, W / 2 - 5), height: W / 2 + W / 4 },
  ],
  grey,
);

// Lists

const ten = [...Array(10).keys()];

export const NotificationShimmer = shimmer(
  ten.flatMap((row) =>
    [disc(40, 30, 20), bar(70, 17, 258, 6, 3), bar(70, 38, 82, 6, 3)].map(lowered(61 * row)),
  ),
  { base: '#d8d5d5', highlight: '#fffafa' },
);

export const CommentShimmer = shimmer(
  ten.flatMap((row) =>
    [
      disc(28, 28, 13),
      bar(51, 18, 120, 8, 3),
      bar(51, 38, W - 90, 8, 3),
      bar(51, 58, 90, 8, 3),
    ].map(lowered(92 * row)),
  ),
);

export const FavTeamShimmer = shimmer(
  ten.flatMap((row) => [disc(40, 29 + 58 * row, 20), bar(72, 21 + 58 * row, W / 2, 16)]),
);

/** People with a name, and with buttons that begin at these places. */
const people = (nameWidth: number, buttons: number[]) =>
  [31, 91, 161, 231, 301, 371, 441, 511, 581].flatMap((y, row) => [
    disc(48, y + 8, 20),
    bar(80, row === 0 ? 30 : y + 1, nameWidth, 15),
    ...buttons.map((x) => bar(x, y - 6, 50, 25)),
  ]);

export const LockerRoomTeammates = shimmer(people(W / 2, []));
export const LockerRoomSendRequest = shimmer(people(W / 3, [230, 290]));
export const LockerRoomRecivedRequest = shimmer(people(W / 3, [280]));

export const NewsShimmer = shimmer(
  [
    bar(15, 16, 70, 88),
    bar(100, 25, 179, 10, 0),
    bar(100, 50, 129, 10, 0),
    bar(100, 77, 187, 10, 0),
  ],
  { ...grey, height: 120 },
);

// Forms

export const ProfileEditShimmer = shimmer([
  bar(0, 0, W, H / 4.7, 0),
  ...ten.slice(2).map((row) => bar(20, H / 4.7 + 50 + 80 * (row - 2), W - 40, 60, 10)),
]);
