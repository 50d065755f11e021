import type { Page } from "@playwright/test";

/** `isWriting`: an answer was still being written. */
export type TextMove = { atMs: number; text: string; from: number; by: number; isWriting: boolean };

type Watch = { start: () => void; moves: TextMove[] };
declare global {
  interface Window {
    textWatch?: Watch;
  }
}

/** Runs in the page: notes each text of the chat that a reader sees in one frame and finds elsewhere in the next. */
function watch() {
  const READABLE = 0.1;
  const LEAST_LETTERS = 12;
  const moves: TextMove[] = [];
  let places = new Map<string, number>();
  let startedAt = 0;
  let isStopShown = false;

  const isSeen = (element: Element, frame: Element) => {
    let opacity = 1;
    for (let each: Element | null = element; each; each = each.parentElement)
      opacity *= Number(getComputedStyle(each).opacity);
    const { top, bottom } = element.getBoundingClientRect();
    const view = frame.getBoundingClientRect();
    return opacity > READABLE && bottom > view.top + 1 && top < view.bottom - 1;
  };

  function look() {
    const wasWriting = isStopShown;
    isStopShown = document.querySelector('[aria-label="생성 중단"]') !== null;
    // The frame in which the writing ends may bring its last line.
    const isWriting = wasWriting || isStopShown;
    const next = new Map<string, number>();
    const frame = [...document.querySelectorAll('[aria-label="대화"]')].at(-1);
    for (const element of frame?.querySelectorAll("[dir=auto]") ?? []) {
      const text = (element.textContent ?? "").slice(0, 30);
      if (text.length < LEAST_LETTERS || element.parentElement?.closest("[dir=auto], [role=button]"))
        continue;
      const { top } = element.getBoundingClientRect();
      // The same words in two places can't be told apart.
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

/** Watches the chat frame by frame, from the page's next opening on. */
export async function watchText(page: Page) {
  await page.addInitScript(watch);
  return {
    start: () => page.evaluate(() => window.textWatch?.start()),
    getMoves: () => page.evaluate(() => window.textWatch?.moves ?? []),
  };
}
