import { Asset } from 'expo-asset';

import { log } from './log';

/** Browsers play nothing before the first tap on a page: that is no failure. */
function load(sound: number) {
  const player = new Audio(Asset.fromModule(sound).uri);
  const play = () => {
    player.currentTime = 0;
    player.play().catch((failure) => log('No sound:', failure));
  };
  return { player, play };
}

export const loadSound = (sound: number) => load(sound).play;

export function loadLoop(sound: number) {
  const { player, play } = load(sound);
  player.loop = true;
  return { start: play, stop: () => player.pause() };
}
