/*
 * Turns the chat's shortcut lists, the open tab and the query into the rows to show, plus flags
 * for a running search and an empty source.
 */
import { filterShortcutsByKeyword } from "@/features/shortcuts/filterShortcutsByKeyword";
import type {
  ChatShortcutCommands,
  ShortcutCommand,
  ShortcutPanelTabKey,
} from "@/features/shortcuts/records";
import { useChunkedHubMatches } from "@/features/shortcuts/useChunkedHubMatches";
import { buildTotalTabList } from "./buildTotalTabList";

/**
 * Shared constants keep the default arrays identical between renders.
 */
const NONE: ShortcutCommand[] = [];

/** What the open tab lists, and whether it would list anything without the query. */
export function usePanelItems(
  { total, hub }: ChatShortcutCommands = { total: NONE, hub: NONE },
  { tab, query }: { tab: ShortcutPanelTabKey; query: string },
) {
  // Runs before the branches because hooks must be called in the same order on each render.
  const { matches, isSearching } = useChunkedHubMatches(hub, query);
  if (tab === "total") {
    return {
      items: buildTotalTabList({ base: total, hubMatches: matches, query }),
      isSearching,
      isEmpty: !total.length,
    };
  }
  // A query of only spaces counts as none and lists the whole hub.
  if (tab === "hub") return { items: query.trim() ? matches : hub, isSearching, isEmpty: !hub.length };
  // For example, "creator" keeps items whose sourceType is "CREATOR".
  const own = total.filter(({ sourceType }) => sourceType === tab.toUpperCase());
  return { items: filterShortcutsByKeyword(own, query), isSearching: false, isEmpty: !own.length };
}
