import { expect, type CDPSession, type Page } from '@playwright/test';

import { timeOfWork } from './inPage';

/** So long takes a slow phone for the work of `timeOfWork`, in milliseconds. */
const ON_THE_PHONE = 56;

/**
 * Makes a page as slow as on that phone, whichever computer this is. Some change their speed within minutes:
 * so each measurement begins with it.
 */
export async function slowDown(page: Page, phone: CDPSession) {
  await speedUp(phone);
  const rate = Math.max(1, ON_THE_PHONE / (await page.evaluate(timeOfWork)));
  await phone.send('Emulation.setCPUThrottlingRate', { rate });
}

export const speedUp = (phone: CDPSession) =>
  phone.send('Emulation.setCPUThrottlingRate', { rate: 1 });

/** What the page holds once it has come to rest, in bytes. */
export async function memoryOf(page: Page, phone: CDPSession) {
  await page.waitForLoadState('networkidle');
  await phone.send('HeapProfiler.collectGarbage');
  return (await phone.send('Runtime.getHeapUsage')).usedSize;
}

export const kb = (bytes: number) => `${(bytes / 1000).toFixed(0)} KB`;
export const mb = (bytes: number) => `${(bytes / 1_000_000).toFixed(1)} MB`;
export const ms = (time: number) => `${time.toFixed(0)} ms`;

export function line(title: string, figures: string, isReached: boolean, aim: string) {
  // A missed aim fails the run, but not before all have been measured.
  expect.soft(isReached, `${title}: ${aim}`).toBe(true);
  return `${isReached ? '✓' : '✗'} ${title}: ${figures}${isReached ? '' : ` (aim: ${aim})`}`;
}

type Frames = { rate: number; longest: number };

/**
 * Beside the plainest page that moves in the same way, measured in the same run: a slow computer slows
 * both.
 */
export const smoothness = (title: string, app: Frames, plain: Frames, longest: number) => [
  line(
    `${title}: frames a second`,
    `${app.rate.toFixed(1)}, the plain page ${plain.rate.toFixed(1)}`,
    app.rate >= 0.9 * plain.rate,
    'at least nine tenths',
  ),
  line(
    `${title}: longest frame`,
    `${ms(app.longest)}, the plain page ${ms(plain.longest)}`,
    app.longest <= longest,
    `at most ${ms(longest)}`,
  ),
];
