import { Asset } from 'expo-asset';

import { log } from './log';

/** Browsers play nothing before the first tap on a page: that is no failure. */
export function loadSound(sound: number) {
  const player = new Audio(Asset.fromModule(sound).uri);
  return () => {
    player.currentTime = 0;
    player.play().catch((failure) => log('No sound:', failure));
  };
}
