import type { Browser } from "@playwright/test";
import { createBackend } from "../backend/createBackend";
import { openSignedIn, SLOWDOWN, scrollAsThumb } from "./page";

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
  const scrolled = await scrollAsThumb(page, session);
  await page.close();
  await backend.close();
  return { reopened, ...scrolled };
}
