/*
 * Measures a room with a long history in two ways: how smoothly an answer streams in and how many
 * other rows it redraws, and how soon the room shows messages after a reload. Scripts run in the
 * page leave `list`, `scroller` and `drawn` as globals, which later steps read, so the observer
 * must be installed before them. The loading loop and the observer also serve the game benchmark.
 */
import type { Browser, Page } from "@playwright/test";
import { createBackend } from "../backend/createBackend";
import type { ScenarioName } from "../backend/scenarios";
import {
  getSeenAt,
  HAS_MESSAGES,
  LONG_FRAME_MS,
  openSignedIn,
  RECORD_FRAMES,
  recordWhen,
  SLOWDOWN,
} from "./page";

type Room = { scenario: ScenarioName; path: string; firstWords: string };

/**
 * `firstWords` must stand in the oldest message, as its appearance tells that the whole history is
 * loaded.
 */
export const storyRoom: Room = {
  scenario: "longStory",
  path: "/episode-chat/winter-duke/chat-winter-duke",
  firstWords: "눈은 사흘째 그치지 않았다",
};
export const characterRoom: Room = {
  scenario: "longCharacterChat",
  path: "/single-character-chat/cassian/character-chat-cassian",
  firstWords: "…아직 겨울이오?",
};

/** Makes the answer as long as possible. */
const ANSWERS = { length: 26, speed: 1 };

/** Records which list rows change in the DOM. */
export const OBSERVE_ROWS = `
  window.list = document.querySelector('[role=region][aria-label="대화"]');
  window.scroller = [...list.querySelectorAll("div")].find((box) => /auto|scroll/.test(getComputedStyle(box).overflowY));
  window.drawn = new Map();
  const isPlaced = (box) => getComputedStyle(box).position === "absolute";
  let rows = [...list.querySelectorAll("[dir=auto]")].at(-1);
  while (rows.children.length < 3 || ![...rows.children].every(isPlaced)) rows = rows.parentElement;
  new MutationObserver((changes) => {
    for (const { target } of changes) {
      let row = target;
      while (row && row.parentElement !== rows) row = row.parentElement;
      if (row) drawn.set(row, (drawn.get(row) ?? 0) + 1);
    }
  }).observe(rows, { subtree: true, childList: true, characterData: true });`;

export async function loadWholeRoom(page: Page, firstWords: string) {
  const beginning = page.getByText(firstWords).first();
  // Wheel events go to whatever is under the pointer, so it has to be over the list first.
  await page.mouse.move(195, 400);
  for (let turn = 0; turn < 1000; turn++) {
    // The list only loads more after user input.
    await page.mouse.wheel(0, -20_000);
    // Gives the list time to load between turns; 1,000 turns of 50 ms allow at least 50 seconds
    // before giving up.
    await page.waitForTimeout(50);
    if (await beginning.isVisible()) return;
  }
  // Fails rather than let a partly loaded room be measured as a long one.
  throw new Error("The first message was not loaded");
}

/** Streams a long answer into a chat with 1,000 messages, then reopens the chat from its cache. */
export async function measureRoom(browser: Browser, webRoot: string, { scenario, path, firstWords }: Room) {
  const backend = await createBackend({ webRoot, scenario });
  const page = await openSignedIn(browser, backend.url, path);
  // This button marks both ends: enabled, the room is ready for a message; visible again, the
  // answer is complete.
  const ready = page.getByRole("button", { name: "이어서 진행" });
  await ready.and(page.locator(":enabled")).waitFor();
  await page.getByRole("region", { name: "대화" }).locator("[dir=auto]").first().waitFor();
  await page.evaluate(OBSERVE_ROWS);
  await loadWholeRoom(page, firstWords);
  await page.evaluate("scroller.scrollTop = scroller.scrollHeight");
  await page.waitForTimeout(1500);

  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
  backend.world.operator.set({ answers: ANSWERS });
  await page.getByLabel("메시지", { exact: true }).fill("끝까지 들려줘");
  await page.getByRole("button", { name: "보내기" }).click();
  await page.getByText("끝까지 들려줘").first().waitFor();
  // Wait for the first words of the answer.
  await page.waitForTimeout(2000);
  // Drops the rows counted while loading, scrolling and sending, so that only the streaming is
  // counted.
  await page.evaluate(`drawn.clear(); ${RECORD_FRAMES}`);
  let rowsDrawn = 0;
  // Keeps the reading before the last, since the last may include changes made on completion. With
  // readings of 1, 2 and 5 before the button shows, `rowsDrawn` is 2; less the row of the answer
  // itself, 1 other row was drawn. A single reading leaves 0, which the result keeps from going
  // negative.
  for (let drawn = 0; !(await ready.isVisible()); await page.waitForTimeout(300)) {
    rowsDrawn = drawn;
    drawn = await page.evaluate("drawn.size");
  }
  const frames: number[] = await page.evaluate("frameTimes");

  await page.waitForTimeout(3000);
  // Holds back the chat's requests for a minute, so messages seen sooner come from the cache.
  backend.world.operator.set({ faults: [{ path: "/api/gen/", delayMs: 60_000 }] });
  // Registered only now, so that it times the reload and not the first opening.
  await page.addInitScript(recordWhen(HAS_MESSAGES));
  await page.reload({ waitUntil: "commit" });
  const reopened = await getSeenAt(page);
  await page.close();
  await backend.close();
  return {
    longFrames: frames.filter((frame) => frame > LONG_FRAME_MS).length,
    frames: frames.length,
    /** Until the answer is complete, which also changes other rows. */
    otherRowsDrawn: Math.max(0, rowsDrawn - 1),
    reopened,
  };
}
