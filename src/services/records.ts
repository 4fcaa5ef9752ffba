/**
 * A server may leave out any field, or send null for it. These functions complete records as they arrive, so
 * that no screen has to check.
 */

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** How many entries the server has sent, by the list of those that can be shown. */
const sentLengths = new WeakMap<unknown[], number>();

/** For a list from which some entries are left out: they still count as part of their page. */
export function shownOf<Row>(sent: unknown[], rows: Row[]) {
  sentLengths.set(rows, sentLengths.get(sent) ?? sent.length);
  return rows;
}

/** A page that isn't full is the last. */
export const isLastPage = (rows: unknown[], perPage: number) =>
  (sentLengths.get(rows) ?? rows.length) < perPage;

/** The records of a list, without empty places. Anything else than a list counts as an empty one. */
export const recordsOf = <Row>(list: unknown) =>
  (Array.isArray(list) ? shownOf(list, list.filter(isRecord)) : []) as Partial<Row>[];

/**
 * Defaults for a value. Those of a list are the defaults of its records, and the compiler asks for each field
 * that a record's type promises.
 */
export type Defaults<Value> =
  | typeof REQUIRED
  | (Value extends readonly (infer Row)[]
      ? Row extends object
        ? readonly [Defaults<Row>]
        : readonly []
      : Value extends object
        ? { [Field in keyof Value]: Defaults<Value[Field]> | Optional<Value[Field]> }
        : Value);

/** For a field without a default, such as an id. A record needs it. */
export const REQUIRED = Symbol('required');

type Optional<Value> = undefined extends Value ? (sent: unknown) => Value : never;
/** For a field whose absence means something else than an empty list or a 0. */
export const optional =
  <Value>(defaults: Defaults<Value>) =>
  (sent: unknown): Value | undefined =>
    kindOf(sent) === kindOf(defaults) ? withDefaults(sent, defaults) : undefined;

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** The value, completed with its defaults, or nothing if a required field is missing. */
export function withDefaults<Value>(sent: unknown, defaults: Defaults<Value>): Value | undefined;
export function withDefaults(sent: unknown, defaults: unknown): unknown {
  if (defaults === REQUIRED) return sent === null || sent === '' ? undefined : sent;
  if (Array.isArray(defaults)) {
    if (defaults.length === 0) return Array.isArray(sent) ? sent : [];
    const rows = recordsOf(sent);
    return shownOf(
      rows,
      rows.flatMap((row) => withDefaults(row, defaults[0]) ?? []),
    );
  }
  if (!isRecord(defaults)) {
    // Some ids are numbers.
    const isId = typeof defaults === 'string' && typeof sent === 'number';
    return isId || typeof sent === typeof defaults ? sent : defaults;
  }
  const whole = isRecord(sent) ? { ...sent } : {};
  for (const [name, empty] of Object.entries(defaults)) {
    const mayLack = typeof empty === 'function';
    const value = mayLack ? empty(whole[name]) : withDefaults(whole[name], empty);
    if (value !== undefined) whole[name] = value;
    else if (mayLack) delete whole[name];
    else return undefined;
  }
  return whole;
}

/** The record with all fields of its defaults: one that is missing, or of another type, is taken from there. */
export const complete = <Row extends object, Whole extends object>(sent: Row, defaults: Whole) =>
  withDefaults(sent, defaults as Defaults<unknown>) as Row & Whole;
