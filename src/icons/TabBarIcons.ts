export const HOME_TAB =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 34.301 23.448" width="34.301" height="23.448"><path d="M.6 1.2h8l4.7 11.3-3.6 10.2z"/><path d="M11.6 22.7C14 13 21 4.5 33.9.7 27.5 6.5 21.8 13.5 18.3 22.7z"/><path d="M20.5 21c2-5 5-9.3 10.5-13.3-1.2 6-4.8 10.8-10.5 13.3z"/></svg>';

export const USER_AVATAR =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 25 26" width="25" height="26"><path fill="none" stroke-width="1.5" stroke-linecap="round" d="M6.5 2h12a3 3 0 0 1 3 3v14.5a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3zM12.5 2v20.5M6.7 6h2.6M15.7 6h2.6M6.7 9h2.6M15.7 9h2.6M9.5 13.5v3M15.5 13.5v3M7 22.5V25M18 22.5V25"/></svg>';

export const STORE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 25 24" width="25" height="24"><path fill="none" stroke-width="1.5" stroke-linecap="round" d="M8.5 2h8a2.5 2.5 0 0 1 2.5 2.5v15a2.5 2.5 0 0 1-2.5 2.5h-8A2.5 2.5 0 0 1 6 19.5v-15A2.5 2.5 0 0 1 8.5 2zM9.5 8h6M9.5 12h6M9.5 16h3.5M2 5.5v13M23 5.5v13"/></svg>';

export const EXPLORE_TAB =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 28.371 27.31" width="28.371" height="27.31"><path fill="none" stroke-width="1" d="M8 4H5a2 2 0 0 0-2 2v17a2 2 0 0 0 2 2h9M16 4h3a2 2 0 0 1 2 2v7M9.5 2.5h5A1.5 1.5 0 0 1 16 4v1.5H8V4a1.5 1.5 0 0 1 1.5-1.5zM6.5 10h11M6.5 14h7M6.5 18h5M24.5 19a4.5 4.5 0 1 1-9 0 4.5 4.5 0 0 1 9 0zM23.3 22.3L26.5 25.5"/></svg>';

export const PRESSBOX_TAB =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 27.805 27.865" width="27.805" height="27.865"><path d="M4 5.75h19.8a2.75 2.75 0 0 1 2.75 2.75v13.4a2.75 2.75 0 0 1-2.75 2.75h-19.8a2.75 2.75 0 0 1-2.75-2.75v-13.4a2.75 2.75 0 0 1 2.75-2.75zm0 1.5a1.25 1.25 0 0 0-1.25 1.25v13.4a1.25 1.25 0 0 0 1.25 1.25h19.8a1.25 1.25 0 0 0 1.25-1.25v-13.4a1.25 1.25 0 0 0-1.25-1.25zM14.65 6.5v17.4a.75.75 0 0 1-1.5 0v-17.4a.75.75 0 0 1 1.5 0zm-8.4 0v-3a.75.75 0 0 1 1.5 0v3a.75.75 0 0 1-1.5 0zm13.8 0v-3a.75.75 0 0 1 1.5 0v3a.75.75 0 0 1-1.5 0zM5.8 10.75h4.3a.75.75 0 0 1 .59 1.22l-1.72 2.14a3.05 3.05 0 1 1-3.86 4.55.75.75 0 0 1 1.18-.92 1.55 1.55 0 1 0 1.35-2.49.75.75 0 0 1-.53-1.22l1.43-1.78h-2.74a.75.75 0 0 1 0-1.5zm15.17 1.1l-2.24 4.3h3.37a.75.75 0 0 1 0 1.5h-4.6a.75.75 0 0 1-.67-1.1l2.8-5.4a.75.75 0 0 1 1.34.7zm.58 2.85v4.5a.75.75 0 0 1-1.5 0v-4.5a.75.75 0 0 1 1.5 0z"/></svg>';

export const CHAT_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 22 22" width="22" height="22"><path fill="none" stroke="#252525" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M1.8 20.2l1.1-4.4a9.2 9.2 0 1 1 3.3 3.3zM7 9.2h8M7 13.2h5"/></svg>';

export const GROUP_CHAT_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 477.869 477.869" width="477.869" height="477.869"><path transform="scale(19.91)" d="M4.25 7.5a4.75 4.75 0 1 1 9.5 0 4.75 4.75 0 1 1-9.5 0zM5.75 7.5a3.25 3.25 0 1 0 6.5 0 3.25 3.25 0 1 0-6.5 0zM1.25 20.5v-1.5a5.25 5.25 0 0 1 5.25-5.25h5a5.25 5.25 0 0 1 5.25 5.25v1.5a.75.75 0 0 1-1.5 0v-1.5a3.75 3.75 0 0 0-3.75-3.75h-5a3.75 3.75 0 0 0-3.75 3.75v1.5a.75.75 0 0 1-1.5 0zM15.73 2.99a4.75 4.75 0 0 1 0 9.02.75.75 0 0 1-.46-1.42 3.25 3.25 0 0 0 0-6.18.75.75 0 0 1 .46-1.42zm2.94 11.08a5.25 5.25 0 0 1 4.08 4.9.75.75 0 0 1 0 .03v1.5a.75.75 0 0 1-1.5 0v-1.48a3.75 3.75 0 0 0-2.92-3.49.75.75 0 0 1 .34-1.46z"/></svg>';

export const SINGLE_CHAT_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512" width="512" height="512"><path transform="scale(21.33)" d="M6.75 7.5a5.25 5.25 0 1 1 10.5 0 5.25 5.25 0 1 1-10.5 0zM8.25 7.5a3.75 3.75 0 1 0 7.5 0 3.75 3.75 0 1 0-7.5 0zM2.75 23.25v-2.25a6.25 6.25 0 0 1 6.25-6.25h6a6.25 6.25 0 0 1 6.25 6.25v2.25a.75.75 0 0 1-1.5 0v-2.25a4.75 4.75 0 0 0-4.75-4.75h-6a4.75 4.75 0 0 0-4.75 4.75v2.25a.75.75 0 0 1-1.5 0z"/></svg>';

export const SPORTSBOOK =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 50 50" width="50" height="50"><path d="M33.5 15.61a5.5 5.5 0 0 0-5.5-5.11h-6a6.5 6.5 0 0 0 0 13h6a9.5 9.5 0 0 1 0 19h-6a8.5 8.5 0 0 1-8.5-7.89 1.5 1.5 0 0 1 3-.22 5.5 5.5 0 0 0 5.5 5.11h6a6.5 6.5 0 0 0 0-13h-6a9.5 9.5 0 0 1 0-19h6a8.5 8.5 0 0 1 8.5 7.89 1.5 1.5 0 0 1-3 .22zM26.5 3.5v43a1.5 1.5 0 0 1-3 0v-43a1.5 1.5 0 0 1 3 0z"/></svg>';

export const VarnoTourney =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 22 22" width="22" height="22"><path d="M5.8 1.05h10.4a.75.75 0 0 1 .75.75v6.7a5.95 5.95 0 0 1-11.9 0v-6.7a.75.75 0 0 1 .75-.75zm.75 1.5v5.95a4.45 4.45 0 0 0 8.9 0v-5.95zm-.75 2h-2.75v.95a2.95 2.95 0 0 0 2.63 2.93.75.75 0 0 1-.16 1.5 4.45 4.45 0 0 1-3.97-4.43v-1.7a.75.75 0 0 1 .75-.75h3.5a.75.75 0 0 1 0 1.5zm10.4-1.5h3.5a.75.75 0 0 1 .75.75v1.7a4.45 4.45 0 0 1-3.97 4.43.75.75 0 0 1-.16-1.5 2.95 2.95 0 0 0 2.63-2.93v-.95h-2.75a.75.75 0 0 1 0-1.5zM11.75 13.7v3.3a.75.75 0 0 1-1.5 0v-3.3a.75.75 0 0 1 1.5 0zm-6 6.6a4.05 4.05 0 0 1 4.05-4.05h2.4a4.05 4.05 0 0 1 4.05 4.05.75.75 0 0 1-.75.75h-9a.75.75 0 0 1-.75-.75zm1.61-.75h7.28a2.55 2.55 0 0 0-2.44-1.8h-2.4a2.55 2.55 0 0 0-2.44 1.8z"/><path d="M11 4.3l.9 1.9 2.1.3-1.5 1.4.4 2.1-1.9-1-1.9 1 .4-2.1L8 6.5l2.1-.3z"/></svg>';

export const FAN_ZONE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 25 24" width="25" height="24"><g fill="none" stroke-width="1.5" stroke-linecap="round"><circle cx="12.5" cy="6" r="4"/><ellipse cx="12.5" cy="17" rx="6" ry="4"/><path d="M18.5 9a2.7 2.7 0 1 0 0-5.4M6.5 9a2.7 2.7 0 1 1 0-5.4M20.7 13.8c1.6.5 2.7 1.4 2.7 2.7s-1.1 2.2-2.7 2.7M4.3 13.8c-1.6.5-2.7 1.4-2.7 2.7s1.1 2.2 2.7 2.7"/></g></svg>';

export const FAN_ZONE_VERIFIED =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9.424 9.424" width="9.424" height="9.424"><g transform="scale(.3927)"><path fill="#2196f3" d="M20.68 15.6a4 4 0 0 1-5.08 5.08a4 4 0 0 1-7.2 0a4 4 0 0 1-5.08-5.08a4 4 0 0 1 0-7.2a4 4 0 0 1 5.08-5.08a4 4 0 0 1 7.2 0a4 4 0 0 1 5.08 5.08a4 4 0 0 1 0 7.2z"/><path fill="none" stroke="#fff" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round" d="M7.8 12.3l2.9 2.9 5.5-6"/></g></svg>';

export const FAN_ZONE_EDIT =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16.484 16.483" width="16.484" height="16.483"><path fill="none" stroke="#949494" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round" d="M8 2.5H3a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h9a2 2 0 0 0 2-2v-5M6 10.5l.5-2.5 6.3-6.3a1.4 1.4 0 0 1 2 2L8.5 10z"/></svg>';
