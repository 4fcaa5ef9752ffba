// What lies above the page, the topmost last. Each takes an entry of the browser's history, which
// stays when it closes in another way: going back there would be too late for the next one.
const above: (() => void)[] = [];
addEventListener('popstate', () => above.at(-1)?.());

/** The browser's back button closes what lies above the page, as a phone's does. */
export function onBackButton(goBack: () => void) {
  above.push(goBack);
  if ((history.state ?? 0) < above.length) history.pushState(above.length, '');
  return () => void above.splice(above.lastIndexOf(goBack), 1);
}
