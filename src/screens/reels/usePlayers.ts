import { useCallback, useState } from 'react';

/** Places beside the reel in front, in the order in which they load. */
const NEIGHBOURS = [1, 2, -1];

/**
 * Which reels hold a player. One loads at a time, the one in front first: on a slow line it gets all
 * there is.
 */
export function usePlayers(current: number, reels: number) {
  /** Those that move, or stand ready to, or never will. */
  const [settled, setSettled] = useState<number[]>([]);
  const [hasStarted, setHasStarted] = useState(false);
  const near = [0, ...NEIGHBOURS]
    .map((step) => current + step)
    .filter((reel) => reel >= 0 && reel < reels);

  // Who is no longer near has lost the player.
  const kept = settled.filter((reel) => near.includes(reel));
  if (kept.length < settled.length) setSettled(kept);
  const loading = near.find((reel) => !kept.includes(reel));

  const onSettled = useCallback((reel: number) => {
    setHasStarted(true);
    setSettled((before) => (before.includes(reel) ? before : [...before, reel]));
  }, []);

  return {
    holdsPlayer: (reel: number) => reel === loading || kept.includes(reel),
    hasStarted,
    onSettled,
  };
}
