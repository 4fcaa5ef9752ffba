/*
 * Builds SVG documents as strings, some written out whole and some assembled from fragments that
 * several icons share. Fragments come in two kinds: complete elements, and bare path data that the
 * user places inside a d attribute with its own paint. Small arrow functions do the same job where
 * a colour, sign or width varies. All of it is evaluated once, from top to bottom, and const
 * values are not hoisted, so a fragment or function must stay above its first use. Shapes without
 * a fill take SVG's initial black or an inherited colour, and later elements paint over earlier
 * ones.
 */
import { CLOSE_CROSS } from './FirstIcons';

/**
 * The grey is fixed on the path itself, so a fill inherited from outside does not reach it.
 */
export const SHARE_ICON_FILLED =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 13.3 13.3" width="13.3" height="13.3"><path fill="#979797" d="M7.7 1.1v2.6C3 4 .4 7.2 0 12.5c1.8-2.5 4.2-3.7 7.7-3.7v2.8a.6.6 0 0 0 1 .4l4.4-5.2a.7.7 0 0 0 0-.9L8.7.7a.6.6 0 0 0-1 .4z"/></svg>';

/**
 * The ring is two circles drawn in opposite directions, radius 10.75 and 9.25, which leaves a band
 * 1.5 wide. Both bars of the cross run the same way round, so their crossing stays filled under
 * the default nonzero rule; reversing one would punch a hole there.
 */
export const CLOSE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path d="M1.25 12a10.75 10.75 0 0 1 21.5 0 10.75 10.75 0 0 1-21.5 0zM2.75 12a9.25 9.25 0 0 0 18.5 0 9.25 9.25 0 0 0-18.5 0zM9.53 8.47l6 6a.75.75 0 0 1-1.06 1.06l-6-6a.75.75 0 0 1 1.06-1.06zM15.53 9.53l-6 6a.75.75 0 0 1-1.06-1.06l6-6a.75.75 0 0 1 1.06 1.06z"/></svg>';

/**
 * The disc has no fill colour of its own, only half opacity, so by default it darkens what lies
 * behind it while the white cross stays solid.
 */
export const CLOSE_CROSS_FILLED =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><circle cx="12" cy="12" r="12" fill-opacity=".5"/><path stroke="#fff" stroke-width="1.2" stroke-linecap="round" d="M8 8l8 8M16 8l-8 8"/></svg>';

/**
 * Background for the 41 by 40 canvases. With centre 20.5 and radius 20 it spans 0.5 to 40.5 across
 * and 0 to 40 down. It has to come first in the markup, or it would cover the sign.
 */
const PALE_DISC = '<circle cx="20.5" cy="20" r="20" fill="#EEF4FF"/>';

/**
 * Geometry only, on a 24 unit grid: stroke colour, width and position come from the group around
 * it. Four icons use it, so a change here shows in all of them.
 */
const PICTURE =
  '<rect x="3" y="3" width="18" height="18" rx="4"/><circle cx="8.5" cy="8.5" r="2"/><path d="M21 15l-3.1-3.1a2 2 0 0 0-2.8 0L6 21"/>';

/**
 * The shift of 8.5 and 8 carries the picture's centre from 12,12 to 20.5,20, the centre of the
 * disc.
 */
export const ADD_IMAGE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 41 40" width="41" height="40">${PALE_DISC}<g transform="translate(8.5 8)" stroke="#1D58BE" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round">${PICTURE}</g></svg>`;

/**
 * Body and lens together span 2 to 22 on the 24 unit grid, so the same shift as in ADD_IMAGE
 * centres them on the disc.
 */
export const ADD_VIDEO = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 41 40" width="41" height="40">${PALE_DISC}<g transform="translate(8.5 8)" stroke="#1D58BE" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><rect x="2" y="5.5" width="13.5" height="13" rx="3.5"/><path d="M15.5 10.2l4.3-2.8a1.4 1.4 0 0 1 2.2 1.2v6.8a1.4 1.4 0 0 1-2.2 1.2l-4.3-2.8"/></g></svg>`;

/**
 * Unlike PICTURE, this fragment brings its own group with stroke and shift, so it fits only a 41
 * by 40 canvas as it stands.
 */
const LINK =
  '<g transform="translate(8.5 8)" stroke="#1D58BE" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><path d="M8.5 12h7M10 7H7a5 5 0 0 0 0 10h3M14 7h3a5 5 0 0 1 0 10h-3"/></g>';

/**
 * Disc first, then the link, so the link stays visible on top.
 */
export const ADD_LINK = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 41 40" width="41" height="40">${PALE_DISC}${LINK}</svg>`;

/**
 * Keeps the full 41 by 40 canvas although the disc is gone, so the link sits at the same spot as
 * in ADD_LINK and the two can be swapped without a jump.
 */
export const ADD_LINK_WITHOUT_BG = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 41 40" width="41" height="40">${LINK}</svg>`;

/**
 * The chevron is a closed outline with end arcs of radius 0.6, hence 1.2 thick. Recolour it
 * through fill; a stroke would only fatten it.
 */
export const DROPDOWN_ARROW =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 7.414 4.239" width="7.414" height="4.239"><path d="M1.23.29l2.48 2.38 2.47-2.38a.6.6 0 0 1 .84.86l-2.9 2.78a.6.6 0 0 1-.83 0l-2.9-2.78a.6.6 0 0 1 .84-.86z"/></svg>';

export const HIDE_POST =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19.238 14.456" width="19.238" height="14.456"><path d="M13.55 12.23a10.25 10.25 0 0 1-13.03-4.7.65.65 0 0 1 0-.6 10.25 10.25 0 0 1 5.13-4.7.65.65 0 0 1 .51 1.2 8.95 8.95 0 0 0-4.32 3.8 8.95 8.95 0 0 0 11.2 3.8.65.65 0 0 1 .51 1.2zM8.16 1.54a10.25 10.25 0 0 1 10.52 5.39.65.65 0 0 1 0 .6 10.25 10.25 0 0 1-3.04 3.51.65.65 0 0 1-.76-1.05 8.95 8.95 0 0 0 2.48-2.76 8.95 8.95 0 0 0-9.02-4.4.65.65 0 0 1-.18-1.29zM11.69 9.73a3.25 3.25 0 0 1-5.32-2.5 3.25 3.25 0 0 1 1.14-2.47.65.65 0 0 1 .84.99 1.95 1.95 0 0 0-.68 1.48 1.95 1.95 0 0 0 3.19 1.5.65.65 0 0 1 .83 1zM10.59 4.13a3.25 3.25 0 0 1 2.25 2.67.65.65 0 0 1-1.29.17 1.95 1.95 0 0 0-1.35-1.6.65.65 0 0 1 .39-1.24zM4.7.38l10.8 12.85a.65.65 0 0 1-1 .84l-10.8-12.85a.65.65 0 0 1 1-.84z"/></svg>';

/**
 * The ring's inner circle runs against the outer one and leaves a band of 10.15 minus 8.65, or
 * 1.5, which matches the thickness of both bars of the plus.
 */
export const ADD_TO_CUSTOM_FEED =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20.492 20.492" width="20.492" height="20.492"><path d="M.1 10.25a10.15 10.15 0 0 1 20.3 0 10.15 10.15 0 0 1-20.3 0zM1.6 10.25a8.65 8.65 0 0 0 17.3 0 8.65 8.65 0 0 0-17.3 0zM6.4 9.5h7.7a.75.75 0 0 1 0 1.5h-7.7a.75.75 0 0 1 0-1.5zM11 6.4v7.7a.75.75 0 0 1-1.5 0v-7.7a.75.75 0 0 1 1.5 0z"/></svg>';

/**
 * The joining lines end at the rims of the circles, not at their centres, because the circles are
 * unfilled and a longer line would show inside them. For example, 5.1,7.5 lies 2.4 from the centre
 * 3,8.66, which is the radius. No stroke width is given, so SVG's initial width of 1 applies.
 */
export const SHARE_VIA =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 15.573 17.327" width="15.573" height="17.327"><g fill="none" stroke="#4a4a4a"><circle cx="3" cy="8.66" r="2.4"/><circle cx="12.5" cy="3" r="2.4"/><circle cx="12.5" cy="14.3" r="2.4"/><path d="M5.1 7.5l5.3-3.2M5.1 9.8l5.3 3.2"/></g></svg>';

/**
 * The bar's rounded ends are centred about 6.9 from the middle, halfway between the ring's radii
 * of 6.3 and 7.5, so the bar merges with the ring without poking out.
 */
export const BLOCK_POST =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 15.149 15.127" width="15.149" height="15.127"><path d="M.07 7.56a7.5 7.5 0 0 1 15 0 7.5 7.5 0 0 1-15 0zM1.27 7.56a6.3 6.3 0 0 0 12.6 0 6.3 6.3 0 0 0-12.6 0zM3.12 2.28l9.74 9.74a.6.6 0 0 1-.84.84l-9.74-9.74a.6.6 0 0 1 .84-.84z"/></svg>';

/**
 * The octagon is an outer outline and an inner one drawn the other way, 1.5 apart, so only the
 * border is painted. The grey sits on the group so that the border, the stem and the dot share it.
 */
export const REPORT_POST =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 21.604 21.604" width="21.604" height="21.604"><g fill="#4f4f4f"><path d="M20.7 13.84a2.55 2.55 0 0 1-.75 1.81l-4.3 4.3a2.55 2.55 0 0 1-1.81.75h-6.08a2.55 2.55 0 0 1-1.8-.75l-4.31-4.3a2.55 2.55 0 0 1-.74-1.81v-6.08a2.55 2.55 0 0 1 .74-1.8l4.31-4.31a2.55 2.55 0 0 1 1.8-.74h6.08a2.55 2.55 0 0 1 1.81.74l4.3 4.31a2.55 2.55 0 0 1 .75 1.8zM19.2 13.84v-6.08a1.05 1.05 0 0 0-.31-.74l-4.3-4.31a1.05 1.05 0 0 0-.75-.3h-6.08a1.05 1.05 0 0 0-.74.3l-4.31 4.31a1.05 1.05 0 0 0-.3.74v6.08a1.05 1.05 0 0 0 .3.75l4.31 4.3a1.05 1.05 0 0 0 .74.31h6.08a1.05 1.05 0 0 0 .75-.31l4.3-4.3a1.05 1.05 0 0 0 .31-.75zM11.55 6.2v5.2a.75.75 0 0 1-1.5 0v-5.2a.75.75 0 0 1 1.5 0z"/><circle cx="10.8" cy="14.9" r="1"/></g></svg>';

/**
 * The three text lines are holes in the bubble: under the evenodd rule a point inside both bubble
 * and line counts twice and stays empty. Whatever lies behind the icon shows through them.
 */
export const LOCKER_ROOM_MSG =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19.049 19.049" width="19.049" height="19.049"><path fill-rule="evenodd" d="M0 3a3 3 0 0 1 3-3h13.05a3 3 0 0 1 3 3v8.6a3 3 0 0 1-3 3h-11.57a.2.2 0 0 0-.14.06l-3.32 3.32a.6.6 0 0 1-1.02-.43zM4.3 3.6a.75.75 0 0 0 0 1.5h10.4a.75.75 0 0 0 0-1.5zM4.3 6.6a.75.75 0 0 0 0 1.5h10.4a.75.75 0 0 0 0-1.5zM4.3 9.6a.75.75 0 0 0 0 1.5h6.4a.75.75 0 0 0 0-1.5z"/></svg>';

/**
 * Coordinates keep half the stroke width clear of the edge: the lens tops out at 6.4 minus 5.65
 * minus 0.75, exactly 0. A thicker stroke would be clipped there.
 */
export const LOCKER_ROOM_SEARCH =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 14.946 14.946" width="14.946" height="14.946"><path fill="none" stroke="#8c8c8c" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M14.1 14.1l-3.5-3.5M12.1 6.4a5.65 5.65 0 1 1-11.3 0 5.65 5.65 0 0 1 11.3 0z"/></svg>';

/**
 * Each track is broken around its knob, since the knobs are unfilled and a through line would show
 * inside. In the first row the knob covers 7.5 to 11.1, so the track stops at 7.3 and resumes at
 * 11.3. Moving a knob means moving those two ends too.
 */
export const FILTER_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 14.071 14.071" width="14.071" height="14.071"><g fill="none" stroke="red" stroke-width="1.2" stroke-linecap="round"><path d="M.7 2.5h6.6M11.3 2.5h2M.7 7h2M6.7 7h6.6M.7 11.5h5.6M10.3 11.5h3"/><circle cx="9.3" cy="2.5" r="1.8"/><circle cx="4.7" cy="7" r="1.8"/><circle cx="8.3" cy="11.5" r="1.8"/></g></svg>';

/**
 * Built like CLOSE_ICON, with a ring and bars 0.9 thick on a canvas of about 9 units, so it needs
 * no scaling for small spots.
 */
export const ROUNDED_CLOSE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9.034 9.034" width="9.034" height="9.034"><path d="M.07 4.52a4.45 4.45 0 0 1 8.9 0 4.45 4.45 0 0 1-8.9 0zM.97 4.52a3.55 3.55 0 0 0 7.1 0 3.55 3.55 0 0 0-7.1 0zM3.52 2.88l2.63 2.64a.45.45 0 0 1-.63.63l-2.64-2.63a.45.45 0 0 1 .64-.64zM6.15 3.52l-2.63 2.63a.45.45 0 0 1-.64-.63l2.64-2.64a.45.45 0 0 1 .63.64z"/></svg>';

/**
 * The two white halves mirror each other across the rising diagonal, with the gap between them
 * forming the fold. An edit to one half needs the mirrored edit in the other. White on a
 * transparent ground needs a darker surface behind it.
 */
export const SEND_COMMENT =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="#fff" d="M19.15 2.33a.6.6 0 0 1 .63.99l-9.38 9.38a.7.7 0 0 1-.79.14l-5.8-2.72a1.2 1.2 0 0 1 .1-2.21z"/><path fill="#fff" d="M20.68 4.22a.6.6 0 0 1 .99.63l-5.58 15.24a1.2 1.2 0 0 1-2.21.1l-2.72-5.8a.7.7 0 0 1 .14-.79z"/></svg>';

/**
 * Draws a diagonal cross with an open loop at each corner, not a pencil; for a pencil see
 * PENSIL_ICON or EDIT_FILLED. Its own size is about 512 pixels, so a display size has to be set.
 */
export const EDIT_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 511.995 511.995" width="511.995" height="511.995"><path d="M451 150a82 82 0 1 1-89-89 20 20 0 0 1 3 40 42 42 0 1 0 46 46 20 20 0 0 1 40 3zM61 362a82 82 0 1 1 89 89 20 20 0 0 1-3-40 42 42 0 1 0-46-46 20 20 0 0 1-40-3zM339 201l-138 138a20 20 0 0 1-28-28l138-138a20 20 0 0 1 28 28zM150 61a82 82 0 1 1-89 89 20 20 0 0 1 40-3 42 42 0 1 0 46-46 20 20 0 0 1 3-40zM362 451a82 82 0 1 1 89-89 20 20 0 0 1-40 3 42 42 0 1 0-46 46 20 20 0 0 1-3 40zM201 173l138 138a20 20 0 0 1-28 28l-138-138a20 20 0 0 1 28-28z"/></svg>';

/**
 * The viewBox starts at -47 to centre the bin in a square: the lid reaches from -4 to 422, whose
 * middle, 209, equals -47 plus 256. Resetting the origin to 0 would push the drawing to the left.
 */
export const DELETE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="-47 0 512 512" width="512" height="512"><path d="M14 91h390a18 18 0 0 1 0 37h-390a18 18 0 0 1 0-37zM119 103l17-44a67 67 0 0 1 64-41h18a67 67 0 0 1 64 41l17 44a18 18 0 0 1-34 13l-17-43a30 30 0 0 0-29-18h-20a30 30 0 0 0-29 18l-17 43a18 18 0 0 1-34-13zM71 108l22 317a18 18 0 0 1 0 1 30 30 0 0 0 31 29h170a30 30 0 0 0 31-29 18 18 0 0 1 0-1l22-317a18 18 0 0 1 36 3l-22 317a67 67 0 0 1-67 63h-170a67 67 0 0 1-67-63l-22-317a18 18 0 0 1 36-3zM164 219v147a18 18 0 0 1-37 0v-147a18 18 0 0 1 37 0zM227 219v147a18 18 0 0 1-36 0v-147a18 18 0 0 1 36 0zM291 219v147a18 18 0 0 1-37 0v-147a18 18 0 0 1 37 0z"/></svg>';

/**
 * Two bars 44 wide cross at 213, the middle of the canvas. Both run the same way round, which
 * keeps the crossing filled.
 */
export const ADD_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 426.66667 426.66667" width="426.66667" height="426.66667"><path d="M22 191h383a22 22 0 0 1 0 44h-383a22 22 0 0 1 0-44zM235 22v383a22 22 0 0 1-44 0v-383a22 22 0 0 1 44 0z"/></svg>';

/**
 * The plus is already written in the coordinates of the disc's canvas, centred on 20.5,20, so no
 * shifting group is needed.
 */
export const ADD_ICON_BLUE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 41 40" width="41" height="40">${PALE_DISC}<path d="M13.5 20h14M20.5 13v14" stroke="#1D58BE" stroke-width="2" stroke-linecap="round"/></svg>`;

/**
 * Path data without an element, so each user picks the fill. The inner circle is drawn against the
 * outer one to keep the glass hollow, with a rim of 8 minus 6.5, or 1.5.
 */
const LENS =
  'M3 11a8 8 0 0 1 16 0 8 8 0 0 1-16 0zM4.5 11a6.5 6.5 0 0 0 13 0 6.5 6.5 0 0 0-13 0zM16.73 15.67l4 4a.75.75 0 0 1-1.06 1.06l-4-4a.75.75 0 0 1 1.06-1.06z';

/**
 * Differs from SEARCH_ICON_BLUE in the fill alone; the shape belongs in LENS.
 */
export const SEARCH_ICON = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="#2A2A2A" d="${LENS}"/></svg>`;

/**
 * The fill is the same blue that strokes the signs on the pale discs. It is repeated as a literal,
 * so a new shade has to be entered in each of those strings.
 */
export const SEARCH_ICON_BLUE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="#1D58BE" d="${LENS}"/></svg>`;

/**
 * A heavier glass with its own path: rim and handle are both 2.1 thick. It names no fill, so a
 * colour can be inherited, which the two icons made from LENS do not allow.
 */
export const SEARCH_ICON_CUSTOM =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 15.52 15.525" width="15.52" height="15.525"><path d="M.05 6.3a6.25 6.25 0 0 1 12.5 0 6.25 6.25 0 0 1-12.5 0zM2.15 6.3a4.15 4.15 0 0 0 8.3 0 4.15 4.15 0 0 0-8.3 0zM10.94 9.46l4.2 4.2a1.05 1.05 0 0 1-1.48 1.48l-4.2-4.2a1.05 1.05 0 0 1 1.48-1.48z"/></svg>';

/**
 * The frame is 1.9 thick on its sides and corners alike because the corner radii, 3.95 and 2.05,
 * differ by that same amount. The inner outline runs backwards to open the screen, and the
 * triangle runs forwards again to be filled inside it.
 */
export const HIGHLIGHTS_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 29.071 26.428" width="29.071" height="26.428"><path d="M.05 10.4a3.95 3.95 0 0 1 3.95-3.95h21.07a3.95 3.95 0 0 1 3.95 3.95v12a3.95 3.95 0 0 1-3.95 3.95h-21.07a3.95 3.95 0 0 1-3.95-3.95zM1.95 10.4v12a2.05 2.05 0 0 0 2.05 2.05h21.07a2.05 2.05 0 0 0 2.05-2.05v-12a2.05 2.05 0 0 0-2.05-2.05h-21.07a2.05 2.05 0 0 0-2.05 2.05zM10.24.4l4.26 5.29 4.26-5.29a.95.95 0 0 1 1.48 1.2l-5 6.2a.95.95 0 0 1-1.48 0l-5-6.2a.95.95 0 0 1 1.48-1.2zM11.6 13.23a.9.9 0 0 1 1.38-.76l5.02 3.17a.9.9 0 0 1 0 1.52l-5.02 3.17a.9.9 0 0 1-1.38-.76z"/></svg>';

/**
 * Lays a white veil of 20 percent over everything but a circle. The evenodd rule turns the circle
 * of radius 99 around 155.5,125.5 into a hole, so the area from 56.5 to 254.5 across stays clear.
 * Without that circle in the same path there would be no window.
 */
export const PROFILE_PICKER_OVERLAY =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 311.001 251" width="311.001" height="251"><path fill="#fff" fill-rule="evenodd" opacity=".2" d="M0 0h311v251H0zM56.5 125.5a99 99 0 1 0 198 0 99 99 0 1 0-198 0z"/></svg>';

/**
 * A solid strip 48 wide and 1 high. SVG keeps proportions by default, so giving it a box of
 * another shape scales the strip to fit instead of filling the box.
 */
export const COVER_PICKER_OVERLAY =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 1" width="48" height="1"><path fill="#063855" d="M0 0h48v1H0z"/></svg>';

/**
 * Two figures mirrored about x 40 on an 80 by 25 canvas. Their bodies end at 19 and begin again at
 * 61 before the stroke is added, which leaves the middle free for the arrows of the two hint
 * icons.
 */
const TWO_PERSONS =
  '<g stroke="#1C274C" stroke-width="1.5"><circle cx="12" cy="6.5" r="4"/><ellipse cx="12" cy="18" rx="7" ry="4"/><circle cx="68" cy="6.5" r="4"/><ellipse cx="68" cy="18" rx="7" ry="4"/></g>';

/**
 * One arrow from the left figure to the right one, a one-way relation. Shaft and head meet at
 * 50,12.5, so they have to be moved together.
 */
export const FOLLOW_HINT_ICON = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 25" width="80" height="25">${TWO_PERSONS}<path fill="none" stroke="#252525" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M30 12.5h20M44 6.5l6 6-6 6"/></svg>`;

/**
 * Two shafts, three units above and below the middle line, point in opposite directions for a
 * mutual relation. Each has a single barb on its outer side, which keeps the heads from colliding
 * in the gap.
 */
export const TEAMMATE_HINT_ICON = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 25" width="80" height="25">${TWO_PERSONS}<path fill="none" stroke="#252525" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M50 9.5H30l6-6M30 15.5h20l-6 6"/></svg>`;

/**
 * Uses the same ring as CLOSE_ICON, copied and not shared, so a change of ring thickness has to be
 * made in both.
 */
export const INFO_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path d="M1.25 12a10.75 10.75 0 0 1 21.5 0 10.75 10.75 0 0 1-21.5 0zM2.75 12a9.25 9.25 0 0 0 18.5 0 9.25 9.25 0 0 0-18.5 0zM12.75 11v5.5a.75.75 0 0 1-1.5 0v-5.5a.75.75 0 0 1 1.5 0zM11 7.7a1 1 0 0 1 2 0 1 1 0 0 1-2 0z"/></svg>';

/**
 * The rear bubble is an open outline that stops short of the front one, so neither masking nor a
 * background fill is needed to show which is in front. The front frame is 80 minus 48, or 32 units
 * thick.
 */
export const RECENT_CHAT_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512.001 512.001" width="512.001" height="512.001"><path d="M155 256a80 80 0 0 1 80-80h170a80 80 0 0 1 80 80v85a80 80 0 0 1-80 80h6v36a22 22 0 0 1-36 17l-71-53h-69a80 80 0 0 1-80-80zM187 256v85a48 48 0 0 0 48 48h74a16 16 0 0 1 10 4l60 44v-32a16 16 0 0 1 16-16h10a48 48 0 0 0 48-48v-85a48 48 0 0 0-48-48h-170a48 48 0 0 0-48 48zM98 349h-4a67 67 0 0 1-67-67v-175a80 80 0 0 1 80-80h170a80 80 0 0 1 80 80v12a16 16 0 0 1-32 0v-12a48 48 0 0 0-48-48h-170a48 48 0 0 0-48 48v175a35 35 0 0 0 35 35h4a16 16 0 0 1 0 32zM224 299a21 21 0 0 1 43 0 21 21 0 0 1-43 0zM299 299a21 21 0 0 1 42 0 21 21 0 0 1-42 0zM373 299a21 21 0 0 1 43 0 21 21 0 0 1-43 0z"/></svg>';

/**
 * The rising line and the arrowhead are two closed outlines 2 units thick. Both reach the upper
 * right corner, so the tip has to move in both.
 */
export const TRENDING_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 30 18" width="30" height="18"><path d="M.49 15.49l8.3-8.29a2 2 0 0 1 2.82 0l4.59 4.59 11.09-11.1a1 1 0 0 1 1.42 1.42l-11.1 11.09a2 2 0 0 1-2.82 0l-4.59-4.59-8.29 8.3a1 1 0 0 1-1.42-1.42zM20 .2h8.6a1 1 0 0 1 1 1v8.6a1 1 0 0 1-2 0v-7.6h-7.6a1 1 0 0 1 0-2z"/></svg>';

/**
 * Head, trunk, arms and legs are separate closed pieces in a single path, so one fill colours the
 * whole runner. The limbs have end arcs of radius 1, which makes them 2 thick.
 */
export const ATHLETES_UNFILTERED_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16.057 21.783" width="16.057" height="21.783"><path d="M8.7 2.4a2.3 2.3 0 0 1 4.6 0 2.3 2.3 0 0 1-4.6 0zM1.24 8.75l2.34-2.7a1.8 1.8 0 0 1 1.51-.61l3.73.32a2 2 0 0 1 1.46.84l1.82 2.57 2.84-.17a1 1 0 0 1 .12 2l-2.96.17a1.8 1.8 0 0 1-1.57-.76l-1.88-2.65-3.63-.32-2.26 2.61a1 1 0 0 1-1.52-1.3zM9.74 7.95l-2 5.4a1 1 0 0 1-1.88-.7l2-5.4a1 1 0 0 1 1.88.7zM7.31 12.14l3.64 2.13a1.8 1.8 0 0 1 .87 1.79l-.63 4.77a1 1 0 0 1-1.98-.26l.61-4.64-3.53-2.07a1 1 0 0 1 1.02-1.72zM7.75 13.3l-1.02 3.26a1.9 1.9 0 0 1-1.56 1.31l-3.94.52a1 1 0 0 1-.26-1.98l3.87-.52 1.01-3.19a1 1 0 0 1 1.9.6z"/></svg>';

/**
 * Head and shoulders are hollow rings: in each, the inner curve runs against the outer one and is
 * 1.5 smaller in radius, such as 4.55 against 3.05.
 */
export const FOR_YOU_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19.671 19.671" width="19.671" height="19.671"><path d="M5.29 4.6a4.55 4.55 0 0 1 9.1 0 4.55 4.55 0 0 1-9.1 0zM6.79 4.6a3.05 3.05 0 0 0 6.1 0 3.05 3.05 0 0 0-6.1 0zM2.09 14.9a7.75 4.75 0 1 1 15.5 0 7.75 4.75 0 1 1 -15.5 0zM3.59 14.9a6.25 3.25 0 1 0 12.5 0 6.25 3.25 0 1 0 -12.5 0z"/></svg>';

/**
 * The first circle acts as a shadow: larger, 12 percent black and 1.5 lower than the white button.
 * It must stay first, or it would tint the button and the cross.
 */
export const CLOSE_POST_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32" width="32" height="32"><circle cx="16" cy="17.5" r="9" fill="#000" fill-opacity=".12"/><circle cx="16" cy="16" r="6.75" fill="#fff" stroke="#000" stroke-width=".5"/><path stroke="#000" stroke-width="1.2" stroke-linecap="round" d="M13.5 13.5l5 5M18.5 13.5l-5 5"/></svg>';

/**
 * Disc and tick name their own colours, so an inherited fill or stroke has no effect.
 */
export const USERNAME_TICK_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 367.805 367.805" width="367.805" height="367.805"><circle cx="183.9" cy="183.9" r="183.9" fill="#3BB54A"/><path fill="none" stroke="#D4E1F4" stroke-width="32" stroke-linecap="round" stroke-linejoin="round" d="M104 190l54 54 108-112"/></svg>';

/**
 * An arc the long way round, left unclosed to keep a gap at the upper right, from 9.7,1.74 to
 * 12.39,5.89. Adding a closing z would draw a straight line over that gap.
 */
const OPEN_CIRCLE = 'M12.39 5.89a5.85 5.85 0 1 1-2.69-4.15';

/**
 * The open ring alone, in grey. Its canvas is narrower than that of BUCKET_LIST_DONE, so switching
 * between them at natural size changes the width by 0.892.
 */
export const BUCKET_LIST_NOT_DONE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 13.301 13.351" width="13.301" height="13.351"><path fill="none" stroke="#949494" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="${OPEN_CIRCLE}"/></svg>`;

/**
 * The tick is appended to the ring's path data and leaves through its gap. It starts with an
 * absolute M, so it does not depend on where the ring ends. Its tip is at 13.4, and half the
 * stroke takes it to 14.15, which is why this canvas is 14.193 wide and not 13.301.
 */
export const BUCKET_LIST_DONE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 14.193 13.351" width="14.193" height="13.351"><path fill="none" stroke="#e30000" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="${OPEN_CIRCLE}M4.2 6.3l2.5 2.5 6.7-6.9"/></svg>`;

/**
 * One open line bent into a clip, so its thickness is the stroke width alone. Being white, it
 * needs a darker surface behind it.
 */
export const ATTACHMENT_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 280.067 280.067" width="280.067" height="280.067"><path fill="none" stroke="#fff" stroke-width="20" stroke-linecap="round" stroke-linejoin="round" d="M248 128L142 234a66 66 0 0 1-94-94L158 30a44 44 0 0 1 62 62L112 200a22 22 0 0 1-31-31L182 68"/></svg>';

/**
 * The outline is symmetrical about y 500, so a change above that line needs its mirror below, for
 * example 445 and 555 at the nose.
 */
export const SEND_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1000 1000" width="1000" height="1000"><path d="M82 183a50 50 0 0 1 68-63l711 325a60 60 0 0 1 0 110l-711 325a50 50 0 0 1-68-63l113-303a40 40 0 0 0 0-28z"/></svg>';

/**
 * The neckline is part of the outline itself: the path starts at the left collar and dips 11 units
 * before it rises to the right one. The background therefore shows in the opening.
 */
export const JERSEY_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 84.017 98" width="84.017" height="98"><path fill="#ed1c24" d="M28 0c1 7 6.4 11 14 11S55 7 56 0c3 .4 6 1.4 9 3 8 4.3 14 12 18.6 27a4 4 0 0 1-2.4 5L69 39.6V93a5 5 0 0 1-5 5H20a5 5 0 0 1-5-5V39.6L2.8 35a4 4 0 0 1-2.4-5C5 15 11 7.3 19 3c3-1.6 6-2.6 9-3z"/></svg>';

/**
 * Shaft and end piece are separate outlines with a narrow slit between them; joining them would
 * lose that detail.
 */
export const PENSIL_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 11.791 11.758" width="11.791" height="11.758"><path fill="#646464" d="M.72 11.45a.35.35 0 0 1-.41-.41l.58-2.78a.2.2 0 0 1 .05-.1l5.99-5.99a.1.1 0 0 1 .14 0l2.56 2.56a.1.1 0 0 1 0 .14l-5.99 5.99a.2.2 0 0 1-.1.05zM7.87 1.37a.1.1 0 0 1 0-.14l.58-.58a.5.5 0 0 1 .7 0l2 2a.5.5 0 0 1 0 .7l-.58.58a.1.1 0 0 1-.14 0z"/></svg>';

/**
 * A closed outline, not a stroked line, so the colour goes on fill and the thickness of about 1.9
 * is fixed in the coordinates.
 */
export const CHECK_MARK =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 13.339 10.004" width="13.339" height="10.004"><path d="M1.77 4.63l2.92 2.91 6.83-7.1a.95.95 0 0 1 1.36 1.32l-7.5 7.8a.95.95 0 0 1-1.35.01l-3.6-3.6a.95.95 0 0 1 1.34-1.34z"/></svg>';

/** The seal of a verified name, on a canvas of 24 units. */
const seal = (color: string) =>
  `<path fill="${color}" d="M15.56 3.41a4.2 4.2 0 0 1 5.03 5.03 4.2 4.2 0 0 1 0 7.12 4.2 4.2 0 0 1-5.03 5.03 4.2 4.2 0 0 1-7.12 0 4.2 4.2 0 0 1-5.03-5.03 4.2 4.2 0 0 1 0-7.12 4.2 4.2 0 0 1 5.03-5.03 4.2 4.2 0 0 1 7.12 0z"/><path fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" d="M8 12.4l2.7 2.7 5.3-5.7"/>`;

/**
 * Transforms apply from right to left, so the seal is first reduced to nine tenths and then moved
 * by 1.58 in units of the outer canvas. Changing the scale therefore calls for a new shift as
 * well.
 */
export const CERTIFIED_MARK = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19.248 19.248" width="19.248" height="19.248"><g transform="translate(-1.58 -1.58) scale(.9)">${seal('#e30000')}</g></svg>`;

/**
 * Radius 7.8 plus half the stroke, 0.6, gives 8.4, which just fits the canvas of 16.803. The white
 * fill is opaque and hides what lies behind the button.
 */
export const ROUNDED_MINUS_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16.803 16.803" width="16.803" height="16.803"><circle cx="8.4" cy="8.4" r="7.8" fill="#fff" stroke="#232323" stroke-width="1.2"/><rect x="3.9" y="7.9" width="9" height="1" rx=".5" fill="#232323"/></svg>';

/**
 * Passes the imported string on under another name, so an edit to CLOSE_CROSS shows here as well.
 * It is read while this module loads, so FirstIcons has to be evaluated first; an import cycle
 * between the two could break that.
 */
export const CLOSE_CROSS_ICON = CLOSE_CROSS;

/**
 * The frame is the space between two rounded rectangles drawn in opposite directions, 1.4 thick.
 * The flap is a third outline laid over it, so its corners have to follow the frame if that is
 * resized.
 */
export const MAIL =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19.911 14" width="19.911" height="14"><path fill="#949494" d="M.05 2.95a2.9 2.9 0 0 1 2.9-2.9h14.01a2.9 2.9 0 0 1 2.9 2.9v8.1a2.9 2.9 0 0 1-2.9 2.9h-14.01a2.9 2.9 0 0 1-2.9-2.9zM1.45 2.95v8.1a1.5 1.5 0 0 0 1.5 1.5h14.01a1.5 1.5 0 0 0 1.5-1.5v-8.1a1.5 1.5 0 0 0-1.5-1.5h-14.01a1.5 1.5 0 0 0-1.5 1.5zM2.03 1.25l7.37 5.73a.9.9 0 0 0 1.11 0l7.36-5.73a.7.7 0 0 1 .86 1.1l-7.36 5.74a2.3 2.3 0 0 1-2.83 0l-7.37-5.74a.7.7 0 0 1 .86-1.1z"/></svg>';

/**
 * The pencil is hollow in spite of the name: its second outline runs backwards and cuts out the
 * body. A separate bar sets off the end of the shaft, and another forms the line under the pencil.
 */
export const EDIT_FILLED =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="#000" d="M3.27 17.84l1-4.5a.75.75 0 0 1 .2-.37l11.3-11.3a3.23 3.23 0 0 1 4.57 4.55l-11.31 11.31a.75.75 0 0 1-.37.2l-4.5 1a.75.75 0 0 1-.89-.89zM4.99 17.01l3.13-.69 11.15-11.15a1.73 1.73 0 0 0-2.45-2.43l-11.14 11.14zM14.53 3.97l3.5 3.5a.75.75 0 0 1-1.06 1.06l-3.5-3.5a.75.75 0 0 1 1.06-1.06zM4 20.5h16a.75.75 0 0 1 0 1.5h-16a.75.75 0 0 1 0-1.5z"/></svg>';

/**
 * Three bars of 12.84, 7.94 and 3.14, each centred on 7.17: for example 3.2 plus half of 7.94.
 * Changing a length means moving its start by half the difference.
 */
export const FANZONE_FILTER =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 14.339 10.037" width="14.339" height="10.037"><path d="M.75 0h12.84a.75.75 0 0 1 0 1.5h-12.84a.75.75 0 0 1 0-1.5zM3.2 4.27h7.94a.75.75 0 0 1 0 1.5h-7.94a.75.75 0 0 1 0-1.5zM5.6 8.54h3.14a.75.75 0 0 1 0 1.5h-3.14a.75.75 0 0 1 0-1.5z"/></svg>';

/**
 * The stroke names its own red, whereas DELETE_ICON leaves its colour open; an inherited stroke
 * does not change this one.
 */
export const TRASH_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path stroke="#E30000" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M9 6l.7-1.8A2 2 0 0 1 11.6 3h.8a2 2 0 0 1 1.9 1.2L15 6M5.6 6l.9 13a2 2 0 0 0 2 1.9h7a2 2 0 0 0 2-1.9l.9-13M3.5 6h17M10 11v5M14 11v5"/></svg>';

/** A step between two people: a ring with a sign in it. */
const ringed = (sign: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><g fill="none" stroke="#1C274C" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><circle cx="12" cy="12" r="10"/><path d="${sign}"/></g></svg>`;

/**
 * The sign is plain path data in the 24 unit coordinates of the ring, whose centre is 12,12.
 * Colour, width and rounded ends come from ringed.
 */
export const ACCEPT_REQUEST = ringed('M8.5 12.5l2.5 2.5 5-5.5');

/**
 * Both strokes run from 8 to 16, so the plus is centred and stays well inside the radius of 10.
 */
export const ADD_TEAMMATE = ringed('M8 12h8M12 8v8');

/**
 * Path data for a hollow heart, so each user sets the fill. The second outline runs against the
 * first and lies 1.5 inside it, as the radii 6.05 and 4.55 show; drawn the same way round, it
 * would fill the heart.
 */
const HEART =
  'M11.58 21.22c-4.4-2.93-9.93-7.05-9.93-12.32a.75.75 0 0 1 0-.04 6.05 6.05 0 0 1 10.35-3.92 6.05 6.05 0 0 1 10.35 3.92.75.75 0 0 1 0 .04c0 5.27-5.53 9.39-9.93 12.32a.75.75 0 0 1-.84 0zM12.42 19.98h-.84c4.6-3.07 9.27-6.75 9.27-11.08v.04a4.55 4.55 0 0 0-8.24-2.4.75.75 0 0 1-1.22 0 4.55 4.55 0 0 0-8.24 2.4v-.04c0 4.33 4.67 8.01 9.27 11.08z';

/**
 * Fixes the dark blue also used by ringed and badged, so the heart matches those icons when they
 * stand side by side.
 */
export const ADD_TO_FAVORITE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="#1C274C" d="${HEART}"/></svg>`;

/**
 * The same heart with no fill named, for places where the colour is inherited.
 */
export const ADD_TO_FAVORITE_SEC = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path d="${HEART}"/></svg>`;

/**
 * A solid heart with a path of its own on a 16 by 14 canvas; edits to HEART do not reach it.
 */
export const FAV_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 14" width="16" height="14"><path d="M8 13.58c-3.6-2.4-7.68-5.52-7.68-9.36a4.24 4.24 0 0 1 7.68-2.24 4.24 4.24 0 0 1 7.68 2.24c0 3.84-4.08 6.96-7.68 9.36z"/></svg>';

/**
 * The slash runs from 5,5 to 19,19. The ring crosses that diagonal at 12 minus 7.07, or 4.93, so
 * both ends meet the ring.
 */
export const CANCEL_REQUEST = ringed('M5 5l14 14');

/** A person with a small ring at the lower right, and a sign in it. */
const badged = (sign: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><g stroke="#1C274C" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><circle cx="10" cy="6" r="4"/><path d="M12.5 13.3a7 4 0 1 0 0 7.4"/><circle cx="18" cy="17" r="4"/><path d="${sign}"/></g></svg>`;

/**
 * The sign has to be given in coordinates of the whole drawing, around the small ring's centre at
 * 18,17, and not relative to that ring. This tick spans 16.4 to 19.6, inside the radius of 4.
 */
export const FOLLOW_ICON = badged('M16.4 17.1l1.1 1.1 2.1-2.3');

/**
 * A short cross from 9 to 15 that stays clear of the ring, which sets it apart from the full slash
 * of CANCEL_REQUEST.
 */
export const REJECT_REQUEST = ringed('M9 9l6 6M15 9l-6 6');

/**
 * The crack starts in the notch at 12,6.1 and zigzags to the lower tip at 12,20.6. Both points
 * belong to the heart's outline as well, so reshaping the heart means moving the ends of the
 * crack.
 */
export const REMOVE_FROM_FAVORITE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path stroke="#1C274C" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M12 20.6c-4.5-3-9.6-6.9-9.6-11.7a5.3 5.3 0 0 1 9.6-2.8 5.3 5.3 0 0 1 9.6 2.8c0 4.8-5.1 8.7-9.6 11.7zM12 6.1l-2 3.9 4 2.5-2.5 3.5.5 4.6"/></svg>';

/**
 * The minus is 6 long, two shorter than a bar of the plus in ADD_TEAMMATE, and centred on 12.
 */
export const REMOVE_TEAMMATE = ringed('M9 12h6');

/**
 * Both strokes cross at 18,17, the centre of the small ring, so the cross must move with the ring
 * if badged changes.
 */
export const UNFOLLOW_ICON = badged('M16.7 15.7l2.6 2.6M19.3 15.7l-2.6 2.6');

/**
 * The body sets a stroke width but no stroke colour, and SVG's initial stroke is none, so the user
 * has to supply a stroke. The clapper is a filled shape and follows fill instead, which means two
 * colours to set for an even tint.
 */
export const BELL_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19.143 22.851" width="19.143" height="22.851"><path fill="none" stroke-width="1.5" stroke-linejoin="round" d="M9.6.8a6.4 6.4 0 0 0-6.4 6.4v4.2L1 15.4a1.3 1.3 0 0 0 1.2 1.9h14.8a1.3 1.3 0 0 0 1.2-1.9L16 11.4V7.2A6.4 6.4 0 0 0 9.6.8z"/><path d="M6.4 19.2h6.4a3.3 3.3 0 0 1-6.4 0z"/></svg>';

/**
 * Enlarges the seal 1.35 times and then moves it to the middle of the canvas: 12 becomes 16.2, and
 * less 1.92 that is 14.28 across, half of 28.563. Downwards 16.2 less 1.31 is 14.89, half of
 * 29.779.
 */
export const bluetick = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 28.563 29.779" width="28.563" height="29.779"><g transform="translate(-1.92 -1.31) scale(1.35)">${seal('#179cf0')}</g></svg>`;

/**
 * Canvas and transform equal those of bluetick, so the two can replace each other without a shift.
 */
export const redtick = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 28.563 29.779" width="28.563" height="29.779"><g transform="translate(-1.92 -1.31) scale(1.35)">${seal('#E30000')}</g></svg>`;

/**
 * Uses the seal on its native 24 unit canvas, so no transform is needed. The red is a purer one
 * than in redtick and CERTIFIED_MARK.
 */
export const redVerifiedIcon = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24">${seal('#FF0000')}</svg>`;

/**
 * A full tile with its own background and a tick as a stroked line. At 512 pixels by default, it
 * needs a display size.
 */
export const ACCEPTED =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512" width="512" height="512"><rect width="512" height="512" rx="58.67" fill="#4caf50"/><path fill="none" stroke="#fafafa" stroke-width="52" stroke-linecap="round" stroke-linejoin="round" d="M136 266l82 82 160-172"/></svg>';

/**
 * The corners are rounder than those of ACCEPTED, 102.4 against 58.67, which shows when the tiles
 * stand together.
 */
export const REJECTED =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512" width="512" height="512"><rect width="512" height="512" rx="102.4" fill="#e80000"/><path stroke="#fffffe" stroke-width="52" stroke-linecap="round" d="M168 168l176 176M344 168L168 344"/></svg>';

/**
 * Three discs of radius 9, 6 and 3 on one centre make a glow. The outer two are translucent and
 * add up where they overlap, while only the core is opaque.
 */
export const LIVE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 18 18" width="18" height="18"><circle cx="9" cy="9" r="9" fill="#00CD21" fill-opacity=".15"/><circle cx="9" cy="9" r="6" fill="#00AF1C" fill-opacity=".32"/><circle cx="9" cy="9" r="3" fill="#00AF1C"/></svg>';

/**
 * Body and lens are each a pair of outlines drawn in opposite directions, leaving borders about
 * 146 units thick, as in 438 minus 292. The drawing is over 2000 units wide, so a display size is
 * essential.
 */
export const camera =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2191.85 1913.6" width="2191.85" height="1913.6"><path d="M18 639a311 311 0 0 1 311-310h219a18 18 0 0 0 16-10l103-194a201 201 0 0 1 177-107h504a201 201 0 0 1 177 107l103 194a18 18 0 0 0 16 10h219a311 311 0 0 1 311 310v946a311 311 0 0 1-311 310h-1534a311 311 0 0 1-311-310zM164 639v946a164 164 0 0 0 165 164h1534a164 164 0 0 0 164-164v-946a164 164 0 0 0-164-164h-219a164 164 0 0 1-145-88l-103-193a55 55 0 0 0-48-30h-504a55 55 0 0 0-48 30l-103 193a164 164 0 0 1-145 88h-219a164 164 0 0 0-165 164zM658 1078a438 438 0 0 1 876 0 438 438 0 0 1-876 0zM804 1078a292 292 0 0 0 584 0 292 292 0 0 0-584 0z"/></svg>';

/**
 * The canvas is 25 wide but the picture sits on a 24 unit grid; the half unit shift moves its
 * centre from 12 to 12.5.
 */
export const gallery = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 25 24" width="25" height="24"><g transform="translate(.5)" stroke="#4F4F4F" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round">${PICTURE}</g></svg>`;

/**
 * Same canvas and shift as gallery with a blue stroke, so one can stand for the other without
 * moving.
 */
export const galleryBlue = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 25 24" width="25" height="24"><g transform="translate(.5)" stroke="#1D58BE" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round">${PICTURE}</g></svg>`;

/**
 * On a 24 unit canvas the picture is already centred, hence no shift here.
 */
export const NEW_GALLERY_ICON = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><g stroke="#252525" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round">${PICTURE}</g></svg>`;

/**
 * Two opposite corners, upper right and lower left, are unfilled white lines, so a darker surface
 * has to lie behind them.
 */
export const RESIZE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="none" stroke="#fff" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M14 4h4a2 2 0 0 1 2 2v4M10 20H6a2 2 0 0 1-2-2v-4"/></svg>';

/**
 * Fills the 32 unit canvas with half transparent black, so the white signs stay readable on light
 * pictures. It goes before the sign in the markup.
 */
const DARK_DISC = '<circle cx="16" cy="16" r="16" fill="#000" fill-opacity=".5"/>';

/**
 * A 24 unit drawing reduced to 0.75 is 18 wide, and the shift of 7 leaves equal margins on both
 * sides: 7 plus 18 plus 7 is 32. Strokes shrink as well, from 1.5 to 1.125.
 */
export const NEW_IMAGE_ICON = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32" width="32" height="32">${DARK_DISC}<g transform="translate(7 7) scale(.75)" stroke="#fff" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><path fill="none" d="M7 2.5h10.5a4 4 0 0 1 4 4V17"/><rect x="2.5" y="6.5" width="15" height="15" rx="3.5"/><circle cx="7" cy="11" r="1.5"/><path d="M17.5 17l-2.5-2.5a2 2 0 0 0-2.8 0l-7 7"/></g></svg>`;

/**
 * The transform is that of NEW_IMAGE_ICON, so the pencil has the same margins and line thickness
 * on its disc.
 */
export const NEW_EDIT_ICON = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32" width="32" height="32">${DARK_DISC}<path fill="none" transform="translate(7 7) scale(.75)" stroke="#fff" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M4 18l1-4.5 11.3-11.3a2.48 2.48 0 0 1 3.5 3.5l-11.3 11.3zM14 4.5l3.5 3.5M12 21.25h8"/></svg>`;

/** What lies under the label of a locker room button: a bar with two sweeps of light at its right end. */
const bar = (width: number, color: string, wide: number, narrow: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 40" width="${width}" height="40"><rect width="${width}" height="40" rx="10" fill="${color}"/><g fill="#fff" transform="translate(${width})"><path fill-opacity="${wide}" d="M-42 0h32A10 10 0 0 1 0 10v20a10 10 0 0 1-10 10h-50c-4-14 4-30 18-40z"/><path fill-opacity="${narrow}" d="M-12 0h2A10 10 0 0 1 0 10v20a10 10 0 0 1-10 10h-26c-2-15 8-31 24-40z"/></g></svg>`;

/**
 * The sweeps are drawn leftwards from the right end, so their shape does not depend on the width:
 * here the wide one starts at 108 minus 42, or 66, on the top edge. The last two arguments are
 * opacities, not widths. Where both sweeps overlap, two layers of 0.1 give 0.19 white.
 */
export const BUTTON_BLUE = bar(108, '#1D58BE', 0.1, 0.1);

/**
 * The wide sweep is a little stronger than on the blue bar; together the two layers reach about
 * 0.235.
 */
export const BUTTON_BLACK = bar(111, '#00080A', 0.15, 0.1);

/**
 * The colour passed in is a red, the same as in redtick. With 0.2 and 0.15 the overlap reaches
 * 0.32, the brightest of the three bars.
 */
export const BUTTON_ORANGE = bar(119, '#E30000', 0.2, 0.15);

/**
 * The outer figures are crescents that leave a gap around the middle one, so all three stay
 * distinct in a single colour. They mirror about x 12, as 4.7 and 19.3 do. This yellow is written
 * out separately in seven icons and has to be changed in each.
 */
export const FAV_TEAM_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><g fill="#FFB829"><circle cx="12" cy="6.5" r="3.75"/><ellipse cx="12" cy="17" rx="6" ry="3.75"/><circle cx="4.7" cy="8.7" r="2.5"/><circle cx="19.3" cy="8.7" r="2.5"/><path d="M6.5 13.2c-1.2 1-1.9 2.3-1.9 3.7 0 1 .3 2 .9 2.8C2.8 19.4 1 18.1 1 16.5c0-1.9 2.4-3.3 5.5-3.3zM17.5 13.2c1.2 1 1.9 2.3 1.9 3.7 0 1-.3 2-.9 2.8 2.7-.3 4.5-1.6 4.5-3.2 0-1.9-2.4-3.3-5.5-3.3z"/></g></svg>';

/**
 * Head and shoulders are plain solid shapes, without the ring that FOR_YOU_ICON cuts into them.
 */
export const FAV_PLAYER_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><g fill="#FFB829"><circle cx="12" cy="6" r="4"/><ellipse cx="12" cy="17" rx="7" ry="4"/></g></svg>';

/**
 * Ring and plus share one path and therefore one white stroke. The centre is 9.5,9 because the
 * canvas is a unit wider than it is high.
 */
export const FAV_TEAM_ADD =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19 18" width="19" height="18"><path fill="none" stroke="#fff" stroke-width="1.3" stroke-linecap="round" d="M17.5 9a8 8 0 1 1-16 0 8 8 0 0 1 16 0zM6.3 9h6.4M9.5 5.8v6.4"/></svg>';

/**
 * The days are lines only 0.01 long: their rounded ends make dots as wide as the stroke, 1.9,
 * which overrides the 1.4 of the group. Without the rounded line caps they would all but vanish.
 */
export const SCHEDULE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 21" width="20" height="21"><g fill="none" stroke="#FFB829" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"><path d="M5 3.5h10a3 3 0 0 1 3 3V16a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3V6.5a3 3 0 0 1 3-3zM2 8.5h16M6.5 1.5v3.5M13.5 1.5v3.5"/><path stroke-width="1.9" d="M6 12h.01M10 12h.01M14 12h.01M6 15.5h.01M10 15.5h.01M14 15.5h.01"/></g></svg>';

/**
 * Four leaves on each side form the wreath, each made of two arcs of radius 3. The right side
 * mirrors the left about x 12 with the sweep flags reversed, so a leaf has to be changed in both
 * places.
 */
export const HALL_OF_FRAME =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="#FFB829" d="M11.54 7.13a.5.5 0 0 1 .92 0l1.01 2.45 2.64.2a.5.5 0 0 1 .29.88l-2.02 1.71.62 2.58a.5.5 0 0 1-.74.54l-2.26-1.39-2.26 1.39a.5.5 0 0 1-.74-.54l.62-2.58-2.02-1.71a.5.5 0 0 1 .29-.88l2.64-.2zM10.91 20.46a3 3 0 0 1-4.56-.64 3 3 0 0 1 4.56.64zM6.36 18.47a3 3 0 0 1-3.47-3.02 3 3 0 0 1 3.47 3.02zM3.64 14.32a3 3 0 0 1-1.27-4.42 3 3 0 0 1 1.27 4.42zM3.61 9.36a3 3 0 0 1 1.35-4.39 3 3 0 0 1-1.35 4.39zM13.09 20.46a3 3 0 0 0 4.56-.64 3 3 0 0 0-4.56.64zM17.64 18.47a3 3 0 0 0 3.47-3.02 3 3 0 0 0-3.47 3.02zM20.36 14.32a3 3 0 0 0 1.27-4.42 3 3 0 0 0-1.27 4.42zM20.39 9.36a3 3 0 0 0-1.35-4.39 3 3 0 0 0 1.35 4.39z"/></svg>';

/**
 * The heart is a hole in the card, cut by the evenodd rule, and shows the background. The figure's
 * body is cut off straight at 11.5 to keep clear of the card, which starts at 13.
 */
export const FAMILY =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><g fill="#FFB829"><circle cx="8.5" cy="6" r="4"/><path d="M11.5 13.3a7 4 0 1 0 0 7.4z"/><path fill-rule="evenodd" d="M13 14a2 2 0 0 1 2-2h5a2 2 0 0 1 2 2v5a2 2 0 0 1-2 2h-5a2 2 0 0 1-2-2zM17.1 18.76c-1.21-.81-2.59-1.86-2.59-3.16a1.43 1.43 0 0 1 2.59-.75 1.43 1.43 0 0 1 2.59.75c0 1.3-1.37 2.35-2.59 3.16z"/></g></svg>';

/**
 * The star is punched out of the medal by the evenodd rule, so the background shows through. It
 * has to stay in the same path as the medal, or it would be painted over it in the same yellow and
 * disappear.
 */
export const GOATS =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="#FFB829" fill-rule="evenodd" d="M5.6 1.5h3.9L12 5.7l2.5-4.2h3.9L14.9 7.3 12 5.7 9.1 7.3zM11.4 7.75a1.2 1.2 0 0 1 1.2 0l5.38 3.1a1.2 1.2 0 0 1 .6 1.04v6.22a1.2 1.2 0 0 1-.6 1.04l-5.38 3.1a1.2 1.2 0 0 1-1.2 0l-5.38-3.1a1.2 1.2 0 0 1-.6-1.04v-6.22a1.2 1.2 0 0 1 .6-1.04zM11.72 11.7a.3.3 0 0 1 .56 0l.78 1.94 2.09.14a.3.3 0 0 1 .17.53l-1.61 1.35.52 2.03a.3.3 0 0 1-.45.33l-1.78-1.12-1.78 1.12a.3.3 0 0 1-.45-.33l.52-2.03-1.61-1.35a.3.3 0 0 1 .17-.53l2.09-.14z"/></svg>';

/**
 * Tips are rounded with radius 1.3 and the inner corners with 0.8; the opposite sweep flags are
 * what make one bulge out and the other curve in.
 */
export const MOMEMTS =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="#FFB829" d="M10.82 4.34a1.3 1.3 0 0 1 2.36 0l1.75 3.77a.8.8 0 0 0 .63.46l4.12.49a1.3 1.3 0 0 1 .73 2.25l-3.04 2.82a.8.8 0 0 0-.24.74l.8 4.08a1.3 1.3 0 0 1-1.91 1.39l-3.63-2.02a.8.8 0 0 0-.78 0l-3.63 2.02a1.3 1.3 0 0 1-1.91-1.39l.8-4.08a.8.8 0 0 0-.24-.74l-3.04-2.82a1.3 1.3 0 0 1 .73-2.25l4.12-.49a.8.8 0 0 0 .63-.46z"/></svg>';

/**
 * The gradient is laid out in drawing units from 3.75 to 56.25, the full width of the base, so
 * colour runs evenly across podium and star. The fill finds it by id; in a page with several
 * inlined icons that id has to be unique.
 */
export const LEADER_BOARD =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 60" width="60" height="60"><defs><linearGradient id="f-podium" x1="3.75" x2="56.25" y1="0" y2="0" gradientUnits="userSpaceOnUse"><stop stop-color="#FFA68D"/><stop offset="1" stop-color="#E30000"/></linearGradient></defs><path fill="url(#f-podium)" d="M23 48v-24a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v24zM7 48v-15a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v15zM39 48v-10a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v10zM3.75 52a2 2 0 0 1 2-2h48.5a2 2 0 0 1 2 2v1a2 2 0 0 1-2 2h-48.5a2 2 0 0 1-2-2zM29.09 5.04a1 1 0 0 1 1.82 0l1.44 3.22 3.51.38a1 1 0 0 1 .56 1.73l-2.62 2.37.73 3.45a1 1 0 0 1-1.47 1.07l-3.06-1.76-3.06 1.76a1 1 0 0 1-1.47-1.07l.73-3.45-2.62-2.37a1 1 0 0 1 .56-1.73l3.51-.38z"/></svg>';

/**
 * The ribbon's upper edge curves along with the disc and leaves a slit between them, which keeps
 * both readable in one colour.
 */
export const LEADER_BOARD_BADGE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 26 27" width="26" height="27"><circle cx="13" cy="10" r="7.5"/><path d="M8 18.4a10 10 0 0 0 10 0v7a.7.7 0 0 1-1 .6l-4-2.2L9 26a.7.7 0 0 1-1-.6z"/></svg>';

/**
 * The round ball's outline is open at the lower right, where the oval one lies, so neither needs a
 * mask. Lines are closed outlines 30 thick and follow fill, not stroke.
 */
export const sportsIcon =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512" width="512" height="512"><path d="M187 367a175 175 0 1 1 180-180 15 15 0 0 1-30 1 145 145 0 1 0-149 149 15 15 0 0 1-1 30zM89 68l169 168a15 15 0 0 1-22 22l-168-169a15 15 0 0 1 21-21zM51 242a156 156 0 0 0 191-191 15 15 0 0 1 28-8 186 186 0 0 1-227 227 15 15 0 0 1 8-28zM178 478a239 239 0 0 1 300-300 15 15 0 0 1 10 9 239 239 0 0 1-301 301 15 15 0 0 1-9-10zM204 462a209 209 0 0 0 258-258 209 209 0 0 0-258 258zM275 369l94-94a15 15 0 0 1 21 21l-94 94a15 15 0 0 1-21-21zM320 316l30 30a15 15 0 0 1-21 21l-30-30a15 15 0 0 1 21-21zM345 290l30 30a15 15 0 0 1-21 21l-30-30a15 15 0 0 1 21-21z"/></svg>';

/**
 * Fades from transparent at the top to opaque black at the bottom. The direction comes from x2 0
 * and y2 1, without which SVG would run it from left to right; the black is the initial stop
 * colour. The id differs from the one in LEADER_BOARD so that both can be inlined in one page.
 */
export const GRADIENT =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 390 45" width="390" height="45"><defs><linearGradient id="f-shade" x2="0" y2="1"><stop stop-opacity="0"/><stop offset="1"/></linearGradient></defs><path fill="url(#f-shade)" d="M0 0h390v45H0z"/></svg>';
