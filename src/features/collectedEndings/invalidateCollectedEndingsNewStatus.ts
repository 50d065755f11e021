/*
 * Marks one story's cached new-endings flag as stale. The returned promise lets a caller wait for
 * the refetch.
 */
import type { QueryClient } from "@tanstack/react-query";
import { collectedEndingsQueryKeys } from "./collectedEndingsQueryKeys";

type Options = { queryClient: QueryClient; storyId: string };

export const invalidateCollectedEndingsNewStatus = ({ queryClient, storyId }: Options) =>
  queryClient.invalidateQueries({
    queryKey: collectedEndingsQueryKeys.getCollectedEndingsNewStatus({ storyId }).queryKey,
  });
