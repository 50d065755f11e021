/*
 * Replaces document.visibilityState first and fires visibilitychange second, because listeners
 * read the new state when the event arrives.
 */
import type { Page } from "@playwright/test";

/** Simulates switching to another app and back. */
export const setVisibility = (page: Page, state: "hidden" | "visible") =>
  page.evaluate((visibilityState) => {
    // Being configurable, the property can be defined again by the next call, which switches back.
    Object.defineProperty(document, "visibilityState", { value: visibilityState, configurable: true });
    document.dispatchEvent(new Event("visibilitychange", { bubbles: true }));
  }, state);
