export const capitalizeFirstLetter = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';

/** The first letters of a name's words: "Boston Celtics" becomes "BC". */
export const getAcronym = (text: string) =>
  text
    .split(/\s/)
    .map((word) => word.charAt(0))
    .join('');
