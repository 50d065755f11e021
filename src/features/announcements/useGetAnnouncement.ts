/*
 * Loads one announcement by id and reports failure only when no earlier data is left to show.
 */
import { useQuery } from "@tanstack/react-query";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";

export function useGetAnnouncement(id: string) {
  const { data, isLoading, isError, refetch } = useQuery(etcQueryKeys.getAnnouncement(id));
  return { announcement: data, isLoading, hasFailed: isError && !data, retry: () => void refetch() };
}
