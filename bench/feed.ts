import { gzipSync } from 'node:zlib';

import { expect, test, type Page } from '../e2e/app';
import { openAs } from '../e2e/steps';
import { giveTheScoresTheirOwnThread, scrollThrough, watchForFirstRow } from './inPage';

/**
 * How quick the home feed is on a slow phone: the start, and a steady scroll through 300 posts.
 * A bare page with a plain list runs beside it, so that the figures mean the same on any computer.
 */

const SLOWDOWN = 4;
const STARTS = 5;
const POSTS = 300;

const APP = '/';
const PLAIN_LIST = '/bench/';

test('the home feed on a slow phone', async ({ page }) => {
  await openAs(page, 'maya');
  await expect(page.getByRole('article').first()).toBeVisible();
  await page.addInitScript(watchForFirstRow);
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });

  const memory = async () => {
    await page.waitForLoadState('networkidle');
    await phone.send('HeapProfiler.collectGarbage');
    return (await phone.send('Runtime.getHeapUsage')).usedSize;
  };

  // In turn, so that whatever else the computer does slows both alike.
  const starts: { app: number; plain: number }[] = [];
  for (let run = 0; run < STARTS; run += 1) {
    starts.push({ plain: await start(page, PLAIN_LIST), app: await start(page, APP) });
  }
  const appStart = median(starts.map(({ app }) => app));
  const plainStart = median(starts.map(({ plain }) => plain));
  const fetched = await fetchedAtStart(page);
  const scripts = fetched.filter(isScript);

  await page.evaluate(giveTheScoresTheirOwnThread);
  const memoryAtStart = await memory();
  const app = await page.evaluate(scrollThrough, POSTS);
  const memoryAfterwards = await memory();

  await page.goto(PLAIN_LIST);
  const plain = await page.evaluate(scrollThrough, POSTS);

  const missed = tell([
    aim(
      'Script until the first post, compressed',
      kb(weight(scripts)),
      weight(scripts) <= 350_000,
      'at most 350 KB',
    ),
    aim(
      'All that the start fetches',
      `${kb(weight(fetched))} in ${fetched.length} requests`,
      weight(fetched) <= 900_000 && fetched.length <= 10,
      'at most 900 KB in 10 requests',
    ),
    aim(
      'First post on screen',
      `${ms(appStart)}, ${(appStart / plainStart).toFixed(2)} times the plain list's ${ms(plainStart)}`,
      appStart <= 2 * plainStart,
      'at most twice',
    ),
    aim(
      'Frames a second',
      `${app.rate.toFixed(1)}, the plain list ${plain.rate.toFixed(1)}`,
      app.rate >= 0.9 * plain.rate,
      'at least nine tenths',
    ),
    aim(
      'Longest frame',
      `${ms(app.longest)}, the plain list ${ms(plain.longest)}`,
      app.longest <= 130,
      'at most 130 ms',
    ),
    aim(
      'Largest gap where a post belongs',
      `${app.gap.toFixed(0)} points, the plain list ${plain.gap.toFixed(0)}`,
      app.gap === 0,
      'none',
    ),
    aim(
      `Memory at first, and back at the top after ${app.rows} posts`,
      `${mb(memoryAtStart)}, ${mb(memoryAfterwards)}`,
      memoryAfterwards <= 1.5 * memoryAtStart,
      'at most one and a half times as much',
    ),
  ]);
  expect(missed).toEqual([]);
});

/** Opens a page and tells after how many milliseconds its first row stood on the screen. */
async function start(page: Page, address: string) {
  await page.goto(address);
  return page.evaluate(() => window.firstRow);
}

/** Whatever was asked for before the first row stood, and how many bytes of it a phone would load. */
async function fetchedAtStart(page: Page) {
  const files = await page.evaluate(async () => {
    const stood = await window.firstRow;
    return performance
      .getEntries()
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ startTime }) => startTime < stood)
      .map(({ name, encodedBodySize }) => ({ name, size: encodedBodySize }));
  });
  // The local server sends scripts as they are, the real one compressed.
  return Promise.all(
    files.map(async (file) => {
      if (!isScript(file)) return file;
      const script = await (await fetch(file.name)).arrayBuffer();
      return { ...file, size: gzipSync(Buffer.from(script)).length };
    }),
  );
}

const isScript = ({ name }: { name: string }) => /\.js(\?|$)/.test(name);
const weight = (files: { size: number }[]) => files.reduce((total, { size }) => total + size, 0);
const median = (numbers: number[]) =>
  [...numbers].sort((one, other) => one - other)[Math.floor(numbers.length / 2)];

const kb = (bytes: number) => `${(bytes / 1000).toFixed(0)} KB`;
const mb = (bytes: number) => `${(bytes / 1_000_000).toFixed(1)} MB`;
const ms = (time: number) => `${time.toFixed(0)} ms`;

type Aim = { title: string; figures: string; isReached: boolean; wanted: string };

const aim = (title: string, figures: string, isReached: boolean, wanted: string): Aim => ({
  title,
  figures,
  isReached,
  wanted,
});

/** Prints the figures, and gives the titles of those that miss their aim. */
function tell(aims: Aim[]) {
  const lines = aims.map(({ title, figures, isReached, wanted }) =>
    isReached ? `✓ ${title}: ${figures}` : `✗ ${title}: ${figures} (aim: ${wanted})`,
  );
  console.log(['', ...lines].join('\n'));
  return aims.filter(({ isReached }) => !isReached).map(({ title }) => title);
}
