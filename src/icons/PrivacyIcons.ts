export const PUBLIC_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 18 18" width="18" height="18"><g stroke="#1C274C" stroke-width="1.125"><circle cx="9" cy="9" r="7.5"/><path stroke-linejoin="round" d="M1.9 6.6l3.1 2 2.8-.9.7-2.4-1.5-1.6.7-2M16.3 10.6l-3-1.6-3.2 1-.5 2.3 2 1.3.1 2.4"/></g></svg>';

export const PRIVATE_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><g stroke="#1C274C" stroke-width="1.5" stroke-linejoin="round"><path d="M12 2l8 3v6.5c0 5-3.3 8.5-8 10.5-4.7-2-8-5.5-8-10.5V5z"/><path d="M12 7.5l1.3 2.7 3 .4-2.2 2 .6 2.9-2.7-1.4-2.7 1.4.6-2.9-2.2-2 3-.4z"/></g></svg>';

export const CONFIDENTIAL_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><g stroke="#1C274C" stroke-width="1.5"><path d="M6 10h12a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3v-6a3 3 0 0 1 3-3z"/><path stroke-linecap="round" d="M7 10V7a5 5 0 0 1 10 0v3"/></g></svg>';

export const LOCATION_MARKER =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="595 796 200 200" width="200" height="200"><path transform="translate(595 796) scale(8.333)" d="M8 10a4 4 0 1 1 8 0 4 4 0 1 1-8 0zM10 10a2 2 0 1 0 4 0 2 2 0 1 0-4 0zM11.33 23.24a58.67 58.67 0 0 1-3.33-3.27 24.83 24.83 0 0 1-2.91-3.78 16.31 16.31 0 0 1-1.48-2.99 9.75 9.75 0 0 1-.61-3.4 9 9 0 0 1 18 0 9.75 9.75 0 0 1-.61 3.4 16.31 16.31 0 0 1-1.48 2.99 24.83 24.83 0 0 1-2.91 3.78 58.67 58.67 0 0 1-3.33 3.27 1 1 0 0 1-1.34 0zm.67-2.1a56.67 56.67 0 0 0 2.54-2.54 22.83 22.83 0 0 0 2.68-3.47 14.31 14.31 0 0 0 1.29-2.63 7.75 7.75 0 0 0 .49-2.7 7 7 0 0 0-14 0 7.75 7.75 0 0 0 .49 2.7 14.31 14.31 0 0 0 1.29 2.63 22.83 22.83 0 0 0 2.68 3.47 56.67 56.67 0 0 0 2.54 2.54z"/></svg>';
