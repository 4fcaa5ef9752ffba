import { Vibration } from 'react-native';

/** Waits, vibrates and waits, again and again, until it is told to stop. In milliseconds. */
export const startVibration = (pattern: [wait: number, vibrate: number, rest: number]) =>
  Vibration.vibrate(pattern, true);

export const stopVibration = () => Vibration.cancel();
