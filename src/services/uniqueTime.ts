let latest = 0;

/** The time in milliseconds, never the same twice: so it tells what came first. */
export const uniqueTime = () => (latest = Math.max(Date.now(), latest + 0.001));
