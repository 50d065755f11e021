import { defineConfig } from "@playwright/test";
import { findBrowser } from "./scripts/findBrowser";

export default defineConfig({
  testDir: "e2e",
  globalSetup: "./testing/bundleBackend.ts",
  outputDir: "test-results/journeys",
  fullyParallel: true,
  // Much of a journey is waiting.
  workers: "75%",
  forbidOnly: Boolean(process.env.CI),
  // What fails once on a computer that others use, too, is listed as flaky; what fails twice is a fault.
  retries: process.env.CI ? 1 : 0,
  // A busy computer is slow, which is no fault: only what never comes fails.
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
