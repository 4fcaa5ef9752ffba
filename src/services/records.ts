/**
 * A server may leave out anything, or send null for it. Records are brought in shape with these as they
 * arrive, so that no screen has to ask what is missing.
 */

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The records of a list. Empty places are left out, and whatever else comes in place of a list is an empty one. */
export const recordsOf = <Row>(list: unknown) =>
  (Array.isArray(list) ? list : []).filter(isRecord) as Partial<Row>[];

/** The record with all fields of `blank`: one that is missing, or of another type, is taken from there. */
export function complete<Row extends object, Blank extends object>(sent: Row, blank: Blank) {
  const missing = Object.entries(blank).filter(([field, empty]) => {
    const value = (sent as Record<string, unknown>)[field];
    return Array.isArray(empty) ? !Array.isArray(value) : typeof value !== typeof empty;
  });
  return { ...sent, ...Object.fromEntries(missing) } as Row & Blank;
}
