import type { Browser, CDPSession, Page } from "@playwright/test";
import { openSession } from "../testing/openSession";

/** A phone has about a quarter of this processor's speed. */
export const SLOWDOWN = 4;
export const LONG_FRAME_MS = 50;

/** As text: the page has none of the helpers that functions are compiled with here. */
export const WATCH_FRAMES = `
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
 * Notes when something is painted. Whoever waits for it from outside learns of it only when the page has also done what
 * comes after.
 */
export const watchFor = (isThere: string) => `
  new MutationObserver((_changes, observer) => {
    if (!(${isThere})) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => (window.seenAt = performance.now())));
  }).observe(document, { subtree: true, childList: true, characterData: true });`;

/** Milliseconds since the page began to load. */
export async function getSeenAt(page: Page): Promise<number> {
  await page.waitForFunction("window.seenAt");
  return page.evaluate("seenAt");
}

/** Opens a page of the app on a phone's screen, as the seed's reader. */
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

/** A frame that takes longer has let at least one pass. */
const DROPPED_MS = 25;

/** How far the page's lists have been scrolled. */
const WAY = `[...document.querySelectorAll("div")].reduce((way, { scrollTop }) => way + scrollTop, 0)`;

/** Scrolls at the speed of a thumb, and counts the frames that were let pass. */
export async function scrollAsThumb(page: Page, session: CDPSession) {
  await page.evaluate(WATCH_FRAMES);
  await session.send("Input.synthesizeScrollGesture", {
    x: 195,
    y: 600,
    yDistance: -12_000,
    speed: 1800,
    // A finger that the browser itself plays moves none of the app's lists.
    gestureSourceType: "mouse",
  });
  if (!(await page.evaluate(WAY))) throw new Error("Nothing was scrolled");
  const frames: number[] = await page.evaluate("frameTimes");
  return { dropped: frames.filter((frame) => frame > DROPPED_MS).length, frames: frames.length };
}
