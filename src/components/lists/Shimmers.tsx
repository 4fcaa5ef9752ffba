import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { Box } from '../../platform/box';
import { hasNativeDriver } from '../../platform/motion';
import { colors } from '../../theme/colors';
import { FANZONE_IMAGE_CELL_HEIGHT } from '../../theme/constants';
import { Dimension } from '../../theme/designFrame';
import { useDelayedLoading } from '../useDelayedLoading';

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

const lowered = (by: number) => (shape: Shape) => ({ ...shape, top: shape.top + by });

/** So many rows of the same shapes, this far below each other. */
const repeated = (times: number, distance: number, shapes: Shape[]) =>
  [...Array(times).keys()].flatMap((row) => shapes.map(lowered(row * distance)));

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
    const isSlow = useDelayedLoading(true, SWEEPS_AFTER);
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

const CARD = W / 2 - 30;
export const FavPlayerShimmer = shimmer(
  repeated(3, CARD + 43, [bar(10, 0, CARD, CARD, 10), bar(W / 2, 0, CARD, CARD, 10)]),
);

const PICTURE = CARD / 1.5;
const album = (rows: number) => [
  bar(0, 0, W - 30, 40, 10),
  ...repeated(rows, PICTURE + 40, [
    bar(10, 50, CARD, PICTURE, 10),
    bar(W / 2 - 10, 50, CARD, PICTURE, 10),
  ]),
];
export const TrophyRoomShimmer = shimmer(repeated(3, 2 * PICTURE + 180, album(2)));
export const TrophyGalleryShimmer = shimmer(album(6));

const COVER = FANZONE_IMAGE_CELL_HEIGHT;
const zone = (left: number) => [bar(left, 0, W / 2 - 20, COVER, 6), bar(left, COVER + 9, W / 4, 8)];
export const ZonesShimmer = shimmer(
  repeated(6, COVER + 63, [...zone(5), ...zone(W / 2 - 5)]),
  grey,
);

const square = (left: number, top: number) => bar(left, top, W / 2 - 20, W / 2 - 20, 10);

export const GalleryShimmer = shimmer(
  repeated(6, W / 2 - 10, [square(5, 5), square(W / 2 - 5, 5)]),
  grey,
);

/** The first three of a gallery, side by side. */
const THIRD = (W - 45) / 3;
export const MediaStripShimmer = shimmer(
  [0, 1, 2].map((index) => bar(15 + index * (THIRD + 7.5), 0, THIRD, THIRD, 10)),
  { ...grey, height: THIRD },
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

export const NotificationShimmer = shimmer(
  repeated(10, 61, [disc(40, 30, 20), bar(70, 17, W - 90, 6, 3), bar(70, 37, 82, 6, 3)]),
  { base: '#d8d5d5', highlight: '#fffafa' },
);

export const CommentShimmer = shimmer(
  repeated(10, 92, [
    disc(28, 28, 13),
    bar(51, 18, 120, 8, 3),
    bar(51, 38, W - 90, 8, 3),
    bar(51, 58, 90, 8, 3),
  ]),
);

/** Pictures and names where `Row` has them, with the buttons at its end. */
const people = (nameWidth: number, ...buttons: Shape[]) =>
  repeated(10, 58, [disc(40, 29, 20), bar(72, 21, nameWidth, 16), ...buttons]);
const button = (left: number, width: number) => bar(left, 15, width, 28, 14);

export const FavTeamShimmer = shimmer(people(W / 2));
export const LockerRoomTeammates = shimmer(people(W / 2));
export const LockerRoomSendRequest = shimmer(people(W / 3, button(W - 130, 110)));
export const LockerRoomRecivedRequest = shimmer(
  people(W / 5, button(W - 160, 64), button(W - 84, 64)),
);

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
  ...repeated(8, 80, [bar(20, H / 4.7 + 50, W - 40, 60, 10)]),
]);
