// The browser's back button goes back one step in the app: it closes what lies above the page, the
// topmost first, and then page after page. Each step needs an entry of the browser's history. What
// closes in another way leaves its own behind: taking it away would be too late for the next one.

/** A window still open after so many milliseconds has refused. */
const CLOSES_IN = 400;

let pages = { countBehind: () => 0, goBack: () => {} };
const above: (() => void)[] = [];
let place = entry();

function entry(): number {
  return history.state ?? 0;
}

function addEntries() {
  place = entry();
  while (place < pages.countBehind() + above.length) history.pushState(++place, '');
}

addEventListener('popstate', () => {
  const isBack = entry() < place;
  place = entry();
  if (!isBack) return;
  const goBack = above.at(-1) ?? (pages.countBehind() > 0 ? pages.goBack : undefined);
  // Only entries of what has closed already are left.
  if (!goBack) return history.go(-place - 1);
  goBack();
  // A refusal to close needs its entry again.
  setTimeout(addEntries, CLOSES_IN);
});

/** The browser's back button closes what lies above the page, as a phone's does. */
export function onBackButton(goBack: () => void) {
  above.push(goBack);
  addEntries();
  return () => void above.splice(above.lastIndexOf(goBack), 1);
}

/** The function returned is for whoever opens or closes a page. */
export function leadThroughPages(shown: typeof pages) {
  pages = shown;
  return addEntries;
}
