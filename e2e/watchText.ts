/*
 * Finds chat texts that jump vertically between two animation frames. A script installed before
 * the page's own code samples positions in each frame, keeps those of visible texts for the next
 * one, and adds a move to a list on `window` when a text is more than one pixel away. Call
 * `watchText` before loading the page, then `start` to empty the list and reset the clock, and
 * `getMoves` to read it.
 */
import type { Page } from "@playwright/test";

/** `isWriting`: an answer was streaming. */
export type TextMove = { atMs: number; text: string; from: number; by: number; isWriting: boolean };

type Watch = { start: () => void; moves: TextMove[] };
declare global {
  interface Window {
    textWatch?: Watch;
  }
}

/** Runs in the page: records each visible text of the chat that moves between two frames. */
function watch() {
  const MIN_OPACITY = 0.1;
  const MIN_LENGTH = 12;
  const moves: TextMove[] = [];
  let places = new Map<string, number>();
  let startedAt = 0;
  let isStopShown = false;

  const isSeen = (element: Element, frame: Element) => {
    let opacity = 1;
    // Opacity isn't inherited, so the ancestors' values are multiplied: 0.5 within 0.1 gives 0.05,
    // which counts as hidden.
    for (let each: Element | null = element; each; each = each.parentElement)
      opacity *= Number(getComputedStyle(each).opacity);
    const { top, bottom } = element.getBoundingClientRect();
    const view = frame.getBoundingClientRect();
    return opacity > MIN_OPACITY && bottom > view.top + 1 && top < view.bottom - 1;
  };

  function look() {
    const wasWriting = isStopShown;
    isStopShown = document.querySelector('[aria-label="생성 중단"]') !== null;
    // The last frame of an answer may add a line.
    const isWriting = wasWriting || isStopShown;
    const next = new Map<string, number>();
    const frame = [...document.querySelectorAll('[aria-label="대화"]')].at(-1);
    for (const element of frame?.querySelectorAll("[dir=auto]") ?? []) {
      const text = (element.textContent ?? "").slice(0, 30);
      if (text.length < MIN_LENGTH || element.parentElement?.closest("[dir=auto], [role=button]")) continue;
      const { top } = element.getBoundingClientRect();
      // Repeated texts can't be told apart.
      next.set(text, next.has(text) ? Number.NaN : top);
      const from = places.get(text);
      if (from !== undefined && Math.abs(top - from) > 1)
        moves.push({
          atMs: Math.round(performance.now() - startedAt),
          text,
          from,
          by: top - from,
          isWriting,
        });
    }
    // Only texts seen in this frame can be compared in the next, so a text that scrolls or fades
    // into view isn't reported as moved.
    places = new Map();
    for (const element of frame?.querySelectorAll("[dir=auto]") ?? []) {
      const text = (element.textContent ?? "").slice(0, 30);
      const top = next.get(text);
      if (frame && top !== undefined && !Number.isNaN(top) && isSeen(element, frame)) places.set(text, top);
    }
    requestAnimationFrame(look);
  }
  window.textWatch = {
    moves,
    start() {
      moves.length = 0;
      startedAt = performance.now();
    },
  };
  requestAnimationFrame(look);
}

/** Records movements after the next page load. */
export async function watchText(page: Page) {
  // Playwright serializes the function, so it can't use variables of this module.
  await page.addInitScript(watch);
  return {
    start: () => page.evaluate(() => window.textWatch?.start()),
    getMoves: () => page.evaluate(() => window.textWatch?.moves ?? []),
  };
}
