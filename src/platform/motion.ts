import { AccessibilityInfo, Platform } from 'react-native';

let isReduced = false;
const keep = (now: boolean) => void (isReduced = now);
AccessibilityInfo.isReduceMotionEnabled().then(keep, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', keep);

/** Whether the phone is set to show fewer animations. */
export const isMotionReduced = () => isReduced;

/** Browsers have no second thread for animations, and say so in their console when asked. */
export const hasNativeDriver = Platform.OS !== 'web';
