/**
 * The start loads only what the first screen needs. That screen reports here when it stands, and the rest of
 * the app is loaded.
 */
let announce = () => {};
export const firstScreenReady = new Promise<void>((resolve) => (announce = resolve));
export const markFirstScreenReady = () => announce();
