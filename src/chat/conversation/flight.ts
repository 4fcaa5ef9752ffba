import { Dimensions } from 'react-native';

/** How a heart rises. Both halves of `AnimatedHeart` go by it. */

/** In milliseconds. */
export const FLIGHT = 2000;

/** In points: half the window. */
export const HEIGHT = Math.ceil(Dimensions.get('window').height / 2);

/** Each value belongs to a part of the way, from 0 to 1. In between it changes evenly. */
export type Course = [part: number, value: number][];

export const size: Course = [
  [0, 0],
  [15 / HEIGHT, 1.2],
  [30 / HEIGHT, 1],
  [1, 1],
];

/** To the right, in points. */
export const aside: Course = [
  [0, 0],
  [0.2, -25],
  [0.4, -15],
  [0.6, 0],
  [0.8, 50],
  [1, 0],
];

/** In degrees. */
export const turn: Course = [
  [0, 0],
  [1 / 4, -2],
  [1 / 3, 0],
  [1 / 2, 2],
  [1, 0],
];
