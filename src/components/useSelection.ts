import { useState } from 'react';

/** Any number of selected things, in the order of their selection. A second tap removes one again. */
export function useSelection<Thing>(keyOf: (thing: Thing) => string, atFirst: Thing[] = []) {
  const [picked, setPicked] = useState(atFirst);
  const isPicked = (thing: Thing) => picked.some((one) => keyOf(one) === keyOf(thing));
  const toggle = (thing: Thing) =>
    setPicked((now) => {
      const others = now.filter((one) => keyOf(one) !== keyOf(thing));
      return others.length < now.length ? others : [...now, thing];
    });
  /** Removes what can't be picked now. */
  const keep = (isThere: (thing: Thing) => boolean) => setPicked((now) => now.filter(isThere));
  return { picked, isPicked, toggle, keep };
}

export type Selection<Thing> = ReturnType<typeof useSelection<Thing>>;
