// The signs of the two dialogs.

export const sheet = (size: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}">${shapes}</svg>`;

// Its white would be lost on the pale circle, so it stands on a plate of its own.
export const ICON_ALERT = sheet(
  512,
  '<path fill="#E35757" stroke="#E35757" stroke-width="90" stroke-linejoin="round" d="M222 84a40 40 0 0 1 68 0l168 300a40 40 0 0 1-34 60H88a40 40 0 0 1-34-60z"/><path fill="none" stroke="#FFFFFF" stroke-width="40" stroke-linejoin="round" d="M222 84a40 40 0 0 1 68 0l168 300a40 40 0 0 1-34 60H88a40 40 0 0 1-34-60z"/><path fill="#FFFFFF" d="M232 190a24 24 0 0 1 48 0l-7 110a17 17 0 0 1-34 0z"/><circle cx="256" cy="360" r="26" fill="#FFFFFF"/>',
);
/**
 * White with no plate of its own, so the caller has to put a coloured ground behind it.
 */
export const ICON_SUCCESS = sheet(
  516,
  '<path fill="#FFFFFF" d="M190 344 98 252a26 26 0 0 0-37 37l110 110a26 26 0 0 0 37 0l247-247a26 26 0 0 0-37-37z"/>',
);
/**
 * The ring fills its box exactly: radius 150 and half the stroke of 30 make 165, half of 330. A
 * thicker stroke would be cut off.
 */
export const ICON_INFO = sheet(
  330,
  '<circle cx="165" cy="165" r="150" fill="none" stroke="#FFFFFF" stroke-width="30"/><circle cx="165" cy="98" r="20" fill="#FFFFFF"/><rect x="150" y="135" width="30" height="115" rx="15" fill="#FFFFFF"/>',
);
/**
 * The slash is 11.3 units long on either side of the middle, so its round ends merge into the ring
 * at 11.67.
 */
export const ICON_BLOCK = sheet(
  28,
  '<g stroke="#E35757" stroke-width="1.5"><circle cx="14" cy="14" r="11.6667"/><path stroke-linecap="round" d="M22 6 6 22"/></g>',
);
/**
 * The bar runs from 9.5 to 18.5, centred on 14.
 */
export const REMOVE_ICON = sheet(
  28,
  '<g fill="none" stroke="#F23838" stroke-width="1.5"><circle cx="14" cy="14" r="11.6667"/><path stroke-linecap="round" d="M9.5 14h9"/></g>',
);
