/** Dice that fall the same way at each start. */
export function seededRandom(seed: number) {
  const roll = () => {
    seed = (seed + 0x6d2b79f5) | 0;
    let mixed = Math.imul(seed ^ (seed >>> 15), 1 | seed);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  /** A whole number below `limit`. */
  const below = (limit: number) => Math.floor(roll() * limit);

  const shuffled = <Card>(cards: readonly Card[]) => {
    const left = [...cards];
    return cards.map(() => left.splice(below(left.length), 1)[0]);
  };

  /** Deals card after card and shuffles when none is left, so that nothing comes twice in a row. */
  const deck = <Card>(cards: readonly Card[]) => {
    let left = shuffled(cards);
    return () => {
      const card = left.pop() as Card;
      if (left.length === 0) left = [card, ...shuffled(cards.filter((other) => other !== card))];
      return card;
    };
  };

  return { below, shuffled, deck, happens: (share: number) => roll() < share };
}
