import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  testMatch: ['feed.ts', 'pages.ts'],
  workers: 1,
  reporter: [['line']],
  timeout: 600_000,
  use: {
    viewport: { width: 390, height: 812 },
    // Without a graphics card its emulation would take most of the processor.
    launchOptions: { executablePath: process.env.BROWSER_PATH, args: ['--disable-gpu'] },
  },
});
