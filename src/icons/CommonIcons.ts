/*
 * Holds the small signs used across the app, each as a complete SVG text. Three of them are other
 * names for drawings of `FeedIcons`, so a change there shows here as well. Two come from
 * `tickedDisc`, and the red eye is made from the plain one by changing its text, so these sources
 * have to stand above their users. Some signs have fixed colours; those that name none take the
 * colour given from outside, or SVG's defaults.
 */
import { ADD_TEAMMATE, CANCEL_REQUEST, SEND_COMMENT } from './FeedIcons';

/**
 * The tick is a hole made by the even-odd rule, not a white mark: whatever lies behind the disc
 * shows through it. `color` goes into the attribute unescaped, so it must hold no quotation mark.
 */
const tickedDisc = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20" width="20" height="20"><path fill="${color}" fill-rule="evenodd" d="M10 0a10 10 0 1 0 0 20 10 10 0 0 0 0-20zM6.21 9.79l2.26 2.27 5.3-5.74a1 1 0 0 1 1.46 1.36l-6 6.5a1 1 0 0 1-1.44.03l-3-3a1 1 0 0 1 1.42-1.42z"/></svg>`;

/**
 * Every outline is a filled band between two contours, such as 5.35 − 3.45 = 1.9 for the middle
 * head. The inner contour runs the other way round; with the same direction the default fill rule
 * would fill the head solid.
 */
export const TEAM_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36.721 39.938" width="36.721" height="39.938"><path d="M13.01 5.5a5.35 5.35 0 1 1 10.7 0 5.35 5.35 0 1 1-10.7 0zM14.91 5.5a3.45 3.45 0 1 0 6.9 0 3.45 3.45 0 1 0-6.9 0zM2.25 10.5a4.45 4.45 0 1 1 8.9 0 4.45 4.45 0 1 1-8.9 0zM4.15 10.5a2.55 2.55 0 1 0 5.1 0 2.55 2.55 0 1 0-5.1 0zM25.57 10.5a4.45 4.45 0 1 1 8.9 0 4.45 4.45 0 1 1-8.9 0zM27.47 10.5a2.55 2.55 0 1 0 5.1 0 2.55 2.55 0 1 0-5.1 0zM18.36 12.35a7.45 7.45 0 0 1 7.45 7.45v8.5a.95.95 0 0 1-.95.95h-1.63l-.82 8.84a.95.95 0 0 1-.95.86h-6.2a.95.95 0 0 1-.95-.86l-.82-8.84h-1.63a.95.95 0 0 1-.95-.95v-8.5a7.45 7.45 0 0 1 7.45-7.45zm0 1.9a5.55 5.55 0 0 0-5.55 5.55v7.55h1.55a.95.95 0 0 1 .95.86l.82 8.84h4.46l.82-8.84a.95.95 0 0 1 .95-.86h1.55v-7.55a5.55 5.55 0 0 0-5.55-5.55zM8.85 18.14a4.35 4.35 0 0 0-6.4 3.86v6.05h1.05a.95.95 0 0 1 .95.87l.72 8.13h4.33a.95.95 0 0 1 0 1.9h-5.2a.95.95 0 0 1-.95-.87l-.72-8.13h-1.13a.95.95 0 0 1-.95-.95v-7a6.25 6.25 0 0 1 9.2-5.54.95.95 0 0 1-.9 1.68zm18.12-1.68a6.25 6.25 0 0 1 9.2 5.54v7a.95.95 0 0 1-.95.95h-1.13l-.72 8.13a.95.95 0 0 1-.95.87h-5.2a.95.95 0 0 1 0-1.9h4.33l.72-8.13a.95.95 0 0 1 .95-.87h1.05v-6.05a4.35 4.35 0 0 0-6.4-3.86.95.95 0 0 1-.9-1.68z"/></svg>';

/**
 * A white disc, so it needs a darker ground to be seen, and its tick takes that ground's colour.
 */
export const TICK_ICON = tickedDisc('#fff');

/**
 * The outer edge lies 10 units from the middle: radius 9 and half the stroke of 2.
 */
export const CIRCLE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><circle cx="12" cy="12" r="9" stroke="#000000" stroke-width="2"/></svg>';

/**
 * The ring nearly fills the height: 9 + 8.2 + 0.7 = 17.9 of 18, so a thicker stroke would be cut
 * off.
 */
export const ADD_CIRCLE_BLUE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19 18" width="19" height="18"><path fill="none" stroke="#1D58BE" stroke-width="1.4" stroke-linecap="round" d="M9.5 5.5v7M6 9h7M17.7 9a8.2 8.2 0 1 1-16.4 0 8.2 8.2 0 0 1 16.4 0z"/></svg>';

/**
 * The lens is a band of 2 units between radius 6.3 and 4.3, again left open by contours of
 * opposite direction.
 */
export const CAM_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32" width="32" height="32"><path d="M9.7 17a6.3 6.3 0 1 1 12.6 0 6.3 6.3 0 1 1-12.6 0zM11.7 17a4.3 4.3 0 1 0 8.6 0 4.3 4.3 0 1 0-8.6 0zM9.84 7l.74-1.69a3.7 3.7 0 0 1 3.42-2.31h4a3.7 3.7 0 0 1 3.42 2.31l.74 1.69h2.84a5 5 0 0 1 5 5v11a5 5 0 0 1-5 5h-18a5 5 0 0 1-5-5v-11a5 5 0 0 1 5-5zm.66 2h-3.5a3 3 0 0 0-3 3v11a3 3 0 0 0 3 3h18a3 3 0 0 0 3-3v-11a3 3 0 0 0-3-3h-3.5a1 1 0 0 1-.92-.6l-1-2.3a1 1 0 0 1-.01-.03 1.7 1.7 0 0 0-1.57-1.07h-4a1.7 1.7 0 0 0-1.57 1.07 1 1 0 0 1-.01.03l-1 2.3a1 1 0 0 1-.92.6z"/><circle cx="24.7" cy="12.3" r="1.2"/></svg>';

/**
 * A filled outline, not a stroked line, so it is coloured through `fill`; a stroke would thicken
 * it.
 */
export const SIMPLE_TICK =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 30 30" width="30" height="30"><path d="M5.78 15.22l6.18 6.18 12.22-13.63a1.1 1.1 0 0 1 1.64 1.46l-13 14.5a1.1 1.1 0 0 1-1.6.05l-7-7a1.1 1.1 0 0 1 1.56-1.56z"/></svg>';

/**
 * The limbs overlap at the joints and all run clockwise, so the default fill rule joins them;
 * even-odd would punch holes there. Each limb starts relative to the start of the one before, so
 * they can't be reordered or dropped singly.
 */
export const ATHLETES_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 23.935 31.926" width="23.935" height="31.926"><circle cx="15.6" cy="3.6" r="3.1"/><path d="M14.44 10.92l-2.5 8.5a1.5 1.5 0 0 1-2.88-.84l2.5-8.5a1.5 1.5 0 0 1 2.88.84zM14.12 9.5l3.37 3.79 4.08-1.23a1.5 1.5 0 0 1 .86 2.88l-5 1.5a1.5 1.5 0 0 1-1.55-.44l-4-4.5a1.5 1.5 0 0 1 2.24-2zm-1 2.5l-5.66.43-2.12 4.24a1.5 1.5 0 0 1-2.68-1.34l2.5-5a1.5 1.5 0 0 1 1.22-.83l6.5-.5a1.5 1.5 0 0 1 .24 3zm-1.81 5.73l5.5 3.5a1.5 1.5 0 0 1 .68 1.47l-1 7.5a1.5 1.5 0 0 1-2.98-.4l.88-6.55-4.7-2.98a1.5 1.5 0 0 1 1.62-2.54zm.61 1.74l-2 6a1.5 1.5 0 0 1-1.19 1.01l-6.5 1a1.5 1.5 0 0 1-.46-2.96l5.6-.86 1.71-5.13a1.5 1.5 0 0 1 2.84.94z"/></svg>';

/**
 * Shaft and head meet at 3.5: 20.5 − 17 and 9.5 − 6.
 */
export const LEFT_POINTED_ARROW =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="none" stroke="#2A2A2A" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M20.5 12h-17M9.5 18l-6-6 6-6"/></svg>';

/**
 * The same text as the comment's send sign, so the two can't be changed apart here.
 */
export const SEND_MESSAGE = SEND_COMMENT;

/**
 * One open, winding line; without `fill="none"` the area it encloses would be painted.
 */
export const MESSAGE_ATTACH =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 25" width="24" height="25"><path fill="none" stroke="#868686" stroke-width="1.5" stroke-linecap="round" d="M20.8 11.7l-8.7 8.7a5.5 5.5 0 0 1-7.8-7.8l8.9-8.9a3.7 3.7 0 0 1 5.2 5.2l-8.7 8.7a1.85 1.85 0 0 1-2.6-2.6l8-8"/></svg>';

/**
 * The handle starts 6.36 units from the lens's middle, right on the ring of radius 6.3, so no gap
 * shows.
 */
export const SEARCH_LENSE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 18 18" width="18" height="18"><path fill="none" stroke="#2A2A2A" stroke-width="1.3" stroke-linecap="round" d="M14.3 8A6.3 6.3 0 1 1 1.7 8a6.3 6.3 0 0 1 12.6 0zM12.5 12.5l4 4"/></svg>';

/**
 * The same drawing as the sign for cancelling a request.
 */
export const FORBIDDEN_ICON = CANCEL_REQUEST;

/**
 * The same drawing as the sign for adding a teammate.
 */
export const ADD_CIRCLE = ADD_TEAMMATE;

/**
 * The side figures are open arcs that stop short of the middle one, so they seem to stand behind
 * it with no fill to hide them.
 */
export const GROUP_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><g fill="none" stroke="#1C274C" stroke-width="1.5" stroke-linecap="round"><circle cx="12" cy="6" r="4"/><path d="M18 9a2.7 2.7 0 1 0 0-5.4M6 9a2.7 2.7 0 1 1 0-5.4"/><ellipse cx="12" cy="17" rx="6" ry="4"/><path d="M20.2 13.8c1.6.5 2.7 1.4 2.7 2.7s-1.1 2.2-2.7 2.7M3.8 13.8c-1.6.5-2.7 1.4-2.7 2.7s1.1 2.2 2.7 2.7"/></g></svg>';

/**
 * The body's outline stays open at 12, since the circle with the minus begins at 14.
 */
export const REMOVE_MEMBER_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><g fill="none" stroke="#1C274C" stroke-width="1.5" stroke-linecap="round"><circle cx="10" cy="6" r="4"/><circle cx="18" cy="17" r="4"/><path d="M16.5 17h3M12 13.2c-5-.7-9 1.2-9 3.8s4 4.5 9 3.8"/></g></svg>';

/**
 * The pencil is hollow because its inner contour runs against the outer; the line below is a
 * separate part of the same path, so one `fill` colours both.
 */
export const EDIT_PENCIL =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path d="M3.77 17.34l.9-4.1a.75.75 0 0 1 .2-.37l10.3-10.3a3.01 3.01 0 0 1 4.26 4.26l-10.3 10.3a.75.75 0 0 1-.37.2l-4.1.9a.75.75 0 0 1-.89-.89zm1.71-.82l2.74-.61 10.15-10.14a1.51 1.51 0 0 0-2.14-2.14l-10.14 10.15zM14.13 4.67l3.2 3.2a.75.75 0 0 1-1.06 1.06l-3.2-3.2a.75.75 0 0 1 1.06-1.06zM3 20.5h18a.75.75 0 0 1 0 1.5h-18a.75.75 0 0 1 0-1.5z"/></svg>';

/**
 * Bands 1.9 wide, as in `TEAM_ICON`. The two knobs are filled shapes just 0.01 long, which their
 * end arcs of 0.95 turn into dots.
 */
export const PRESS_TV_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36.98 39.784" width="36.98" height="39.784"><path d="M5 10.55h27a4.95 4.95 0 0 1 4.95 4.95v15.5a4.95 4.95 0 0 1-4.95 4.95h-27a4.95 4.95 0 0 1-4.95-4.95v-15.5a4.95 4.95 0 0 1 4.95-4.95zm0 1.9a3.05 3.05 0 0 0-3.05 3.05v15.5a3.05 3.05 0 0 0 3.05 3.05h27a3.05 3.05 0 0 0 3.05-3.05v-15.5a3.05 3.05 0 0 0-3.05-3.05zM12.26 1.44l6.24 8.46 6.24-8.46a.95.95 0 0 1 1.52 1.12l-7 9.5a.95.95 0 0 1-1.52 0l-7-9.5a.95.95 0 0 1 1.52-1.12zM9.95 35v3.5a.95.95 0 0 1-1.9 0v-3.5a.95.95 0 0 1 1.9 0zm19 0v3.5a.95.95 0 0 1-1.9 0v-3.5a.95.95 0 0 1 1.9 0zm-1.5-23.5v23.5a.95.95 0 0 1-1.9 0v-23.5a.95.95 0 0 1 1.9 0zm-20.9 18v-4a.95.95 0 0 1 1.9 0v4a.95.95 0 0 1-1.9 0zm6 0v-12a.95.95 0 0 1 1.9 0v12a.95.95 0 0 1-1.9 0zm6 0v-8a.95.95 0 0 1 1.9 0v8a.95.95 0 0 1-1.9 0zm13.6-12v.01a.95.95 0 0 1-1.9 0v-.01a.95.95 0 0 1 1.9 0zm0 5.5v.01a.95.95 0 0 1-1.9 0v-.01a.95.95 0 0 1 1.9 0z"/></svg>';

/**
 * Only the disc is red; the tick shows the ground behind it.
 */
export const RED_TICK_ICON = tickedDisc('#e30000');

/**
 * Drawn apart in a box of 26.523, so changes to `tickedDisc` don't reach it. Its tick is a hole as
 * well.
 */
export const ROUNDED_RED_TICK =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 26.523 26.523" width="26.523" height="26.523"><path fill="#e30000" fill-rule="evenodd" d="M13.26 0a13.26 13.26 0 1 0 0 26.52 13.26 13.26 0 0 0 0-26.52zM8.42 12.88l3.04 3.04 6.88-7.5a1.3 1.3 0 0 1 1.92 1.76l-7.8 8.5a1.3 1.3 0 0 1-1.88.04l-4-4a1.3 1.3 0 0 1 1.84-1.84z"/></svg>';

/**
 * The tick itself is white; any blue has to come from the ground behind it.
 */
export const BLUE_CHECK =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="none" stroke="white" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round" d="M5 12.5l4.5 4.5L19 7.5"/></svg>';

/**
 * Ring and handle use the box almost fully, from 2 − 1.5 = 0.5 to 23 + 1.5 = 24.5 of 24.816.
 */
export const LENS_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24.816 24.816" width="24.816" height="24.816"><path fill="none" stroke="#c5c5c5" stroke-width="3" stroke-linecap="round" d="M18 10a8 8 0 1 1-16 0 8 8 0 0 1 16 0zM16 16l7 7"/></svg>';

/**
 * Keep this a single path without a `fill`: `EYE_ICON_RED` relies on both.
 */
export const EYE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path d="M8.25 12a3.75 3.75 0 1 1 7.5 0 3.75 3.75 0 1 1-7.5 0zM9.75 12a2.25 2.25 0 1 0 4.5 0 2.25 2.25 0 1 0-4.5 0zM1.34 11.65a12.05 12.05 0 0 1 21.32 0 .75.75 0 0 1 0 .7 12.05 12.05 0 0 1-21.32 0 .75.75 0 0 1 0-.7zM2.86 12a10.55 10.55 0 0 0 18.28 0 10.55 10.55 0 0 0-18.28 0z"/></svg>';

/**
 * Puts the colour into the first `<path` only, so a second path would stay uncoloured. If the
 * source had a `fill` already, the tag would hold it twice, which XML forbids.
 */
export const EYE_ICON_RED = EYE_ICON.replace('<path', '<path fill="#e30000"');

/**
 * Drawn on a grid of 24 and scaled to the box, as 24 × 8.93 is about 214.3.
 */
export const ROTATE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 214.367 214.367" width="214.367" height="214.367"><path transform="scale(8.93)" d="M3.72 15.77a9.55 9.55 0 1 1 8.28 4.78 1.25 1.25 0 0 1 0-2.5 7.05 7.05 0 1 0-6.12-3.52 1.25 1.25 0 0 1-2.16 1.24zm11.86 1.31l-2.21 2.22 2.21 2.22a1.25 1.25 0 0 1-1.76 1.76l-3.1-3.1a1.25 1.25 0 0 1 0-1.76l3.1-3.1a1.25 1.25 0 0 1 1.76 1.76z"/></svg>';

/**
 * Names no stroke colour, so nothing shows until one is given. The knobs set their own, thinner
 * stroke width over the group's 1.5.
 */
export const VARNOTV =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 28" width="24" height="28"><g fill="none" stroke-width="1.5" stroke-linecap="round"><path d="M5 8.5h14a3 3 0 0 1 3 3V23a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3V11.5a3 3 0 0 1 3-3zM7 2l5 6.5L17 2M16 8.5V26"/><path stroke-width="1" d="M18.3 13a.7.7 0 1 0 1.4 0 .7.7 0 0 0-1.4 0zM18.3 17a.7.7 0 1 0 1.4 0 .7.7 0 0 0-1.4 0z"/></g></svg>';

/**
 * Here the tick is painted over the disc, so it stays white on any ground, unlike those of
 * `tickedDisc`.
 */
export const CHECK_BOX_GREEN =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 18 18" width="18" height="18"><circle cx="9" cy="9" r="9" fill="#67BC24"/><path fill="none" stroke="white" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round" d="M5 9.5l2.7 2.7L13 6.5"/></svg>';

/**
 * White lines alone, which need a darker ground.
 */
export const PICK_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 20" width="24" height="20"><path fill="none" stroke="white" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M1 19h22M3 19v-7h3M13 12h3v7M22 2.5h-6.5L11 4.2a2 2 0 0 0-1.3 1.5L9 10a1.2 1.2 0 0 0 2.4.4l.6-2.9 2.5 1a4 4 0 0 0 1.5.3h6"/></svg>';
