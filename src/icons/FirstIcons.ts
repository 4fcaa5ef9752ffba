export const HOME_TAB =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 34.301 23.448" width="34.301" height="23.448"><path d="M.6 1.2h8l4.7 11.3-3.6 10.2z"/><path d="M11.6 22.7C14 13 21 4.5 33.9.7 27.5 6.5 21.8 13.5 18.3 22.7z"/><path d="M20.5 21c2-5 5-9.3 10.5-13.3-1.2 6-4.8 10.8-10.5 13.3z"/></svg>';

export const USER_AVATAR =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 25 26" width="25" height="26"><path fill="none" stroke-width="1.5" stroke-linecap="round" d="M6.5 2h12a3 3 0 0 1 3 3v14.5a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3zM12.5 2v20.5M6.7 6h2.6M15.7 6h2.6M6.7 9h2.6M15.7 9h2.6M9.5 13.5v3M15.5 13.5v3M7 22.5V25M18 22.5V25"/></svg>';

export const VarnoTourney =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 22 22" width="22" height="22"><path d="M5.8 1.05h10.4a.75.75 0 0 1 .75.75v6.7a5.95 5.95 0 0 1-11.9 0v-6.7a.75.75 0 0 1 .75-.75zm.75 1.5v5.95a4.45 4.45 0 0 0 8.9 0v-5.95zm-.75 2h-2.75v.95a2.95 2.95 0 0 0 2.63 2.93.75.75 0 0 1-.16 1.5 4.45 4.45 0 0 1-3.97-4.43v-1.7a.75.75 0 0 1 .75-.75h3.5a.75.75 0 0 1 0 1.5zm10.4-1.5h3.5a.75.75 0 0 1 .75.75v1.7a4.45 4.45 0 0 1-3.97 4.43.75.75 0 0 1-.16-1.5 2.95 2.95 0 0 0 2.63-2.93v-.95h-2.75a.75.75 0 0 1 0-1.5zM11.75 13.7v3.3a.75.75 0 0 1-1.5 0v-3.3a.75.75 0 0 1 1.5 0zm-6 6.6a4.05 4.05 0 0 1 4.05-4.05h2.4a4.05 4.05 0 0 1 4.05 4.05.75.75 0 0 1-.75.75h-9a.75.75 0 0 1-.75-.75zm1.61-.75h7.28a2.55 2.55 0 0 0-2.44-1.8h-2.4a2.55 2.55 0 0 0-2.44 1.8z"/><path d="M11 4.3l.9 1.9 2.1.3-1.5 1.4.4 2.1-1.9-1-1.9 1 .4-2.1L8 6.5l2.1-.3z"/></svg>';

export const STORE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 25 24" width="25" height="24"><path fill="none" stroke-width="1.5" stroke-linecap="round" d="M8.5 2h8a2.5 2.5 0 0 1 2.5 2.5v15a2.5 2.5 0 0 1-2.5 2.5h-8A2.5 2.5 0 0 1 6 19.5v-15A2.5 2.5 0 0 1 8.5 2zM9.5 8h6M9.5 12h6M9.5 16h3.5M2 5.5v13M23 5.5v13"/></svg>';

export const FAN_ZONE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 25 24" width="25" height="24"><g fill="none" stroke-width="1.5" stroke-linecap="round"><circle cx="12.5" cy="6" r="4"/><ellipse cx="12.5" cy="17" rx="6" ry="4"/><path d="M18.5 9a2.7 2.7 0 1 0 0-5.4M6.5 9a2.7 2.7 0 1 1 0-5.4M20.7 13.8c1.6.5 2.7 1.4 2.7 2.7s-1.1 2.2-2.7 2.7M4.3 13.8c-1.6.5-2.7 1.4-2.7 2.7s1.1 2.2 2.7 2.7"/></g></svg>';

export const MENU_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 17.198 12.039" width="17.198" height="12.039"><path d="M.8 0h15.6a.8.8 0 0 1 0 1.6h-15.6a.8.8 0 0 1 0-1.6zM.8 5.22h15.6a.8.8 0 0 1 0 1.6h-15.6a.8.8 0 0 1 0-1.6zM.8 10.44h15.6a.8.8 0 0 1 0 1.6h-15.6a.8.8 0 0 1 0-1.6z"/></svg>';

export const SEARCH =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 22 22" width="22" height="22"><g stroke="#252525" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><circle cx="10.1" cy="10.1" r="8.71"/><path d="M16.4 16.4l4.2 4.2"/></g></svg>';

export const CHAT_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 22 22" width="22" height="22"><path fill="none" stroke="#252525" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M1.8 20.2l1.1-4.4a9.2 9.2 0 1 1 3.3 3.3zM7 9.2h8M7 13.2h5"/></svg>';

export const NOTIFICATION =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 22 22" width="22" height="22"><g stroke="#252525" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><path d="M11 1.8a6.4 6.4 0 0 0-6.4 6.4v3l-2 3.5a1.3 1.3 0 0 0 1.2 2h14.4a1.3 1.3 0 0 0 1.2-2l-2-3.5v-3A6.4 6.4 0 0 0 11 1.8zM8.2 19.4a3.2 3.2 0 0 0 5.6 0"/></g></svg>';

export const BACK_ARROW =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 23.144 15.436" width="23.144" height="15.436"><path d="M1.2 6.87h20.8a.85.85 0 0 1 0 1.7h-20.8a.85.85 0 0 1 0-1.7zM8.2 1.92l-5.8 5.8 5.8 5.8a.85.85 0 0 1-1.2 1.2l-6.4-6.4a.85.85 0 0 1 0-1.2l6.4-6.4a.85.85 0 0 1 1.2 1.2z"/></svg>';

export const RIGHT_ARROW =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 13 19.71" width="13" height="19.71"><path d="M3.53.67l8.1 8.05a1.6 1.6 0 0 1 0 2.26l-8.1 8.05a1.6 1.6 0 0 1-2.26-2.26l6.96-6.92-6.96-6.92a1.6 1.6 0 0 1 2.26-2.26z"/></svg>';

export const LEFT_ARROW =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 13 19.71" width="13" height="19.71"><path d="M11.73 2.93l-6.96 6.92 6.96 6.92a1.6 1.6 0 0 1-2.26 2.26l-8.1-8.05a1.6 1.6 0 0 1 0-2.26l8.1-8.05a1.6 1.6 0 0 1 2.26 2.26z"/></svg>';

export const CLOSE_CROSS =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 18 18" width="18" height="18"><path d="M3.28 1.72l13 13a1.1 1.1 0 0 1-1.56 1.56l-13-13a1.1 1.1 0 0 1 1.56-1.56zM16.28 3.28l-13 13a1.1 1.1 0 0 1-1.56-1.56l13-13a1.1 1.1 0 0 1 1.56 1.56z"/></svg>';

export const PLAY_TOUR =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 68 42" width="68" height="42"><rect width="68" height="42" rx="12.9" fill="#BDBDBD" fill-opacity=".6"/><path fill="white" stroke="white" stroke-width="3" stroke-linejoin="round" d="M28 12.5v17L43 21z"/></svg>';

export const VARNO_TOURNEY =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 25 24" width="25" height="24"><path fill="none" stroke="white" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round" d="M6.7 2h11.6v7.3a5.8 5.8 0 0 1-11.6 0zM6.7 4.2H2.8v1.9a4.1 4.1 0 0 0 3.7 4.07M18.3 4.2h3.9v1.9a4.1 4.1 0 0 1-3.7 4.07M12.5 15.1v3.5M7.5 22.2a3.6 3.6 0 0 1 3.6-3.6h2.8a3.6 3.6 0 0 1 3.6 3.6z"/><path fill="white" d="M12.5 4.8l1 2.1 2.3.3-1.7 1.6.5 2.3-2.1-1.1-2.1 1.1.5-2.3-1.7-1.6 2.3-.3z"/></svg>';

export const CRISTAL_BALL =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 27 26" width="27" height="26"><path fill="none" stroke="white" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M10.5 17.8a8 8 0 1 1 10 0M11 11.5a4.5 4.5 0 0 1 3.5-4.3M20 12.5a4.5 4.5 0 0 1-2 3M10.5 17.8h10l2.3 5.2a1 1 0 0 1-.9 1.5H9.1a1 1 0 0 1-.9-1.5z"/><path fill="white" d="M5 1l.9 2.6L8.5 4.5l-2.6.9L5 8l-.9-2.6L1.5 4.5l2.6-.9zM4 11l.7 1.8 1.8.7-1.8.7L4 16l-.7-1.8-1.8-.7 1.8-.7z"/></svg>';

const THUMB =
  'M7.2 16.55a1.85 1.85 0 0 1-1.85-1.85v-6.51a1.55 1.55 0 0 1 .13-.63l2.43-5.48a1.4 1.4 0 0 1 1.28-.83h.3a2.4 2.4 0 0 1 2.37 2.73l-.31 2.27h3.06a2.55 2.55 0 0 1 2.5 3.02l-.92 4.88a2.95 2.95 0 0 1-2.9 2.4zM7.2 15.25h6.09a1.65 1.65 0 0 0 1.63-1.34l.92-4.88a1.25 1.25 0 0 0-1.23-1.48h-3.81a.65.65 0 0 1-.64-.74l.42-3.01a1.1 1.1 0 0 0-1.09-1.25h-.37l-2.45 5.54a.25.25 0 0 0-.02.1v6.51a.55.55 0 0 0 .55.55zM3.05 8.2v7a.65.65 0 0 1-1.3 0v-7a.65.65 0 0 1 1.3 0z';

export const LIKE_ICON = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 18 18" width="18" height="18"><path fill="#868686" d="${THUMB}"/></svg>`;

const THUMB_FILLED =
  'M7.2 16.55a1.85 1.85 0 0 1-1.85-1.85v-6.51a1.55 1.55 0 0 1 .13-.63l2.43-5.48a1.4 1.4 0 0 1 1.28-.83h.3a2.4 2.4 0 0 1 2.37 2.73l-.31 2.27h3.06a2.55 2.55 0 0 1 2.5 3.02l-.92 4.88a2.95 2.95 0 0 1-2.9 2.4zM3.4 8.2v7a1 1 0 0 1-2 0v-7a1 1 0 0 1 2 0z';

export const LIKE_ICON_FILLED = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 18 18" width="18" height="18"><path fill="#1D58BE" d="${THUMB_FILLED}"/></svg>`;

export const DISLIKE_ICON = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19 18" width="19" height="18"><path fill="#868686" transform="rotate(180 9.5 9)" d="${THUMB}"/></svg>`;

export const DISLIKE_ICON_FILLED = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 18 18" width="18" height="18"><path fill="#1D58BE" transform="rotate(180 9 9)" d="${THUMB_FILLED}"/></svg>`;

export const HOTTAKE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 15 18" width="15" height="18"><path fill="#868686" fill-rule="evenodd" d="M9.13 3.17l-.32 3.78h3.41a1.4 1.4 0 0 1 1.09 2.28l-5.33 6.55a1.4 1.4 0 0 1-2.48-1.02l.38-3.91h-3.14a1.4 1.4 0 0 1-1.11-2.26l5-6.4a1.4 1.4 0 0 1 2.5.98zM7.87 2.72l-5.34 6.83h4.07a.65.65 0 0 1 .65.71l-.49 4.96 5.67-6.97h-4.33a.65.65 0 0 1-.65-.71z"/></svg>';

export const HOTTAKE_ICON_FILLED =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19 18" width="19" height="18"><path fill="#EBB800" d="M11.13 3.17l-.32 3.78h3.41a1.4 1.4 0 0 1 1.09 2.28l-5.33 6.55a1.4 1.4 0 0 1-2.48-1.02l.38-3.91h-3.14a1.4 1.4 0 0 1-1.11-2.26l5-6.4a1.4 1.4 0 0 1 2.5.98z"/></svg>';

export const COMMENT_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 17 18" width="17" height="18"><path fill="#868686" fill-rule="evenodd" d="M1.2 10.13a7.75 7.75 0 1 1 6.08 6.07l-4.9.34a1.35 1.35 0 0 1-1.44-1.41zM2.49 9.94a.65.65 0 0 1 .01.17l-.26 5.14 5.04-.35a.65.65 0 0 1 .18.01 6.45 6.45 0 1 0-4.97-4.97z"/></svg>';

const TURN =
  'M1.65 15.3v-4.6a4.65 4.65 0 0 1 4.65-4.65h9.3a.65.65 0 0 1 0 1.3h-9.3a3.35 3.35 0 0 0-3.35 3.35v4.6a.65.65 0 0 1-1.3 0zM11.76 1.94l4.3 4.3a.65.65 0 0 1 0 .92l-4.3 4.3a.65.65 0 0 1-.92-.92l3.84-3.84-3.84-3.84a.65.65 0 0 1 .92-.92z';

export const FORWARD = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 18 18" width="18" height="18"><path fill="#868686" d="${TURN}"/></svg>`;

export const BACKWARD = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19 18" width="19" height="18"><path fill="#1C274C" transform="matrix(-1 0 0 1 18.5 0)" d="${TURN}"/></svg>`;

export const FLAG_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 17.312 20.663" width="17.312" height="20.663"><path fill="#4f4f4f" d="M4.3 1.2v18.4a.7.7 0 0 1-1.4 0v-18.4a.7.7 0 0 1 1.4 0zM2.2.5h2.8a.7.7 0 0 1 0 1.4h-2.8a.7.7 0 0 1 0-1.4zM3.29 3.37c3.83-1.91 6.65 1.58 11.89-.14a.7.7 0 0 1 .92.67v8.6a.7.7 0 0 1-.48.67c-5.16 1.68-7.94-1.83-11.71.06a.7.7 0 0 1-.62-1.26c3.83-1.91 6.65 1.58 11.89-.14l-.48.67v-8.6l.92.67c-5.16 1.68-7.94-1.83-11.71.06a.7.7 0 0 1-.62-1.26z"/></svg>';

export const SHARE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19 18" width="19" height="18"><path stroke="#2A2A2A" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M11 2.6l6.3 6.1-6.3 6.1v-3.5c-4 0-6.8 1.2-9 4.1.4-5.2 3.6-8.8 9-9.3z"/></svg>';

export const DOT_MENU_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4.523 20.567" width="4.523" height="20.567"><circle cx="2.26" cy="2.26" r="2.26"/><circle cx="2.26" cy="10.28" r="2.26"/><circle cx="2.26" cy="18.3" r="2.26"/></svg>';

export const BADGE_VERIFIED =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 11.144 11.144" width="11.144" height="11.144"><path fill="#2198f3" d="M5.57.02l1.42 1.18 1.84-.12.46 1.79 1.56.99-.68 1.71.68 1.72-1.56.99-.46 1.78-1.84-.11-1.42 1.17-1.42-1.17-1.84.11-.46-1.78-1.56-.99.68-1.72-.68-1.71 1.56-.99.46-1.79 1.84.12z"/><path fill="none" stroke="#fff" stroke-width="1.1" stroke-linecap="round" stroke-linejoin="round" d="M3.5 5.7l1.5 1.5 2.7-2.9"/></svg>';

export const PLAY_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 28.242 35.945" width="28.242" height="35.945"><path d="M0 3.78a3.4 3.4 0 0 1 5.3-2.82l21.1 14.19a3.4 3.4 0 0 1 0 5.64l-21.1 14.2a3.4 3.4 0 0 1-5.3-2.82z"/></svg>';

export const LOGOUT_DOOR_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 19 19" width="19" height="19"><path d="M9.5 2.15a7.35 7.35 0 0 0 0 14.7.65.65 0 0 1 0 1.3 8.65 8.65 0 0 1 0-17.3.65.65 0 0 1 0 1.3zm-2 6.7h10a.65.65 0 0 1 0 1.3h-10a.65.65 0 0 1 0-1.3zm7.26-3.01l3.2 3.2a.65.65 0 0 1 0 .92l-3.2 3.2a.65.65 0 0 1-.92-.92l2.74-2.74-2.74-2.74a.65.65 0 0 1 .92-.92z"/></svg>';
