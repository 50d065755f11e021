/*
 * Runs the end-to-end tests in Chromium with a Korean phone-sized touch screen, after the global
 * setup has bundled the backend. On CI, a failed test is repeated once, and a forgotten
 * `test.only` fails the run.
 */
import { defineConfig } from "@playwright/test";
import { findBrowser } from "./scripts/findBrowser";

export default defineConfig({
  testDir: "e2e",
  globalSetup: "./testing/bundleBackend.ts",
  outputDir: "test-results/journeys",
  fullyParallel: true,
  workers: "75%",
  forbidOnly: Boolean(process.env.CI),
  retries: process.env.CI ? 1 : 0,
  // Tests must not fail on busy machines.
  timeout: 90_000,
  expect: { timeout: 25_000 },
  reporter: [["list"], ["json", { outputFile: "test-results/journeys.json" }]],
  use: {
    browserName: "chromium",
    launchOptions: { executablePath: findBrowser() },
    locale: "ko-KR",
    timezoneId: "Asia/Seoul",
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    screenshot: "only-on-failure",
  },
});
