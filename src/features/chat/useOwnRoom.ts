import { type QueryKey, type UseQueryOptions, useQuery } from "@tanstack/react-query";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** The user's own room of a work, read again each time the screen gets focus. A failure counts as no room. */
export function useOwnRoom<Room extends { _id: string }, Key extends QueryKey>(
  query: UseQueryOptions<Room, Error, Room, Key>,
  { isWanted = true }: { isWanted?: boolean } = {},
) {
  const isFocused = useIsScreenFocused();
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, isError, isLoading } = useQuery({
    ...query,
    enabled: isWanted && isFocused && isSignedIn,
    refetchOnMount: "always",
    staleTime: 0,
  });
  return { recentChat: data?._id && !isError ? data : undefined, isLookingUp: isLoading };
}
