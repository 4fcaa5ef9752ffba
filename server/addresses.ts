/**
 * Addresses of pictures, clips and pages are kept without a host, since a phone reaches this machine by
 * another name than the browser. Each reply and event completes them for the one who gets it.
 */

type Change = (key: string, value: unknown) => unknown;

const isOurs = (path: string) => /^\/(media|blob|site)\//.test(path);

/** For `JSON.stringify`. */
export const fullAddresses =
  (origin: string): Change =>
  (_key, value) =>
    typeof value === 'string' && isOurs(value) ? origin + value : value;

/** For `JSON.parse`. */
export const storedAddresses =
  (origin: string): Change =>
  (_key, value) => {
    if (typeof value !== 'string' || !value.startsWith(origin)) return value;
    const path = value.slice(origin.length);
    return isOurs(path) ? path : value;
  };
