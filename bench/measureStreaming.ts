import type { Browser, Page } from "@playwright/test";

const SLOWDOWN = 4;
const LENGTH = 5000;
const SAMPLE_MS = 50;
const LONG_FRAME_MS = 50;

type Sample = { length: number; work: number };

/** As text: the page has none of the helpers that functions are compiled with here. */
const WATCH_FRAMES = `
  window.frameTimes = [];
  let last = performance.now();
  requestAnimationFrame(function note(now) {
    frameTimes.push(now - last);
    last = now;
    requestAnimationFrame(note);
  });`;

/** The work, in milliseconds of the page's main thread, while the text grew from one length to another. */
function getWorkBetween(samples: Sample[], from: number, to: number): number {
  const getWorkAt = (length: number) => {
    const next = samples.findIndex((sample) => sample.length >= length);
    const [before, after] = [samples[Math.max(0, next - 1)], samples[next]];
    if (!before || !after) throw new Error(`The text never grew to ${length}`);
    const share =
      after.length > before.length ? (length - before.length) / (after.length - before.length) : 0;
    return before.work + share * (after.work - before.work);
  };
  return getWorkAt(to) - getWorkAt(from);
}

async function openCatalogue(page: Page, url: string) {
  const answer = await fetch(`${url}/api/auth/v2/session`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ userId: "user-jiu" }),
  });
  const tokens = await answer.json();
  await page.addInitScript(({ accessToken, refreshToken }) => {
    localStorage.setItem("device\\access-token", accessToken);
    localStorage.setItem("device\\refresh-token", refreshToken);
  }, tokens);
  await page.goto(`${url}/catalogue/markdown`);
}

/** Lets a long answer stream into the page, 16 ms a step, with the processor slowed. */
export async function measureStreaming(browser: Browser, url: string) {
  const page = await browser.newPage({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  await openCatalogue(page, url);
  const button = page.getByRole("button", { name: "이어 쓰기" });
  await button.waitFor();
  await page.waitForLoadState("networkidle");
  const session = await page.context().newCDPSession(page);
  await session.send("Performance.enable");
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });

  await page.evaluate(WATCH_FRAMES);
  await button.click();
  const samples: Sample[] = [];
  const progress = page.getByTestId("streamed-length");
  for (let length = 0; length < LENGTH; ) {
    length = Number.parseInt((await progress.textContent()) ?? "", 10);
    const { metrics } = await session.send("Performance.getMetrics");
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
