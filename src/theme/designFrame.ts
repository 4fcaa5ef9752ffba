import { Dimensions, Platform, useWindowDimensions } from 'react-native';

// A browser's window is as wide as it is.
const liesOnItsSide = ({ width, height }: { width: number; height: number }) =>
  Platform.OS !== 'web' && width > height;

const { width, height } = Dimensions.get('window');

/**
 * The window as it was at the start, upright. It may change later: for what must never be wider than the
 * window take `useWidth`, or a part of whatever lies around.
 */
export const Dimension = liesOnItsSide({ width, height })
  ? { width: height, height: width }
  : { width, height };

/**
 * The width of the window now. People unfold a phone, or let two apps share its screen. A screen that a video
 * has turned changes nothing on the pages below.
 */
export function useWidth() {
  const window = useWindowDimensions();
  const isTurned = liesOnItsSide(Dimensions.get('screen'));
  return isTurned ? Math.min(window.width, window.height) : window.width;
}

/** The window beside the frame that screens are laid out on, 390 by 812 points. */
export const widthRatio = Dimension.width / 390;
export const heightRatio = Dimension.height / 812;

/** The same for the chat, whose frame has 375 by 667 points. */
export const chatWidthRatio = Dimension.width / 375;
export const chatHeightRatio = Dimension.height / 667;
