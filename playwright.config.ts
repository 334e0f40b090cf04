/*
 * Runs the specs in `journeys` on four workers, after `buildFirst`, in a browser that imitates a
 * touch phone with US English and Stockholm time. A spec can override these `use` settings.
 */
import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/findChromium';

export default defineConfig({
  testDir: 'journeys',
  globalSetup: './journeys/buildFirst',
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'en-US',
    timezoneId: 'Europe/Stockholm',
    launchOptions: { executablePath: findChromium(), args: ['--disable-background-networking', '--disable-sync'] },
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
});
