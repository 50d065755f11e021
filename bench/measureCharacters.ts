/*
 * Fills the catalogue with copies of its characters, opens the character tab and measures
 * scrolling under a throttled CPU.
 */
import type { Browser } from "@playwright/test";
import { createBackend } from "../backend/createBackend";
import { measureScrolling, openSignedIn, SLOWDOWN } from "./page";

const COPIES = 7;

/** Scrolls the character home with about 400 cards. */
export async function measureCharacters(browser: Browser, webRoot: string) {
  const backend = await createBackend({ webRoot });
  const { characters } = backend.world.catalogue;
  // The spread takes a snapshot first: a Map also visits entries added while it is iterated, so
  // the copies would be copied without end.
  for (const character of [...characters.values()]) {
    for (let copy = 0; copy < COPIES; copy++) {
      // The originals stay, so 50 characters become 50 + 50 × 7 = 400.
      const _id = `${character._id}-${copy}`;
      characters.set(_id, { ...character, _id });
    }
  }
  const page = await openSignedIn(browser, backend.url, "/");
  await page.getByRole("tab", { name: "캐릭터" }).click();
  await page.getByText("최근 대화한 캐릭터").waitFor();
  await page.waitForTimeout(3000);
  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
  const scrolled = await measureScrolling(page, session);
  await page.close();
  await backend.close();
  return scrolled;
}
