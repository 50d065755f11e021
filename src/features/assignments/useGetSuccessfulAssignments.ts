import { useQuery } from "@tanstack/react-query";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";

/** Tells whether anything has been earned yet. */
export function useGetSuccessfulAssignments() {
  const { data, isLoading } = useQuery(etcQueryKeys.getSuccessfulAssignments);
  return { successBadge: data, isLoading };
}
