/** The number of seconds that the skip buttons jump. */
const fifteen = 'M8.5 10.8l1.8-1.3v7M16.3 9.5h-3.2l-.4 3.2c2.2-.9 4 .1 4 1.7 0 2-2.6 2.8-4.2 1.3';

const thumb = 'M9.6 22a2.4 2.4 0 0 1-2.4-2.4v-8.7a2 2 0 0 1 .17-.8l3.25-7.34a1.8 1.8 0 0 1 1.62-1.06h.41a3.13 3.13 0 0 1 3.09 3.62l-.42 3.08h4.16a3.33 3.33 0 0 1 3.28 3.95l-1.23 6.5a3.87 3.87 0 0 1-3.81 3.15zm0-1.6h8.12a2.27 2.27 0 0 0 2.23-1.85l1.23-6.5a1.73 1.73 0 0 0-1.7-2.05h-5.08a.8.8 0 0 1-.79-.91l.55-4a.8.8 0 0 1 0-.02 1.53 1.53 0 0 0-1.51-1.77h-.4a.2.2 0 0 0-.17.12l-3.25 7.32a.4.4 0 0 0-.03.16v8.7a.8.8 0 0 0 .8.8zM4 10.9v9.3a.8.8 0 0 1-1.6 0v-9.3a.8.8 0 0 1 1.6 0z';
const filledThumb = 'M9.6 22a2.4 2.4 0 0 1-2.4-2.4v-8.7a2 2 0 0 1 .17-.8l3.25-7.35A1.8 1.8 0 0 1 12.25 1.7h.4a3.13 3.13 0 0 1 3.1 3.57l-.42 3.13h4.15a3.33 3.33 0 0 1 3.27 3.95l-1.23 6.5A3.87 3.87 0 0 1 17.72 22zM4.5 10.9v9.3a1.3 1.3 0 0 1-2.6 0v-9.3a1.3 1.3 0 0 1 2.6 0z';

export const FULL_SCREEN_CLOSE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path d="M10 3v6a1 1 0 0 1-1 1h-6a1 1 0 0 1 0-2h5v-5a1 1 0 0 1 2 0zm6 0v5h5a1 1 0 0 1 0 2h-6a1 1 0 0 1-1-1v-6a1 1 0 0 1 2 0zM8 21v-5h-5a1 1 0 0 1 0-2h6a1 1 0 0 1 1 1v6a1 1 0 0 1-2 0zm6 0v-6a1 1 0 0 1 1-1h6a1 1 0 0 1 0 2h-5v5a1 1 0 0 1-2 0z"/></svg>';

export const FULL_SCREEN_OPEN =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="none" stroke="white" stroke-width="2" stroke-linecap="round" d="M3 8.5V6a3 3 0 0 1 3-3h2.5M15.5 3H18a3 3 0 0 1 3 3v2.5M21 15.5V18a3 3 0 0 1-3 3h-2.5M8.5 21H6a3 3 0 0 1-3-3v-2.5"/></svg>';

export const VIDEO_BACK =
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 26 25" width="26" height="25"><path fill="none" stroke="#FFFFFF" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M13 3.5a9.5 9.5 0 1 1-8.5 5.2M15.5 1L13 3.5 15.5 6${fifteen}"/><circle cx="6.4" cy="19.8" r="1.9" fill="#FFFFFF"/></svg>`;

export const VIDEO_FORWARD =
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 25 25" width="25" height="25"><path fill="none" stroke="#FFFFFF" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M12.5 3.5a9.5 9.5 0 1 0 8.5 5.2M10 1l2.5 2.5L10 6${fifteen}"/><circle cx="19.1" cy="19.8" r="1.9" fill="#FFFFFF"/></svg>`;

export const VIDEO_PAUSE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 25 25" width="25" height="25"><path fill="none" stroke="#FFFFFF" stroke-width="1.5" stroke-linecap="round" d="M1.5 12.5a11 11 0 1 0 22 0 11 11 0 0 0-22 0zM10 8.5v8M15 8.5v8"/></svg>';

export const VIDEO_PLAY =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 25 25" width="25" height="25"><path fill="#FFFFFF" fill-rule="evenodd" d="M12.5.75a11.75 11.75 0 1 0 0 23.5 11.75 11.75 0 0 0 0-23.5zM9.5 8.3v8.4a.9.9 0 0 0 1.4.8l6.7-4.2a.9.9 0 0 0 0-1.6l-6.7-4.2a.9.9 0 0 0-1.4.8z"/></svg>';

export const HSL_PLAY =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 36" width="36" height="36"><circle cx="18" cy="18" r="18" fill="#000" opacity=".5"/><path fill="#fff" stroke="#fff" stroke-width="2" stroke-linejoin="round" d="M14 11.5v13L25 18z"/></svg>';

export const VIEW_COUNT_ICON =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 13.1 13.775" width="13.1" height="13.775"><path fill="none" stroke="#fff" stroke-width="1.1" stroke-linejoin="round" d="M2.5 1.5v10.8L11.6 6.9z"/></svg>';

export const HSL_PAUSE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path fill="none" stroke="white" stroke-width="4" stroke-linecap="round" d="M8 5v14M16 5v14"/></svg>';

export const HSL_MUTE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 461.55 461.55" width="461.55" height="461.55"><path transform="scale(19.23)" d="M4 9h2.8l.58-.55 5.22 5.22v5.43a.9.9 0 0 1-1.5.67L6.8 15.7H4a1.4 1.4 0 0 1-1.4-1.4v-3.9A1.4 1.4 0 0 1 4 9zM10 5.95l1.1-1.05a.9.9 0 0 1 1.5.67v2.96zM6.14 3.36l15 15a.9.9 0 0 1-1.28 1.28l-15-15a.9.9 0 0 1 1.28-1.28z"/></svg>';

export const HSL_UNMUTE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 93.038 93.038" width="93.038" height="93.038"><path transform="scale(3.877)" d="M4 9h2.8l4.3-4.1a.9.9 0 0 1 1.5.67v13.5a.9.9 0 0 1-1.5.67L6.8 15.7H4a1.4 1.4 0 0 1-1.4-1.4v-3.9A1.4 1.4 0 0 1 4 9zM16.63 8.66a5.1 5.1 0 0 1 0 7.28a.9.9 0 0 1-1.26-1.28 3.3 3.3 0 0 0 0-4.72.9.9 0 0 1 1.26-1.28zM19.14 5.66a9.4 9.4 0 0 1 0 13.28.9.9 0 0 1-1.28-1.28 7.6 7.6 0 0 0 0-10.72.9.9 0 0 1 1.28-1.28z"/></svg>';

export const HSL_LIKE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512" width="512" height="512"><path transform="scale(21.333)" d="${thumb}"/></svg>`;

export const HSL_FILLED_LIKE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path d="${filledThumb}"/></svg>`;

export const HSL_DISLIKE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path transform="rotate(180 12 12)" d="${thumb}"/></svg>`;

export const HSL_FILLED_DISLIKE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24"><path transform="rotate(180 12 12)" d="${filledThumb}"/></svg>`;

export const HSL_COMMENT =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 511.072 511.072" width="511.072" height="511.072"><path transform="scale(21.295)" d="M2.27 20.83l1.03-4.33a9.75 9.75 0 1 1 4.2 4.2l-4.33 1.03a.75.75 0 0 1-.9-.9zm1.74-.84l3.42-.82a.75.75 0 0 1 .53.07 8.25 8.25 0 1 0-3.2-3.2.75.75 0 0 1 .07.53z"/></svg>';
