import type { Browser } from "@playwright/test";

const RUNS = 7;
const SLOWDOWN = 4;

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Opens a page anew several times, with the processor slowed, until `text` stands there. */
export async function measureFirstScreen(browser: Browser, url: string, text: string) {
  const times: number[] = [];
  let bytes = 0;
  for (let index = 0; index < RUNS; index++) {
    const page = await browser.newPage({
      viewport: { width: 390, height: 844 },
      isMobile: true,
      hasTouch: true,
    });
    const session = await page.context().newCDPSession(page);
    await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
    let loaded = 0;
    page.on("requestfinished", async (request) => {
      loaded += (await request.sizes()).responseBodySize;
    });
    const startedAt = performance.now();
    await page.goto(url, { waitUntil: "commit" });
    await page.getByText(text).first().waitFor();
    times.push(performance.now() - startedAt);
    await page.waitForLoadState("networkidle");
    bytes = loaded;
    await page.close();
  }
  return { milliseconds: median(times), kilobytes: bytes / 1000 };
}
