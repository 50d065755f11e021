/*
 * Opens a long game log, loads it back to its first entry, returns to the end and counts slow
 * frames while one turn plays. It borrows the row observer and the loading loop from the room
 * benchmark.
 */
import type { Browser } from "@playwright/test";
import { createBackend } from "../backend/createBackend";
import { loadWholeRoom, OBSERVE_ROWS } from "./measureRoom";
import { LONG_FRAME_MS, openSignedIn, RECORD_FRAMES, SLOWDOWN } from "./page";

/** Plays a turn at the end of a log with 1,000 entries. */
export async function measureGame(browser: Browser, webRoot: string) {
  const backend = await createBackend({ webRoot, scenario: "longGame" });
  const page = await openSignedIn(browser, backend.url, "/arpg/starlight-chronicle/card-danbi");
  await page.getByText("콘텐츠 경고").waitFor();
  await page.waitForTimeout(1000);
  await page.getByRole("button", { name: "확인" }).click();
  const watch = page.getByRole("button", { name: /지켜보기/ });
  await watch.and(page.locator(":enabled")).waitFor();
  // Also defines the global `scroller`, which the jump to the end below needs.
  await page.evaluate(OBSERVE_ROWS);
  await loadWholeRoom(page, "단비는 떨어지고 있었다");
  await page.evaluate("scroller.scrollTop = scroller.scrollHeight");
  await page.waitForTimeout(1500);

  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
  // Fixes the next roll at 20, because the wait below looks for the text of exactly that success.
  backend.world.operator.set({ game: { nextDice: [20] } });
  await watch.click();
  await page.evaluate(RECORD_FRAMES);
  await page.getByText("20 → 성공!").last().waitFor();
  const frames: number[] = await page.evaluate("frameTimes");
  await page.close();
  await backend.close();
  return { longFrames: frames.filter((frame) => frame > LONG_FRAME_MS).length, frames: frames.length };
}
