import { defineConfig } from '@playwright/test';
import { findBrowser, requireBrowser } from './bin/browser';

requireBrowser();

// The limits only end what hangs: a slow or busy machine must pass as well.
export default defineConfig({
  testDir: 'tests',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  workers: '50%',
  timeout: 120_000,
  expect: { timeout: 30_000 },
  reporter: 'list',
  use: {
    launchOptions: { executablePath: findBrowser() },
    viewport: { width: 393, height: 852 },
    hasTouch: true,
    locale: 'tr-TR',
    timezoneId: 'Europe/Istanbul',
    contextOptions: { reducedMotion: 'reduce' },
  },
});
