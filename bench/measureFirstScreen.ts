import type { Browser } from "@playwright/test";
import { getMedian } from "./getMedian";
import { getSeenAt, hasText, SLOWDOWN, watchFor } from "./page";

const ROUNDS = 9;

type App = { url: string; text: string };
type Run = Awaited<ReturnType<typeof open>>;

/** Opens a page as on a new phone, with the processor slowed, until its text stands there. */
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
  await page.addInitScript(watchFor(hasText(text)));
  await page.goto(url, { waitUntil: "commit" });
  const milliseconds = await getSeenAt(page);
  await page.waitForLoadState("networkidle");
  await page.close();
  return { milliseconds, bytes };
}

/** The two take turns, so that whatever else the machine does meets both; each round gives a ratio of its own. */
export async function measureFirstScreen(browser: Browser, app: App, empty: App) {
  const rounds: { ours: Run; theirs: Run }[] = [];
  while (rounds.length < ROUNDS) {
    rounds.push({ ours: await open(browser, app), theirs: await open(browser, empty) });
  }
  const summarise = (runs: Run[]) => ({
    milliseconds: getMedian(runs.map((run) => run.milliseconds)),
    kilobytes: getMedian(runs.map((run) => run.bytes)) / 1000,
  });
  return {
    ours: summarise(rounds.map((round) => round.ours)),
    theirs: summarise(rounds.map((round) => round.theirs)),
    ratio: getMedian(rounds.map(({ ours, theirs }) => ours.milliseconds / theirs.milliseconds)),
  };
}
