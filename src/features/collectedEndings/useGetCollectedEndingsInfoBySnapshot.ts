/*
 * Loads a snapshot's starting sets and ending cards, with empty lists until they arrive. After a
 * failed refetch the earlier data stays, so `hasFailed` remains false.
 */
import { useQuery } from "@tanstack/react-query";
import { collectedEndingsQueryKeys } from "./collectedEndingsQueryKeys";

export function useGetCollectedEndingsInfoBySnapshot({ snapshotId }: { snapshotId: string }) {
  const { data, isLoading, isError, refetch } = useQuery(
    collectedEndingsQueryKeys.getCollectedEndingsInfoBySnapshot({ snapshotId }),
  );
  return {
    startingSets: data?.startingSets ?? [],
    endingCards: data?.endingCards ?? [],
    isLoading,
    /** Nothing is known. */
    hasFailed: isError && !data,
    refetch,
  };
}
