/**
 * A server may leave out anything, or send null for it. Records are brought in shape with these as they
 * arrive, so that no screen has to ask what is missing.
 */

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The records of a list. Empty places are left out, and whatever else comes in place of a list is an empty one. */
export const recordsOf = <Row>(list: unknown) =>
  (Array.isArray(list) ? list : []).filter(isRecord) as Partial<Row>[];

/**
 * What stands in for whatever is missing of a value. The blank of a list holds that of its records, and
 * the compiler asks for each field that a record's type promises.
 */
export type Blank<Value> =
  | typeof NEEDED
  | (Value extends readonly (infer Row)[]
      ? Row extends object
        ? readonly [Blank<Row>]
        : readonly []
      : Value extends object
        ? { [Field in keyof Value]: Blank<Value[Field]> | IfSent<Value[Field]> }
        : Value);

/** Nothing can stand in for this, such as an id: a record without it is none. */
export const NEEDED = Symbol('needed');

type IfSent<Value> = undefined extends Value ? (sent: unknown) => Value : never;
/** For what may be missing, where that says something else than an empty list or a 0. */
export const ifSent =
  <Value>(blank: Blank<Value>) =>
  (sent: unknown): Value | undefined =>
    kindOf(sent) === kindOf(blank) ? shaped(sent, blank) : undefined;

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** The value with all that its blank has; nothing, when it lacks what is needed. */
export function shaped<Value>(sent: unknown, blank: Blank<Value>): Value | undefined;
export function shaped(sent: unknown, blank: unknown): unknown {
  if (blank === NEEDED) return sent === null || sent === '' ? undefined : sent;
  if (Array.isArray(blank)) {
    if (blank.length === 0) return Array.isArray(sent) ? sent : [];
    return recordsOf(sent).flatMap((row) => shaped(row, blank[0]) ?? []);
  }
  if (!isRecord(blank)) {
    // Some ids are numbers.
    const isId = typeof blank === 'string' && typeof sent === 'number';
    return isId || typeof sent === typeof blank ? sent : blank;
  }
  const whole = isRecord(sent) ? { ...sent } : {};
  for (const [name, empty] of Object.entries(blank)) {
    const mayLack = typeof empty === 'function';
    const value = mayLack ? empty(whole[name]) : shaped(whole[name], empty);
    if (value !== undefined) whole[name] = value;
    else if (mayLack) delete whole[name];
    else return undefined;
  }
  return whole;
}

/** The record with all fields of `blank`: one that is missing, or of another type, is taken from there. */
export const complete = <Row extends object, Whole extends object>(sent: Row, blank: Whole) =>
  shaped(sent, blank as Blank<unknown>) as Row & Whole;
