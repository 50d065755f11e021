import { tabs } from "./tabs";

const QUIET_MS = 1500;

/** The other tabs follow when the first one has had its turn, so that a press finds them ready. */
export function preloadTabs() {
  const timer = setTimeout(() => {
    for (const { component } of tabs) component.preload().catch(() => {});
  }, QUIET_MS);
  return () => clearTimeout(timer);
}
