import { type QueryKey, type UseQueryOptions, useQuery } from "@tanstack/react-query";
import { isNotFound } from "@/services/http/isNotFound";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

const PAUSE_MS = 2000;

/**
 * The reader's own room of a work, looked up each time the screen comes to the front. Only the server can say that
 * there is none: after any other failure it is asked again, or the page would offer a second room.
 */
export function useOwnRoom<Room extends { _id: string }, Key extends QueryKey>(
  lookup: UseQueryOptions<Room, Error, Room, Key>,
  { isWanted = true }: { isWanted?: boolean } = {},
) {
  const isFocused = useIsScreenFocused();
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, error, isFetching } = useQuery({
    ...lookup,
    enabled: isWanted && isFocused && isSignedIn,
    refetchOnMount: "always",
    refetchInterval: ({ state }) => (state.error && !isNotFound(state.error) ? PAUSE_MS : false),
    staleTime: 0,
  });
  const isNone = isNotFound(error);
  return {
    recentChat: data?._id && !isNone ? data : undefined,
    isLookingUp: isWanted && isSignedIn && (isFetching || (!data && !isNone)),
  };
}
