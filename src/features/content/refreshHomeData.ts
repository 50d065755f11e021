/*
 * Brings cached home data up to date after a change of preferences or a block. The first case only
 * invalidates; the second first drops or shortens cached lists, then refetches what is on screen.
 * The hook binds both to the current client.
 */
import { type Query, type QueryClient, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { cutToFirstPage } from "@/services/query/pageEdits";
import { BLOCK_ACTION_DEPENDENT_TAG, homeInfiniteQueries, homeQueryKeys } from "./homeQueries";

const { getCharactersByResourceUrl, getStoriesByResourceUrl } = homeInfiniteQueries;

/** Refetches the home after the user's preferences changed. */
export const refreshHomeData = (queryClient: QueryClient) =>
  Promise.allSettled(
    [homeQueryKeys, getCharactersByResourceUrl, getStoriesByResourceUrl].map(({ _def }) =>
      queryClient.invalidateQueries({ queryKey: _def }),
    ),
  );

const { type: TAG } = BLOCK_ACTION_DEPENDENT_TAG;

/**
 * Key parts may be strings, null or undefined, hence the optional access. Comparing the type value
 * also finds copies of the tag.
 */
const hasTag = ({ queryKey }: Query) =>
  queryKey.some((part) => (part as { type?: unknown } | null | undefined)?.type === TAG);
const isPaged = ({ state }: Query) => Array.isArray((state.data as { pages?: unknown } | undefined)?.pages);

/**
 * After blocking a work or profile: removes inactive lists from the cache, cuts the visible ones to their first
 * page and refetches them.
 */
export async function refreshAfterBlock(queryClient: QueryClient) {
  const dependsOnBlocks = (query: Query) => hasTag(query) || query.meta?.isBlockDependent === true;
  queryClient.removeQueries({
    type: "inactive",
    // Tagged queries go in any case, flagged ones only once they hold pages. A flagged list
    // without data stays and is just invalidated below.
    predicate: (query) => dependsOnBlocks(query) && (hasTag(query) || isPaged(query)),
  });
  // Must come before the refetch, which would otherwise load every cached page again: three pages
  // mean three requests, one after the cut. The updater also receives unpaged data, such as a
  // tagged home page.
  queryClient.setQueriesData({ type: "active", predicate: dependsOnBlocks }, cutToFirstPage);
  // Refetches active queries and marks inactive ones stale. Failed requests don't reject here.
  await queryClient.invalidateQueries({ predicate: dependsOnBlocks });
}

export function useRefetchHomeData() {
  const queryClient = useQueryClient();
  const [isRefreshing, setIsRefreshing] = useState(false);
  return {
    isRefreshing,
    async refetchHomeDataWhenBlockAction() {
      await refreshAfterBlock(queryClient);
      return true;
    },
    // The call inside refers to the module's function, not to this method. It uses allSettled, so
    // a failed refetch still resets isRefreshing.
    async refreshHomeData() {
      setIsRefreshing(true);
      await refreshHomeData(queryClient);
      setIsRefreshing(false);
    },
  };
}
