import type { Browser, Page } from "@playwright/test";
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
