/*
 * Fetches the announced events only when someone is signed in and hands out the first; modal is
 * undefined when the list is empty or hasn't loaded.
 */
import { useQuery } from "@tanstack/react-query";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** The event that is announced now. */
export function useGetModals() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, isLoading } = useQuery({ ...etcQueryKeys.getModals, enabled: isSignedIn });
  return { modal: data?.[0], isLoading };
}
