let repeat: ReturnType<typeof setInterval> | undefined;

/** Few browsers can, and none does before the first tap on a page. */
const vibrate = (time: number) => {
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(time);
};

export function startVibration([wait, time, rest]: [wait: number, vibrate: number, rest: number]) {
  clearInterval(repeat);
  vibrate(time);
  repeat = setInterval(() => vibrate(time), wait + time + rest);
}

export function stopVibration() {
  clearInterval(repeat);
  vibrate(0);
}
