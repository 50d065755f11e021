/*
 * Sends one event when a search is ready, and compares a key of its values with the last one sent
 * to skip repeats.
 */
import { useEffect, useRef } from "react";
import { type SearchResults, SearchScreenAnalytics } from "./SearchScreenAnalytics";

/** Tells once of each search that has ended, and again when its outcome changes. */
export function useSearchDoneLogger({ isReady, ...results }: SearchResults & { isReady: boolean }) {
  const lastKey = useRef("");
  const { type, tabName, query, isError, totalCount, entryPoint, searchId } = results;
  useEffect(() => {
    if (!isReady) return;
    // The tab name is not part of the key: changing it reruns the effect but sends nothing.
    const key = [type, query, searchId ?? "", entryPoint ?? "", isError, totalCount].join("|");
    if (key === lastKey.current) return;
    lastKey.current = key;
    SearchScreenAnalytics.logSearchResults({
      type,
      tabName,
      query,
      isError,
      totalCount,
      entryPoint,
      searchId,
    });
  }, [isReady, type, tabName, query, isError, totalCount, entryPoint, searchId]);
}
