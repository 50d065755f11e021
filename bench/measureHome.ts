/*
 * Times three things on the home in one signed-in page: showing it again from the cache, scrolling
 * it, and opening a chat from it. The steps build on each other: the first visit fills the cache,
 * and the delays put on the services are lifted before the later reloads.
 */
import type { Browser } from "@playwright/test";
import { createBackend } from "../backend/createBackend";
import {
  getSeenAt,
  HAS_MESSAGES,
  hasText,
  measureScrolling,
  openSignedIn,
  recordWhen,
  SLOWDOWN,
} from "./page";

/** A story with an existing chat. */
const PLAYED_STORY = "궤도 우체국";
const SERVICE_PATHS = ["/api/tavio", "/api/page", "/api/gen"];

const SECTION = "최근 플레이한 스토리";
/**
 * Listens in the capture phase, so the time is noted before the handlers of the pressed element
 * run.
 */
const NOTE_PRESS = `addEventListener("pointerdown", () => (window.pressedAt = performance.now()), true);`;

/** Opens the home from its cache, scrolls it, and opens a chat from it. */
export async function measureHome(browser: Browser, webRoot: string) {
  const backend = await createBackend({ webRoot });
  const page = await openSignedIn(browser, backend.url, "/");
  const section = page.getByText(SECTION).first();
  await section.waitFor();
  // The cache is stored with a delay.
  await page.waitForTimeout(3000);

  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
  // With the services held back for a minute, a section that appears sooner can't have come from
  // their answers.
  backend.world.operator.set({ faults: SERVICE_PATHS.map((path) => ({ path, delayMs: 60_000 })) });
  // This script runs again at each later reload too, so `seenAt` is set anew each time.
  await page.addInitScript(recordWhen(hasText(SECTION)));
  await page.reload({ waitUntil: "commit" });
  const reopened = await getSeenAt(page);

  backend.world.operator.set({ faults: [] });
  await page.reload();
  await section.waitFor();
  await page.waitForTimeout(3000);
  const scrolled = await measureScrolling(page, session);

  await page.reload();
  await section.waitFor();
  await page.waitForTimeout(3000);
  // Clears the time at which the home was seen; otherwise it could be taken for that of the room.
  await page.evaluate(`seenAt = undefined; ${recordWhen(HAS_MESSAGES)} ${NOTE_PRESS}`);
  await page.getByRole("link", { name: PLAYED_STORY }).first().click();
  // Both times belong to the same page load, so seen at 5,200 and pressed at 5,000 gives 200 ms.
  // This needs the link to open the room without a reload, which would lose `pressedAt`.
  const roomOpened = (await getSeenAt(page)) - Number(await page.evaluate("pressedAt"));
  await page.close();
  await backend.close();
  return { reopened, roomOpened, ...scrolled };
}

const COPIES = 7;

/** Scrolls the character home with about 400 cards. */
export async function measureCharacters(browser: Browser, webRoot: string) {
  const backend = await createBackend({ webRoot });
  const { characters } = backend.world.catalogue;
  // Iterates over an array made beforehand, since entries added to the Map during the loop would
  // be visited as well.
  for (const character of [...characters.values()]) {
    for (let copy = 0; copy < COPIES; copy++) {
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
