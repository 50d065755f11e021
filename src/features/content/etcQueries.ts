/*
 * Collects the cache keys and loaders of requests that belong to no single work, such as
 * announcements, modals and onboarding state, and offers a hook for the creator's balance. Entries
 * with a null queryKey take no arguments and have one cache entry each.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery } from "@tanstack/react-query";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import {
  getAnnouncement,
  getAssignments,
  getCreatorCash,
  getHasNewAnnouncement,
  getHasOnboarding,
  getHomeGenres,
  getModals,
  getWebSVG,
  getWelcomeMissionStatus,
} from "./api";

export const etcQueryKeys = createQueryKeys("@etc", {
  getAnnouncement: (id: string) => ({ queryKey: [id], queryFn: () => getAnnouncement(id) }),
  getCreatorCash: { queryKey: null, queryFn: getCreatorCash },
  getHasNewAnnouncement: { queryKey: null, queryFn: getHasNewAnnouncement },
  getHasOnboarding: { queryKey: null, queryFn: getHasOnboarding },
  getHomeGenres: { queryKey: null, queryFn: getHomeGenres },
  getModals: { queryKey: null, queryFn: getModals },
  getSuccessfulAssignments: {
    queryKey: null,
    // These arguments aren't in the key. A second page or another status needs them added there,
    // or both lists would overwrite each other.
    queryFn: () => getAssignments({ limit: 10, page: 1, status: "success" }),
  },
  getWebSVG: (url: string) => ({ queryKey: [url], queryFn: () => getWebSVG(url) }),
  getWelcomeMissionStatus: { queryKey: null, queryFn: getWelcomeMissionStatus },
});

// With a null queryKey the entry's full key is already its prefix, so it is handed over in the
// _def shape that addQueryMeta reads.
addQueryMeta({ isSaved: true }, { _def: etcQueryKeys.getWelcomeMissionStatus.queryKey });

/** Formatted earnings of a creator: undefined while loading, 0 after an error. */
export function useCash({ enabled = true }: { enabled?: boolean } = {}) {
  // While disabled and without cached data the query stays pending, so cash remains undefined. A
  // failed refetch keeps the last balance.
  const { data, isPending, refetch } = useQuery({ ...etcQueryKeys.getCreatorCash, enabled });
  return { cash: isPending ? undefined : formatNumberWithCommas(Number(data?.balance ?? 0)), refetch };
}
