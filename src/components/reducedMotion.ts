import { AccessibilityInfo } from 'react-native';

let isReduced = false;
AccessibilityInfo.isReduceMotionEnabled().then((is) => (isReduced = is));
AccessibilityInfo.addEventListener('reduceMotionChanged', (is) => (isReduced = is));

/** Whoever asked the phone for less motion sees things appear instead of travel. */
export const isMotionReduced = () => isReduced;
