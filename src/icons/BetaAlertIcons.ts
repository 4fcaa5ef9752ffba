// The confirmations' own signs. They share the others with the alerts.

import { sheet } from './AlertIcons';
import { DEACTIVATE_ACC as DEACTIVATE_ACC_BLACK } from './SettingsIcons';

/**
 * Shares its name with the sign in `AlertIcons`, but is a thin outline in a box of 28, not 512.
 * Only the import path tells them apart.
 */
export const ICON_ALERT = sheet(
  28,
  '<g fill="none" stroke="#E35757" stroke-width="1.75"><path stroke-linejoin="round" d="M11.9 4.7a2.4 2.4 0 0 1 4.2 0l8.7 15.4a2.4 2.4 0 0 1-2.1 3.6H5.3a2.4 2.4 0 0 1-2.1-3.6z"/><path stroke-linecap="round" d="M14 10.5V16"/></g><circle cx="14" cy="19.7" r="1.15" fill="#E35757"/>',
);
/**
 * The lock's inner contour runs against the outer one, which leaves the body hollow.
 */
export const UNBLOCK = sheet(
  22,
  '<g fill="#1D58BE"><path d="M6.25 9h9.5a2.75 2.75 0 0 1 2.75 2.75v5.5A2.75 2.75 0 0 1 15.75 20h-9.5a2.75 2.75 0 0 1-2.75-2.75v-5.5A2.75 2.75 0 0 1 6.25 9zM6.25 10.5A1.25 1.25 0 0 0 5 11.75v5.5a1.25 1.25 0 0 0 1.25 1.25h9.5a1.25 1.25 0 0 0 1.25-1.25v-5.5a1.25 1.25 0 0 0-1.25-1.25zM6.25 9.5V6.25a4.75 4.75 0 0 1 9.21-1.62.75.75 0 0 1-1.41.51 3.25 3.25 0 0 0-6.3 1.11V9.5z"/><path d="M10.25 13.5a.75.75 0 0 1 1.5 0v2a.75.75 0 0 1-1.5 0z"/></g>',
);
/**
 * A string pattern replaces the first `black` only, and without a match the drawing stays as it
 * was.
 */
export const DEACTIVATE_ACC = DEACTIVATE_ACC_BLACK.replace('black', '#E35757');
