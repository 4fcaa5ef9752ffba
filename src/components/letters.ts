export const capitalizeFirstLetter = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';

/** For headings: "my hall of fame" becomes "My Hall Of Fame". */
export const capitalizeWords = (text = '') =>
  text.replace(/(^|\s)\S/gu, (letter) => letter.toUpperCase());

/** The first letters of a name's words: "Lot C Supper Club" becomes "LCSC". */
export const getAcronym = (text: string) =>
  text
    .split(/\s/)
    .map((word) => word.charAt(0))
    .join('');
