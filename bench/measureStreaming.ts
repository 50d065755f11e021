/*
 * Streams a long answer into the catalogue's markdown page under a slowed CPU and reports slow
 * frames and main thread work. A loop samples the shown length together with the browser's running
 * total of task time until the whole answer has arrived. The cost of the first and last tenth is
 * then interpolated from those samples, so that growth with length shows.
 */
import type { Browser } from "@playwright/test";
import { LONG_FRAME_MS, openSignedIn, RECORD_FRAMES, SLOWDOWN } from "./page";

const LENGTH = 5000;
const SAMPLE_MS = 50;

type Sample = { length: number; work: number };

/** Main thread time in milliseconds while the text grew from one length to another. */
function getWorkBetween(samples: Sample[], from: number, to: number): number {
  const getWorkAt = (length: number) => {
    const next = samples.findIndex((sample) => sample.length >= length);
    // When no sample is long enough, next is -1 and after is undefined, which leads to the error
    // below.
    const [before, after] = [samples[Math.max(0, next - 1)], samples[next]];
    if (!before || !after) throw new Error(`The text never grew to ${length}`);
    // Samples of 480 characters at 90 ms and 520 at 100 ms give length 500 a share of 0.5, hence
    // 95 ms.
    const share =
      after.length > before.length ? (length - before.length) / (after.length - before.length) : 0;
    return before.work + share * (after.work - before.work);
  };
  return getWorkAt(to) - getWorkAt(from);
}

/** Streams a long answer with a throttled CPU. */
export async function measureStreaming(browser: Browser, url: string) {
  const page = await openSignedIn(browser, url, "/catalogue/markdown");
  const button = page.getByRole("button", { name: "이어 쓰기" });
  await button.waitFor();
  await page.waitForLoadState("networkidle");
  const session = await page.context().newCDPSession(page);
  await session.send("Performance.enable");
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });

  // Recording starts before the click so that the first streamed frames count.
  await page.evaluate(RECORD_FRAMES);
  await button.click();
  const samples: Sample[] = [];
  const progress = page.getByTestId("streamed-length");
  for (let length = 0; length < LENGTH; ) {
    length = Number.parseInt((await progress.textContent()) ?? "", 10);
    const { metrics } = await session.send("Performance.getMetrics");
    // TaskDuration is a running total in seconds.
    const work = 1000 * (metrics.find(({ name }) => name === "TaskDuration")?.value ?? 0);
    samples.push({ length, work });
    await page.waitForTimeout(SAMPLE_MS);
  }
  const frames: number[] = await page.evaluate("frameTimes");
  await page.close();
  return {
    longFrames: frames.filter((frame) => frame > LONG_FRAME_MS).length,
    frames: frames.length,
    firstTenth: getWorkBetween(samples, 0, LENGTH / 10),
    lastTenth: getWorkBetween(samples, LENGTH * 0.9, LENGTH),
  };
}
