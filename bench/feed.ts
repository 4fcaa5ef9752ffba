import { gzipSync } from 'node:zlib';

import { expect, test, type Page } from '../e2e/app';
import { openAs } from '../e2e/steps';
import { scrollThrough, watchForFirstRow } from './inPage';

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
  const scripts = await scriptsOfStart(page);
  const raw = sum(scripts.map(({ length }) => length));
  const compressed = sum(scripts.map((script) => gzipSync(script).length));

  const memoryAtStart = await memory();
  const app = await page.evaluate(scrollThrough, POSTS);
  const memoryAfterwards = await memory();

  await page.goto(PLAIN_LIST);
  const plain = await page.evaluate(scrollThrough, POSTS);

  console.log(
    [
      '',
      line(
        'Script until the first post',
        `${kb(raw)}, compressed ${kb(compressed)}, in ${scripts.length} files`,
        compressed <= 420_000 && scripts.length <= 4,
        'compressed at most 420 KB, in 4 files',
      ),
      line(
        'First post on screen',
        `${ms(appStart)}, ${(appStart / plainStart).toFixed(2)} times the plain list's ${ms(plainStart)}`,
        appStart <= 2.3 * plainStart,
        'at most 2.3 times',
      ),
      line(
        'Frames a second',
        `${app.rate.toFixed(1)}, the plain list ${plain.rate.toFixed(1)}`,
        app.rate >= 0.9 * plain.rate,
        'at least nine tenths',
      ),
      line(
        'Longest frame',
        `${ms(app.longest)}, the plain list ${ms(plain.longest)}`,
        app.longest <= 130,
        'at most 130 ms',
      ),
      line(
        'Largest gap where a post belongs',
        `${app.gap.toFixed(0)} points, the plain list ${plain.gap.toFixed(0)}`,
        app.gap === 0,
        'none',
      ),
      line(
        `Memory at first, and back at the top after ${app.rows} posts`,
        `${mb(memoryAtStart)}, ${mb(memoryAfterwards)}`,
        memoryAfterwards <= 2 * memoryAtStart,
        'at most twice as much',
      ),
    ].join('\n'),
  );
});

/** Opens a page and tells after how many milliseconds its first row stood on the screen. */
async function start(page: Page, address: string) {
  await page.goto(address);
  return page.evaluate(() => window.firstRow);
}

/** The scripts that were asked for before the first row stood. */
async function scriptsOfStart(page: Page) {
  const addresses = await page.evaluate(async () => {
    const stood = await window.firstRow;
    return performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => /\.js(\?|$)/.test(name) && startTime < stood)
      .map(({ name }) => name);
  });
  return Promise.all(
    addresses.map(async (address) => Buffer.from(await (await fetch(address)).arrayBuffer())),
  );
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
const median = (numbers: number[]) =>
  [...numbers].sort((one, other) => one - other)[Math.floor(numbers.length / 2)];

const kb = (bytes: number) => `${(bytes / 1000).toFixed(0)} KB`;
const mb = (bytes: number) => `${(bytes / 1_000_000).toFixed(1)} MB`;
const ms = (time: number) => `${time.toFixed(0)} ms`;

const line = (title: string, figures: string, isReached: boolean, aim: string) =>
  `${isReached ? '✓' : '✗'} ${title}: ${figures}${isReached ? '' : ` (aim: ${aim})`}`;
