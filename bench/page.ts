import type { Browser, CDPSession, Page } from "@playwright/test";
import { openSession } from "../testing/startBackend";

/** CPU throttling to simulate a phone. */
export const SLOWDOWN = 4;
export const LONG_FRAME_MS = 50;

/** A string, since compiled functions would use helpers that don't exist in the page. */
export const RECORD_FRAMES = `
  window.frameTimes = [];
  let last = performance.now();
  requestAnimationFrame(function note(now) {
    frameTimes.push(now - last);
    last = now;
    requestAnimationFrame(note);
  });`;

export const hasText = (text: string) => `document.body?.textContent.includes(${JSON.stringify(text)})`;
export const HAS_MESSAGES = `document.querySelector('[role=region][aria-label="대화"] [dir=auto]')`;

/**
 * Records when the condition becomes true, measured in the page. Playwright would notice it later.
 */
export const recordWhen = (condition: string) => `
  new MutationObserver((_changes, observer) => {
    if (!(${condition})) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => (window.seenAt = performance.now())));
  }).observe(document, { subtree: true, childList: true, characterData: true });`;

/** Milliseconds since the navigation started. */
export async function getSeenAt(page: Page): Promise<number> {
  await page.waitForFunction("window.seenAt");
  return page.evaluate("seenAt");
}

/** Opens a page of the app as a signed-in user. */
export async function openSignedIn(browser: Browser, url: string, path: string): Promise<Page> {
  const page = await browser.newPage({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  const tokens = await openSession(url);
  await page.goto(`${url}/icon.svg`);
  await page.evaluate(({ accessToken, refreshToken }) => {
    localStorage.setItem("device\\access-token", accessToken);
    localStorage.setItem("device\\refresh-token", refreshToken);
  }, tokens);
  await page.goto(url + path);
  return page;
}

/** Longer frames have dropped at least one. */
const DROPPED_FRAME_MS = 25;

const SCROLL_POSITION = `[...document.querySelectorAll("div")].reduce((way, { scrollTop }) => way + scrollTop, 0)`;

/** Scrolls at the speed of a thumb and counts dropped frames. */
export async function measureScrolling(page: Page, session: CDPSession) {
  await page.evaluate(RECORD_FRAMES);
  await session.send("Input.synthesizeScrollGesture", {
    x: 195,
    y: 600,
    yDistance: -12_000,
    speed: 1800,
    // Synthesised touch gestures don't scroll the app's lists.
    gestureSourceType: "mouse",
  });
  if (!(await page.evaluate(SCROLL_POSITION))) throw new Error("Nothing was scrolled");
  const frames: number[] = await page.evaluate("frameTimes");
  return { dropped: frames.filter((frame) => frame > DROPPED_FRAME_MS).length, frames: frames.length };
}
