/*
 * Holds the drawings of the chat as complete SVG texts, ready when the module loads. Many name no
 * colour, so it can be given from outside; the blue ones and the empty-chat picture carry their
 * own. The camera and microphone signs are put together from shared path data by `filled`, which
 * lets one stroke turn either into its "off" form.
 */
import { backdrop, star } from './shapes';

/**
 * Drawn on a grid of 24 and scaled up to the box: 24 × 17.778 is about 426.667.
 */
export const CHAT_TICK_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 426.667 426.667" width="426.667" height="426.667"><path transform="scale(17.778)" d="M4.71 11.79l4.29 4.3 10.29-10.3a1 1 0 0 1 1.42 1.42l-11 11a1 1 0 0 1-1.42 0l-5-5a1 1 0 0 1 1.42-1.42z"/></svg>';

/**
 * Also on a grid of 24, as 24 × 21.333 is about 512. The second tick has just a short left arm,
 * which keeps it clear of the first.
 */
export const CHAT_DOUBLE_TICK_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512" width="512" height="512"><path transform="scale(21.333)" d="M2.71 11.79l4.26 4.26 9.29-10.22a1 1 0 0 1 1.48 1.34l-10 11a1 1 0 0 1-1.45.04l-5-5a1 1 0 0 1 1.42-1.42zm9.5 4.5l.5.5-.71.71-.72-.69 10.5-11a1 1 0 0 1 1.44 1.38l-10.5 11a1 1 0 0 1-1.43.02l-.5-.5a1 1 0 0 1 1.42-1.42z"/></svg>';

/**
 * By the even-odd rule the discs of radius 11 and 8.6 leave a ring of 2.4, and the hands, lying
 * inside both, are painted again.
 */
export const CHAT_SENDING_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill-rule="evenodd" d="M12 1a11 11 0 1 0 0 22 11 11 0 0 0 0-22zm0 2.4a8.6 8.6 0 1 1 0 17.2 8.6 8.6 0 0 1 0-17.2zM10.8 6v7l5 3 1.2-2-3.8-2.3V6z"/></svg>';

/**
 * Bar and dot lie inside one disc only, so the even-odd rule cuts them out and the ground shows
 * through.
 */
export const CHAT_NOT_SENT_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill-rule="evenodd" d="M12 1a11 11 0 1 0 0 22 11 11 0 0 0 0-22zM10.6 5.5h2.800v8h-2.800zM10.6 15.700h2.800v2.800h-2.800z"/></svg>';

/** At the lower right corner of a bubble. */
export const CHAT_TAIL =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 16" width="20" height="16"><path d="M14 0c0 7 1.5 12.5 6 15.6-4.500.9-9.200-.6-12.400-3.400L2 4z"/></svg>';

/** A live reaction. */
export const CHAT_HEART_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 22" width="24" height="22"><path d="M12 21.5C6 17.4 1 13 1 7.4A6.2 6.2 0 0 1 12 3.5 6.2 6.2 0 0 1 23 7.4C23 13 18 17.4 12 21.5z"/></svg>';

/**
 * The dot of the i is a line of 0.01; its round caps make it visible.
 */
export const CHAT_INFO_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24.25 24.25" width="24.25" height="24.25"><path fill="none" stroke="#3099ff" stroke-width="1.5" stroke-linecap="round" d="M2 12.125a10.125 10.125 0 1 0 20.25 0 10.125 10.125 0 0 0-20.25 0zM12.125 11v6M12.125 7.5v.01"/></svg>';

export const CHAT_LEFT_ARROW_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 7.709 14.133" width="7.709" height="14.133"><path fill="none" stroke="#3099ff" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M6.7 1L1 7.066l5.7 6.067"/></svg>';

/**
 * Reaches from 7 to about 19.4, right of the middle, to balance the triangle's heavy left side.
 */
export const CHAT_PLAY_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path d="M7 5.3v13.4a1 1 0 0 0 1.54.84l10.4-6.7a1 1 0 0 0 0-1.68l-10.4-6.7a1 1 0 0 0-1.54.84z"/></svg>';

/**
 * Bars at 6 to 10 and 14 to 18, even about the middle of 12.
 */
export const CHAT_PAUSE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path d="M7 5h2a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1H7a1 1 0 0 1-1-1V6a1 1 0 0 1 1-1zM15 5h2a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1V6a1 1 0 0 1 1-1z"/></svg>';

export const CHAT_DOWNLOAD_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path d="M11 4a1 1 0 0 1 2 0v8.6l2.8-2.8a1 1 0 0 1 1.4 1.4l-4.5 4.5a1 1 0 0 1-1.4 0l-4.5-4.5a1 1 0 0 1 1.4-1.4L11 12.6zM5 18.5h14a1 1 0 0 1 0 2H5a1 1 0 0 1 0-2z"/></svg>';
/**
 * The handset of `CHAT_HANG_UP_ICON` turned 135 degrees anticlockwise about the box's middle. The
 * path is written out in both, so change them together.
 */
export const CHAT_CALL_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path transform="rotate(-135 12 12)" d="M2 12.600c0-1 .3-1.800 1-2.400 5-4.200 13-4.200 18 0 .7.6 1 1.400 1 2.400v1.700a1.400 1.400 0 0 1-1.800 1.300l-3.500-1a1.500 1.500 0 0 1-1.100-1.400v-2.100a11 11 0 0 0-7.200 0v2.100c0 .7-.4 1.200-1.100 1.400l-3.500 1A1.400 1.400 0 0 1 2 14.300z"/></svg>';

export const CHAT_HANG_UP_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path d="M2 12.600c0-1 .3-1.800 1-2.400 5-4.200 13-4.200 18 0 .7.6 1 1.400 1 2.400v1.700a1.400 1.400 0 0 1-1.800 1.300l-3.500-1a1.500 1.500 0 0 1-1.100-1.400v-2.100a11 11 0 0 0-7.200 0v2.100c0 .7-.4 1.200-1.100 1.400l-3.500 1A1.400 1.400 0 0 1 2 14.300z"/></svg>';

/**
 * Path data alone, so that `stroke` can be appended. Each part starts with an absolute `M`, which
 * keeps its place whatever precedes it.
 */
const camera =
  'M5 5.500h8.500A2.500 2.500 0 0 1 16 8v8a2.500 2.500 0 0 1-2.500 2.500H5A2.500 2.500 0 0 1 2.500 16V8A2.500 2.500 0 0 1 5 5.500zM17.500 10.300l3-2.100a.7.7 0 0 1 1.100.6v6.400a.7.7 0 0 1-1.100.6l-3-2.100z';
/**
 * The capsule ends at 14 and the holder's inner curve lies at 16. They must not overlap, or
 * `filled` would leave a hole there.
 */
const microphone =
  'M12 2.500a3 3 0 0 1 3 3v5.500a3 3 0 0 1-6 0V5.500a3 3 0 0 1 3-3zM6.100 10.100a.9.9 0 0 1 .9.9 5 5 0 0 0 10 0 .9.9 0 0 1 1.800 0 6.800 6.800 0 0 1-5.900 6.700v2h2.300a.9.9 0 0 1 0 1.800H8.800a.9.9 0 0 1 0-1.800h2.300v-2A6.800 6.800 0 0 1 5.200 11a.9.9 0 0 1 .9-.9z';
/** Struck out: inside the shape the stroke is a gap, outside it a line. */
const stroke = 'M3.400 1.900l18.700 18.700-1.500 1.500L1.900 3.400z';
/**
 * The even-odd rule is what makes `stroke` work: a point inside two shapes is left clear, a point
 * inside one is painted.
 */
const filled = (path: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill-rule="evenodd" d="${path}"/></svg>`;

export const CHAT_VIDEO_CALL_ICON = filled(camera);
/**
 * At (12, 12) camera and stroke overlap, which gives the gap; at (20, 20) there is only the
 * stroke, which gives the line.
 */
export const CHAT_CAMERA_OFF_ICON = filled(camera + stroke);
export const CHAT_MICROPHONE_ICON = filled(microphone);
export const CHAT_MICROPHONE_OFF_ICON = filled(microphone + stroke);

/**
 * Later shapes cover earlier ones: the backdrop comes first, then the left bubble, then the right
 * one, whose fill hides the overlap. `star` continues the path begun at 85 11, so it has to be
 * path data, not a tag.
 */
export const CHAT_EMPTY = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 107 75" width="107" height="75">${backdrop}<g fill="#EEF4FF" stroke="#1D58BE" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"><path d="M24 11h35a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8H33l-9 8v-8a8 8 0 0 1-8-8V19a8 8 0 0 1 8-8zM27 21.5h28M27 29h10"/><path d="M50 29h32a8 8 0 0 1 8 8v14a8 8 0 0 1-8 8v8l-9-8H50a8 8 0 0 1-8-8V37a8 8 0 0 1 8-8z"/><path stroke-width="3" d="M57 44v.01M66 44v.01M75 44v.01"/><path d="M85 11${star}"/></g></svg>`;

/**
 * Names no stroke colour, and SVG's default is none, so one has to be given. The face's ring is
 * open at the upper right to make room for the plus.
 */
export const CHAT_ADD_REACTION_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="none" stroke-width="1.800" stroke-linecap="round" stroke-linejoin="round" d="M14 3.300A9 9 0 1 0 20.700 10M8 14.500c1.800 2.600 6.200 2.600 8 0M8.500 9.500v.01M15 9.500v.01M19.500 1.500v6M16.500 4.500h6"/></svg>';
