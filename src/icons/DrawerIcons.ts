/**
 * Supplies drawings as ready-made SVG documents held in plain strings, to be handed to whatever
 * renders SVG markup. Nothing is computed: the values are fixed when the module loads and share no
 * state. In each string width and height repeat the viewBox, so one drawing unit is one pixel
 * until the size is overridden. Five of the drawings are black strokes with no fill, so
 * recolouring them means changing the stroke; the one with the two people's rings is painted by
 * fill instead.
 */
export const SETTINGS_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="none" stroke="black" stroke-width="1.5" stroke-linejoin="round" d="M10.2 4.6l.3-2.4 3 0 .3 2.4 2.1.9 2-1.5 2.1 2.1-1.5 2 .9 2.1 2.4.3 0 3-2.4.3-.9 2.1 1.5 2-2.1 2.1-2-1.5-2.1.9-.3 2.4-3 0-.3-2.4-2.1-.9-2 1.5-2.1-2.1 1.5-2-.9-2.1-2.4-.3 0-3 2.4-.3.9-2.1-1.5-2 2.1-2.1 2 1.5zM9 12a3 3 0 1 0 6 0 3 3 0 0 0-6 0z"/></svg>';

export const MESSAGE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 22 18" width="22" height="18"><path fill="none" stroke="black" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round" d="M4 1h14a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H4a3 3 0 0 1-3-3V4a3 3 0 0 1 3-3zM5 5.5l6 4.5 6-4.5"/></svg>';

export const TERMS_OF_SERVICE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="none" stroke="black" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M8 4H7a3 3 0 0 0-3 3v12a3 3 0 0 0 3 3h10a3 3 0 0 0 3-3V7a3 3 0 0 0-3-3h-1M9.5 2h5A1.5 1.5 0 0 1 16 3.5v1A1.5 1.5 0 0 1 14.5 6h-5A1.5 1.5 0 0 1 8 4.5v-1A1.5 1.5 0 0 1 9.5 2zM8 10.5h8M9 14h6M10 17.5h4"/></svg>';

export const PRIVACY_POLICY_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="none" stroke="black" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M12 2l8 3v6.5c0 5-3.3 8.5-8 10.5-4.7-2-8-5.5-8-10.5V5zM8.5 12l2.5 2.5 5-5.5"/></svg>';

export const LOGOUT_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19 19" width="19" height="19"><path fill="none" stroke="black" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round" d="M9.5 1.5a8 8 0 0 0 0 16M7.5 9.5h10M14.3 6.3l3.2 3.2-3.2 3.2"/></svg>';

/**
 * No paint is named, so the fill is SVG's initial black unless one is inherited. The rings stay
 * hollow because their inner circles run against the outer ones, which cancels the winding there.
 */
export const INVITE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 22" width="20" height="22"><path d="M4 5.2a4.5 4.5 0 1 1 9 0 4.5 4.5 0 1 1-9 0zM5.4 5.2a3.1 3.1 0 1 0 6.2 0 3.1 3.1 0 1 0-6.2 0zM10.6 16.3a4.6 4.6 0 1 1 9.2 0 4.6 4.6 0 1 1-9.2 0zM12 16.3a3.2 3.2 0 1 0 6.4 0 3.2 3.2 0 1 0-6.4 0zM10.22 13a15.21 15.21 0 0 0-3.14-.06 9.1 9.1 0 0 0-2.92.76 5.55 5.55 0 0 0-1.65 1.14 2.06 2.06 0 0 0 0 2.92 5.55 5.55 0 0 0 1.65 1.14 9.1 9.1 0 0 0 2.92.76 15.21 15.21 0 0 0 3.14-.06.7.7 0 0 1 .16 1.4 16.61 16.61 0 0 1-3.42.05 10.5 10.5 0 0 1-3.37-.87 6.95 6.95 0 0 1-2.07-1.43 3.46 3.46 0 0 1 0-4.9 6.95 6.95 0 0 1 2.07-1.43 10.5 10.5 0 0 1 3.37-.87 16.61 16.61 0 0 1 3.42.05.7.7 0 0 1-.16 1.4zm3.38 2.6h3.2a.7.7 0 0 1 0 1.4h-3.2a.7.7 0 0 1 0-1.4zm2.3-.9v3.2a.7.7 0 0 1-1.4 0v-3.2a.7.7 0 0 1 1.4 0z"/></svg>';

/**
 * A second name for the same string, so an edit to LOGOUT_ICON changes both.
 */
export const logoutIconNew = LOGOUT_ICON;
