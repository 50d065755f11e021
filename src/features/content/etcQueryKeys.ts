import { createQueryKeys } from "@lukemorales/query-key-factory";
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
  // The id goes into both key and request, so each announcement is cached separately.
  getAnnouncement: (id: string) => ({ queryKey: [id], queryFn: () => getAnnouncement(id) }),
  getCreatorCash: { queryKey: null, queryFn: getCreatorCash },
  getHasNewAnnouncement: { queryKey: null, queryFn: getHasNewAnnouncement },
  getHasOnboarding: { queryKey: null, queryFn: getHasOnboarding },
  getHomeGenres: { queryKey: null, queryFn: getHomeGenres },
  getModals: { queryKey: null, queryFn: getModals },
  getSuccessfulAssignments: {
    queryKey: null,
    // Limit, page and status are fixed here and absent from the key; make them key parts before
    // letting callers choose them.
    queryFn: () => getAssignments({ limit: 10, page: 1, status: "success" }),
  },
  getWebSVG: (url: string) => ({ queryKey: [url], queryFn: () => getWebSVG(url) }),
  getWelcomeMissionStatus: { queryKey: null, queryFn: getWelcomeMissionStatus },
});

addQueryMeta({ isSaved: true }, { _def: etcQueryKeys.getWelcomeMissionStatus.queryKey });
