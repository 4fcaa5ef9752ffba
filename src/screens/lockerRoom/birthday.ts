import { dayOf, type Day } from '../../platform/dayOf';

const WHOLE_DAY = 24 * 60 * 60 * 1000;

/**
 * The day of a birthday, however the server writes it. One that stands there as a day or as midnight
 * in UTC is meant as written: west of Greenwich it would slip to the day before, each time it is saved.
 */
export function returnDateString(birthday?: string | null): Day | '' {
  const [, month, day, year] = birthday?.match(/^(\d\d)-(\d\d)-(\d{4})$/) ?? [];
  if (year) return `${year}-${month}-${day}`;
  const moment = new Date(birthday || NaN);
  if (Number.isNaN(Number(moment))) return '';
  return Number(moment) % WHOLE_DAY === 0 ? moment.toISOString().slice(0, 10) : dayOf(moment);
}

/** As people read it, and back: "31-01-2027". */
export const turned = (day: string) => day.split('-').reverse().join('-');

/** As the server takes it: "01-31-2027". */
export const forServer = (day: Day) => day.replace(/^(\d+)-(\d+)-(\d+)$/, '$2-$3-$1');

export const FIRST_BIRTHDAY: Day = '1900-01-01';
export const lastBirthday = () => dayOf(new Date(Date.now() - WHOLE_DAY));
