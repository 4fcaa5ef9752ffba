import { Dimensions, Platform } from 'react-native';

const { width, height } = Dimensions.get('window');
// A phone may lie on its side as the app starts. A browser's window is as wide as it is.
const liesOnItsSide = Platform.OS !== 'web' && width > height;

/** The window as it was at the start, upright. The app keeps to portrait, so it stays right. */
export const Dimension = liesOnItsSide ? { width: height, height: width } : { width, height };

/** The window beside the frame that screens are laid out on, 390 by 812 points. */
export const widthRatio = Dimension.width / 390;
export const heightRatio = Dimension.height / 812;

/** The same for the chat, whose frame has 375 by 667 points. */
export const chatWidthRatio = Dimension.width / 375;
export const chatHeightRatio = Dimension.height / 667;
