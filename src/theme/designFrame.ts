import { Dimensions, Platform } from 'react-native';

const { width, height } = Dimensions.get('window');
// A phone may lie on its side as the app starts. A browser's window is as wide as it is.
const liesOnItsSide = Platform.OS !== 'web' && width > height;

/** The window as it was at the start, upright. The app keeps to portrait, so it stays right. */
export const Dimension = liesOnItsSide ? { width: height, height: width } : { width, height };

/** For screens laid out on a frame of 390 by 812 points. `deviceMetrics` has the other frame. */
export const widthRatio = Dimension.width / 390;
export const heightRatio = Dimension.height / 812;
