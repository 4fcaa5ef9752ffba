import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The window as it was at the start. The app keeps to portrait, so it stays right. */
export const Dimension = { width, height };

/** For screens laid out on a frame of 390 by 812 points. `deviceMetrics` has the other frame. */
export const widthRatio = width / 390;
export const heightRatio = height / 812;
