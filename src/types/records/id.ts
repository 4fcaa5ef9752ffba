/**
 * A mere alias: the compiler accepts any string as an id.
 */
export type Id = string;
