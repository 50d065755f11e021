import { type Query, type QueryClient, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { cutToFirstPage } from "@/services/query/pageEdits";
import { BLOCK_ACTION_DEPENDENT_TAG, homeInfiniteQueries, homeQueryKeys } from "./homeQueries";

const { getCharactersByResourceUrl, getStoriesByResourceUrl } = homeInfiniteQueries;

/** After a change of what a person may or wants to see. Settles when all on screen has been asked for again. */
export const refreshHomeData = (queryClient: QueryClient) =>
  Promise.allSettled(
    [homeQueryKeys, getCharactersByResourceUrl, getStoriesByResourceUrl].map(({ _def }) =>
      queryClient.invalidateQueries({ queryKey: _def }),
    ),
  );

const { type: TAG } = BLOCK_ACTION_DEPENDENT_TAG;

const hasTag = ({ queryKey }: Query) =>
  queryKey.some((part) => (part as { type?: unknown } | null | undefined)?.type === TAG);
const isPaged = ({ state }: Query) => Array.isArray((state.data as { pages?: unknown } | undefined)?.pages);

/**
 * After a work or a person was blocked: lists off screen are dropped, lest they show it for a moment on return. Those
 * on screen begin anew with their first page. Settles when they are there, and never fails.
 */
export async function refreshAfterBlock(queryClient: QueryClient) {
  const dependsOnBlocks = (query: Query) => hasTag(query) || query.meta?.isBlockDependent === true;
  queryClient.removeQueries({
    type: "inactive",
    predicate: (query) => dependsOnBlocks(query) && (hasTag(query) || isPaged(query)),
  });
  queryClient.setQueriesData({ type: "active", predicate: dependsOnBlocks }, cutToFirstPage);
  await queryClient.invalidateQueries({ predicate: dependsOnBlocks });
}

/** Brings the homes up to date with what a person has just blocked, chosen or proved. */
export function useRefetchHomeData() {
  const queryClient = useQueryClient();
  const [isRefreshing, setIsRefreshing] = useState(false);
  return {
    isRefreshing,
    async refetchHomeDataWhenBlockAction() {
      await refreshAfterBlock(queryClient);
      return true;
    },
    async refreshHomeData() {
      setIsRefreshing(true);
      await refreshHomeData(queryClient);
      setIsRefreshing(false);
    },
  };
}
