import type { Browser } from "@playwright/test";
import { createBackend } from "../backend/createBackend";
import { openSignedIn, SLOWDOWN, WATCH_FRAMES } from "./page";

/** A frame that takes longer has let at least one pass. */
const DROPPED_MS = 25;

const CONTENT = ["/api/tavio", "/api/page", "/api/gen"];

/** Opens the home of a returning reader while the services are silent, then scrolls it from top to bottom as a thumb does. */
export async function measureHome(browser: Browser, webRoot: string) {
  const backend = await createBackend({ webRoot });
  const page = await openSignedIn(browser, backend.url, "/");
  const section = page.getByText("최근 플레이한 스토리").first();
  await section.waitFor();
  // What the reader saw is kept a moment later.
  await page.waitForTimeout(3000);

  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
  backend.world.operator.set({ faults: CONTENT.map((path) => ({ path, delayMs: 60_000 })) });
  const startedAt = performance.now();
  await page.reload({ waitUntil: "commit" });
  await section.waitFor();
  const reopened = performance.now() - startedAt;

  backend.world.operator.set({ faults: [] });
  await page.reload();
  await section.waitFor();
  await page.waitForTimeout(3000);
  await page.evaluate(WATCH_FRAMES);
  await session.send("Input.synthesizeScrollGesture", {
    x: 195,
    y: 700,
    yDistance: -12_000,
    speed: 1800,
    gestureSourceType: "touch",
  });
  const frames: number[] = await page.evaluate("frameTimes");
  await page.close();
  await backend.close();
  return { reopened, dropped: frames.filter((frame) => frame > DROPPED_MS).length, frames: frames.length };
}
