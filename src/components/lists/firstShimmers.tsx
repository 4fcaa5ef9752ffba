import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { Box } from '../../platform/box';
import { hasNativeDriver } from '../../platform/motion';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { useDelayedLoading } from '../useDelayedLoading';

/**
 * Skeletons, grey pictures of what is to come: a page or a list shows one while its first rows are on their
 * way. Every shape is a rectangle on a plane as wide as the window; a disc is one with round corners. Here are
 * those of the first screen. The others stand in `Shimmers.tsx`, and come with the other pages.
 */

export type Shape = {
  left: number;
  top: number;
  width: number;
  height: number;
  borderRadius: number;
};

const { width: W, height: H } = Dimension;

export const bar = (
  left: number,
  top: number,
  width: number,
  height: number,
  borderRadius = 5,
): Shape => ({ left, top, width, height, borderRadius });

export const disc = (x: number, y: number, radius: number) =>
  bar(x - radius, y - radius, 2 * radius, 2 * radius, radius);

export const lowered = (by: number) => (shape: Shape) => ({ ...shape, top: shape.top + by });

/** So many rows of the same shapes, this far below each other. */
export const repeated = (times: number, distance: number, shapes: Shape[]) =>
  [...Array(times).keys()].flatMap((row) => shapes.map(lowered(row * distance)));

/** In milliseconds. What comes at once needs no sweep, and would wait for it. */
const SWEEPS_AFTER = 300;
const SWEEP = 2000;

type Look = { height?: number; base?: string; highlight?: string };
export const grey: Look = { base: colors.mediumGray };

/** Draws the shapes and lets a lighter band sweep over all of them as if they were one. */
export const shimmer = (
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

export const menuDots = [20, 27, 34].map((y) => disc(W - 20, y, 2));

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

export const NewsShimmer = shimmer(
  [
    bar(15, 16, 70, 88),
    bar(100, 25, 179, 10, 0),
    bar(100, 50, 129, 10, 0),
    bar(100, 77, 187, 10, 0),
  ],
  { ...grey, height: 120 },
);
