/*
 * Loads one epilogue by snapshot and epilogue id. `epilogue` is undefined until data arrives, and
 * with `enabled` false nothing is requested, though cached data is still returned.
 */
import { useQuery } from "@tanstack/react-query";
import type { CollectedEpilogue } from "@/features/collectedEndings/api/getCollectedEpilogue";
import { collectedEndingsQueryKeys } from "@/features/collectedEndings/collectedEndingsQueryKeys";

export function useGetCollectedEpilogue({
  enabled = true,
  ...params
}: CollectedEpilogue & { enabled?: boolean }) {
  const { data, isLoading, isFetching } = useQuery({
    ...collectedEndingsQueryKeys.getCollectedEpilogue(params),
    enabled,
  });
  return { epilogue: data, isLoading, isFetching };
}
