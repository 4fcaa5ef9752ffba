import type { Store } from '../store';

/** Only in a browser, where the app is tried, can its address name a sample person. */
export const signInSamplePerson = async (_store: Store) => {};
