const units = [
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
] as const;

/** "1.5K". The unit follows the count itself, so 999,999 reads "1000K". */
export function formatViewCount(known?: number | null) {
  const count = known ?? 0;
  const unit = units.find(([size]) => count >= size);
  if (!unit) return String(count);
  const [size, letter] = unit;
  return (count / size).toFixed(1).replace('.0', '') + letter;
}
