/**
 * The start of the app loads only what its first screen needs. When that screen stands,
 * it says so here, and the rest of the app is sent for.
 */
let announce = () => {};
export const firstScreenReady = new Promise<void>((resolve) => (announce = resolve));
export const markFirstScreenReady = () => announce();
