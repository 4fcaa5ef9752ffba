import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: process.env.CI ? 4 : '50%',
  reporter: [['list', { printSteps: false }]],
  timeout: 30_000,
  use: {
    viewport: { width: 390, height: 812 },
    launchOptions: { executablePath: process.env.BROWSER_PATH },
    trace: 'retain-on-failure',
  },
});
