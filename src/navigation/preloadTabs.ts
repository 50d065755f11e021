import { rootQueryClient } from "@/services/query/rootQueryClient";
import { tabs } from "./tabs";

const QUIET_MS = 1500;

/**
 * The other tabs follow when the first one has had its turn, so that a press finds them ready. On a slow line they would
 * take from what the reader waits for.
 */
export function preloadTabs() {
  const timer = setInterval(() => {
    if (rootQueryClient.isFetching() > 0) return;
    clearInterval(timer);
    for (const { component } of tabs) component.preload().catch(() => {});
  }, QUIET_MS);
  return () => clearInterval(timer);
}
