import { gzipSync } from 'node:zlib';

import { expect, test, type Page } from '../e2e/app';
import { openAs } from '../e2e/steps';
import { giveTheScoresTheirOwnThread, scrollThrough, watchForFirstRow } from './inPage';
import { kb, line, mb, memoryOf, ms, slowDown, smoothness } from './report';

/**
 * How quick the home feed is on a slow phone: the start, and a steady scroll through 300 posts.
 * A bare page with a plain list runs beside it, so that the figures mean the same on any computer.
 */

const STARTS = 5;
const POSTS = 300;
const SECONDS = 20;

const APP = '/';
const PLAIN_LIST = '/bench/';

test('the home feed on a slow phone', async ({ page }) => {
  await openAs(page, 'maya');
  await expect(page.getByRole('article').first()).toBeVisible();
  await page.addInitScript(watchForFirstRow);
  const phone = await page.context().newCDPSession(page);
  await slowDown(page, phone);

  // In turn, so that whatever else the computer does slows both alike.
  const starts: { app: number; plain: number }[] = [];
  for (let run = 0; run < STARTS; run += 1) {
    starts.push({ plain: await start(page, PLAIN_LIST), app: await start(page, APP) });
  }
  const appStart = median(starts.map(({ app }) => app));
  const plainStart = median(starts.map(({ plain }) => plain));
  // A browser that has never seen the app fetches all of it.
  await phone.send('Network.clearBrowserCache');
  await start(page, APP);
  const requests = await requestsOfStart(page);
  const scripts = sum(requests.filter(({ isScript }) => isScript).map(({ size }) => size));
  const total = sum(requests.map(({ size }) => size));

  await page.evaluate(giveTheScoresTheirOwnThread);
  await slowDown(page, phone);
  const feed = await page.evaluate(scrollThrough, { seconds: SECONDS });

  await start(page, APP);
  await page.evaluate(giveTheScoresTheirOwnThread);
  const memoryAtStart = await memoryOf(page, phone);
  const { rows, gap } = await page.evaluate(scrollThrough, { rows: POSTS });
  const memoryAfterwards = await memoryOf(page, phone);
  await start(page, PLAIN_LIST);
  await slowDown(page, phone);
  const plain = await page.evaluate(scrollThrough, { seconds: SECONDS });

  console.log(
    [
      '',
      line(
        'Script until the first post',
        `${kb(scripts)} compressed`,
        scripts <= 350_000,
        'at most 350 KB',
      ),
      line(
        'All that is fetched until then',
        `${kb(total)} in ${requests.length} requests`,
        total <= 900_000 && requests.length <= 10,
        'at most 900 KB in 10 requests',
      ),
      line(
        'First post on screen',
        `${ms(appStart)}, ${(appStart / plainStart).toFixed(2)} times the plain list's ${ms(plainStart)}`,
        appStart <= 2 * plainStart,
        'at most twice',
      ),
      ...smoothness('A scroll through the feed', feed, plain, 130),
      line('Largest gap where a post belongs', `${gap.toFixed(0)} points`, gap === 0, 'none'),
      line(
        `Memory at first, and back at the top after ${rows} posts`,
        `${mb(memoryAtStart)}, ${mb(memoryAfterwards)}`,
        memoryAfterwards <= 1.5 * memoryAtStart,
        'at most one and a half times as much',
      ),
    ].join('\n'),
  );
});

/** Opens a page and tells after how many milliseconds its first row stood on the screen. */
async function start(page: Page, address: string) {
  await page.goto(address);
  return page.evaluate(() => window.firstRow);
}

/** The page itself and all that it asked for before the first row stood, with sizes as they travel. */
async function requestsOfStart(page: Page) {
  await page.waitForLoadState('networkidle');
  const asked = await page.evaluate(async () => {
    const stood = await window.firstRow;
    const entries = ['navigation', 'resource'].flatMap((type) =>
      performance.getEntriesByType(type),
    );
    return (entries as PerformanceResourceTiming[])
      .filter(({ startTime }) => startTime < stood)
      .map(({ name, encodedBodySize }) => ({ address: name, size: encodedBodySize }));
  });
  return Promise.all(
    asked.map(async ({ address, size }) => {
      if (!/\.js(\?|$)/.test(address)) return { size };
      // The local server compresses nothing; a real one does.
      const script = await (await fetch(address)).arrayBuffer();
      return { isScript: true, size: gzipSync(script).length };
    }),
  );
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
const median = (numbers: number[]) =>
  [...numbers].sort((one, other) => one - other)[Math.floor(numbers.length / 2)];
