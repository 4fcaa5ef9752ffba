import { Dimension } from './designFrame';

export const deviceHeight = Dimension.height;
export const deviceWidth = Dimension.width;

/** For screens laid out on a frame of 375 by 667 points. `designFrame` has the other frame. */
export const heightRatio = deviceHeight / 667;
export const widthRatio = deviceWidth / 375;

/** What a strip of so many points leaves of the window's height. */
export const calc = (points = 100) => deviceHeight - points * heightRatio;

export const ONE_SECOND_IN_MS = 1000;

/** How the phone vibrates while a call rings, in milliseconds. */
export const PATTERN = [1000, 2000, 3000];
