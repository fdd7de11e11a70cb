import { defineConfig } from '@playwright/test';
import { browser } from './bin/browser';

// The sandbox dates its records by this process's clock, so it needs the browser's time zone.
const timezoneId = 'Europe/Istanbul';
process.env.TZ = timezoneId;
// Without a UTF-8 locale, as in many containers, Chromium drops the Turkish names of downloads.
process.env.LC_ALL = 'C.UTF-8';

// The timeouts only end tests that hang: a slow or busy machine must pass as well.
export default defineConfig({
  testDir: 'tests',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  workers: '50%',
  timeout: 120_000,
  expect: { timeout: 30_000 },
  reporter: 'list',
  use: {
    launchOptions: { executablePath: browser },
    viewport: { width: 393, height: 852 },
    hasTouch: true,
    locale: 'tr-TR',
    timezoneId,
    contextOptions: { reducedMotion: 'reduce' },
  },
});
