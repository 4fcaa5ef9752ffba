/** A day of the calendar, wherever on earth one is: "2027-01-31". */
export type Day = string;

/** The day that it is here at some moment. */
export const dayOf = (moment: Date): Day =>
  [moment.getFullYear(), moment.getMonth() + 1, moment.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
