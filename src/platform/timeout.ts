/** A busy phone is late by less than this, in milliseconds. */
const MUCH_TOO_LATE = 1000;

/**
 * Gives up after so many milliseconds, unless what it returns is called before. A phone's timers stand still
 * while another app is in front, and all that are due run on return. Meanwhile a file may have moved on, or an
 * answer be there: then the time starts anew.
 */
export function startTimeout(milliseconds: number, giveUp: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const start = () => {
    const due = Date.now() + milliseconds;
    timer = setTimeout(() => (Date.now() - due > MUCH_TOO_LATE ? start() : giveUp()), milliseconds);
  };
  start();
  return () => clearTimeout(timer);
}
