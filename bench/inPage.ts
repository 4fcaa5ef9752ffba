/** These functions run in the page that is measured, so each stands for itself. */

declare global {
  interface Window {
    /** When the first row had been painted, in milliseconds from the start of the page. */
    firstRow: Promise<number>;
  }
}

export function watchForFirstRow() {
  window.firstRow = new Promise((resolve) => {
    const look = () => {
      const stands = document.querySelector('[role=article]')?.textContent;
      // The frame that follows begins when this one has been painted.
      requestAnimationFrame(stands ? () => resolve(performance.now()) : look);
    };
    requestAnimationFrame(look);
  });
}

/**
 * On a phone the live scores are a page of another site, with a thread of its own. Here they come from
 * the app's own address, so they are asked for at the other name of this computer.
 */
export async function giveTheScoresTheirOwnThread() {
  const frames = Array.from(document.querySelectorAll('iframe'));
  await Promise.all(
    frames.map((frame) => {
      const loaded = new Promise((resolve) => frame.addEventListener('load', resolve));
      frame.src = frame.src.replace('//localhost', '//127.0.0.1');
      return loaded;
    }),
  );
}

/**
 * Scrolls steadily until so many rows have passed, or for so long, then goes back to where it began.
 * Looking at the rows at each frame costs frames itself: only a scroll that counts rows does so.
 */
export async function scrollThrough({ rows = Infinity, seconds = Infinity }) {
  /** Points a second: a thumb in a hurry. */
  const SPEED = 1600;

  // Below the page in front others may lie.
  const articles = Array.from(document.querySelectorAll('[role=article]:not([inert] *)'));
  const list = scrollerOf(articles.find((row) => row.getClientRects().length > 0));
  const { top, bottom } = list.getBoundingClientRect();
  const seen = new Set<string | null>();
  const frames: number[] = [];
  let gap = 0;

  // A list that begins at its lower end counts below zero.
  const onwards = getComputedStyle(list).flexDirection === 'column-reverse' ? -1 : 1;
  const isStuck = () => onwards * list.scrollTop + list.clientHeight >= list.scrollHeight - 1;
  let stuckSince = Infinity;
  const isWatched = rows < Infinity;
  const start = await nextFrame();
  for (let last = start; seen.size < rows && last - start < 1000 * seconds;) {
    if (!isStuck()) stuckSince = Infinity;
    else if (stuckSince === Infinity) stuckSince = last;
    else if (last - stuckSince > 10_000) throw new Error(`The list ends after ${seen.size} rows.`);
    const now = await nextFrame();
    frames.push(now - last);
    list.scrollTop += (onwards * SPEED * (now - last)) / 1000;
    last = now;
    if (isWatched) gap = Math.max(gap, largestGap());
  }

  list.scrollTop = 0;
  await new Promise((resolve) => setTimeout(resolve, 2000));
  const time = frames.reduce((total, frame) => total + frame, 0);
  return {
    rows: seen.size,
    rate: (1000 * frames.length) / time,
    longest: Math.max(...frames),
    gap,
  };

  function nextFrame() {
    return new Promise<number>(requestAnimationFrame);
  }

  function scrollerOf(element?: Element | null): Element {
    if (!element) throw new Error('There is no list.');
    const scrolls = /auto|scroll/.test(getComputedStyle(element).overflowY);
    return scrolls ? element : scrollerOf(element.parentElement);
  }

  /** Of what is about to be painted. Above the first row lies the head of the list. */
  function largestGap() {
    const shown = Array.from(list.querySelectorAll('[role=article]'))
      .map((row) => ({ row, ...box(row) }))
      .filter((row) => row.bottom > top && row.top < bottom)
      .sort((one, other) => one.top - other.top);
    shown.forEach(({ row }) => seen.add(row.textContent));
    if (shown.length === 0) return bottom - top;
    const edges = [...shown.map((row) => row.top), bottom];
    const ends = shown.map((row) => row.bottom);
    const gaps = ends.map((end, index) => edges[index + 1] - end);
    return Math.max(0, ...gaps);
  }

  function box(row: Element) {
    const { top, bottom } = row.getBoundingClientRect();
    return { top, bottom };
  }
}

/** How smoothly the page draws for so many milliseconds, whatever a finger does meanwhile. */
export async function framesWhile(time: number) {
  const frames: number[] = [];
  const nextFrame = () => new Promise<number>(requestAnimationFrame);
  const start = await nextFrame();
  for (let last = start; last - start < time;) {
    const now = await nextFrame();
    frames.push(now - last);
    last = now;
  }
  return { rate: (1000 * frames.length) / time, longest: Math.max(...frames) };
}

/** How long this computer takes for a piece of work, in milliseconds. The quickest of some tries counts. */
export function timeOfWork() {
  const times = Array.from({ length: 8 }, () => {
    const start = performance.now();
    const words = Array.from({ length: 40_000 }, (_, index) => ({
      text: String((index * 48_271) % 1_000_003),
    }));
    words.sort((one, other) => (one.text < other.text ? -1 : 1));
    JSON.parse(JSON.stringify(words));
    return performance.now() - start;
  });
  return Math.min(...times);
}
