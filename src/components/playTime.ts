const twoDigits = (number: number) => String(number).padStart(2, '0');

/** "05:07". Whole hours are left out. */
export function getTimeFromSeconds(seconds: number) {
  const whole = Math.round(seconds);
  return `${twoDigits(Math.floor(whole / 60) % 60)}:${twoDigits(whole % 60)}`;
}

/** "2:05". No second counts before it is over, and hours stay minutes. */
export const getAudioTimeString = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${twoDigits(Math.floor(seconds % 60))}`;

/** The same, with two digits at least: "02:05". */
export const getMinutesFromSeconds = (seconds: number) =>
  getAudioTimeString(seconds).padStart(5, '0');
