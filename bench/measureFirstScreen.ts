/*
 * Compares how soon two apps show their text and how much they download. Each round opens one app
 * and then the other, each in a page of its own, and medians over the rounds dampen outliers.
 */
import type { Browser } from "@playwright/test";
import { getSeenAt, hasText, recordWhen, SLOWDOWN } from "./page";

/**
 * Sorts a copy; of 9 values it takes index 4, the middle one. An empty list gives 0.
 */
const getMedian = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

const ROUNDS = 9;

type App = { url: string; text: string };
type Run = Awaited<ReturnType<typeof open>>;

/** Opens a page with an empty cache and a throttled CPU, and waits for its text. */
async function open(browser: Browser, { url, text }: App) {
  const page = await browser.newPage({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
  let bytes = 0;
  page.on("requestfinished", async (request) => {
    bytes += (await request.sizes()).responseBodySize;
  });
  // Must be registered before the navigation, or the text could appear unrecorded.
  await page.addInitScript(recordWhen(hasText(text)));
  await page.goto(url, { waitUntil: "commit" });
  const milliseconds = await getSeenAt(page);
  // Requests that finish after the text is seen still count towards the bytes.
  await page.waitForLoadState("networkidle");
  await page.close();
  return { milliseconds, bytes };
}

/** Measures both apps alternately, so that other load affects them equally. */
export async function measureFirstScreen(browser: Browser, app: App, empty: App) {
  const rounds: { ourApp: Run; emptyApp: Run }[] = [];
  while (rounds.length < ROUNDS) {
    rounds.push({ ourApp: await open(browser, app), emptyApp: await open(browser, empty) });
  }
  const summarise = (runs: Run[]) => ({
    milliseconds: getMedian(runs.map((run) => run.milliseconds)),
    kilobytes: getMedian(runs.map((run) => run.bytes)) / 1000,
  });
  // The ratio is taken within each round before the median: rounds of 300/100, 200/200 and 400/400
  // give 1, while the medians 300 and 200 would give 1.5.
  return {
    ourApp: summarise(rounds.map((round) => round.ourApp)),
    emptyApp: summarise(rounds.map((round) => round.emptyApp)),
    ratio: getMedian(rounds.map(({ ourApp, emptyApp }) => ourApp.milliseconds / emptyApp.milliseconds)),
  };
}
