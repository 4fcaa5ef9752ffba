import { defineConfig } from '@playwright/test';

import { findBrowser } from './scripts/tools.mjs';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  // A machine may stall for a moment; a real fault fails twice. The last lines name what was repeated.
  retries: 1,
  workers: '90%',
  reporter: [['list', { printSteps: false }]],
  timeout: 60_000,
  expect: { timeout: 10_000 },
  use: {
    viewport: { width: 390, height: 812 },
    launchOptions: {
      executablePath: findBrowser(),
      args: [
        // Without a graphics card its emulation would take most of the processor.
        '--disable-gpu',
        // Calls get a microphone and a camera that only pretend.
        '--use-fake-device-for-media-stream=fps=5',
        '--use-fake-ui-for-media-stream',
        // No journey lasts long enough to get back what it costs to make the script faster.
        '--js-flags=--no-opt,--no-maglev',
      ],
    },
    contextOptions: { reducedMotion: 'reduce' },
    trace: { mode: 'on-first-retry', screenshots: false },
  },
});
