export const PRIVACY_SETTINGS =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="none" stroke="black" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M12 2l8 3v6.5c0 5-3.3 8.5-8 10.5-4.7-2-8-5.5-8-10.5V5zM10 10a2 2 0 1 0 4 0 2 2 0 0 0-4 0zM12 12v3.5"/></svg>';

export const CHANGE_PASSWORD =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="none" stroke="black" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M11.7 12.3a5.7 5.7 0 1 1-8.1 8.1 5.7 5.7 0 0 1 8.1-8.1zM11.7 12.3L21.5 2.5M17 7l3.5 3.5M14 10l2.5 2.5M7.6 16.4v.01"/></svg>';

export const DEACTIVATE_ACC =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path stroke="black" stroke-width="1.5" stroke-linecap="round" d="M7 4.5a9 9 0 1 0 10 0M12 2v8"/></svg>';
