/*
 * Runs a keyword over a large list in timed steps and returns the matches found so far. Each step
 * schedules the next, and the state collects their results in hub order. Changing either argument
 * starts over from the first item.
 */
import { useEffect, useState } from "react";
import { filterShortcutsByKeyword } from "./filterShortcutsByKeyword";
import type { ShortcutCommand } from "./records";

const CHUNK_LENGTH = 1000;
const PAUSE_MS = 32;

const begin = (hub: ShortcutCommand[], query: string) => ({
  hub,
  query,
  isSearching: query.trim() !== "" && hub.length > 0,
  matches: [] as ShortcutCommand[],
});

/** Searches the hub piece by piece, so that typing never waits for it. `hub` must stay the same list meanwhile. */
export function useChunkedHubMatches(hub: ShortcutCommand[], query: string) {
  const [search, setSearch] = useState(() => begin(hub, query));
  if (search.hub !== hub || search.query !== query) setSearch(begin(hub, query));

  useEffect(() => {
    const keyword = query.trim();
    if (!keyword || !hub.length) return;
    let timer: ReturnType<typeof setTimeout>;
    const searchFrom = (start: number) => {
      timer = setTimeout(() => {
        const end = start + CHUNK_LENGTH;
        const found = filterShortcutsByKeyword(hub.slice(start, end), keyword);
        const isSearching = end < hub.length;
        // With 2500 shortcuts the steps start at 0, 1000 and 2000. A step without matches skips
        // the render, except for the last one, which has to end `isSearching`.
        if (found.length || !isSearching) {
          setSearch((current) => ({
            ...current,
            isSearching,
            matches: found.length ? [...current.matches, ...found] : current.matches,
          }));
        }
        if (isSearching) searchFrom(end);
      }, PAUSE_MS);
    };
    searchFrom(0);
    // `timer` holds the newest step, so clearing it stops the whole chain.
    return () => clearTimeout(timer);
  }, [hub, query]);

  return { isSearching: search.isSearching, matches: search.matches };
}
