import { getHasOnboarding } from "@/features/onboarding/getHasOnboarding";
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getAnnouncement } from "./getAnnouncement";
import { getAssignments } from "./getAssignments";
import { getCreatorCash } from "./getCreatorCash";
import { getHasNewAnnouncement } from "./getHasNewAnnouncement";
import { getHomeGenres } from "./getHomeGenres";
import { getModals } from "./getModals";
import { getWebSVG } from "./getWebSVG";
import { getWelcomeMissionStatus } from "./getWelcomeMissionStatus";

export const etcQueryKeys = createQueryKeys("@etc", {
  getAnnouncement: (id: string) => ({ queryKey: [id], queryFn: () => getAnnouncement(id) }),
  getCreatorCash: { queryKey: null, queryFn: getCreatorCash },
  getHasNewAnnouncement: { queryKey: null, queryFn: getHasNewAnnouncement },
  getHasOnboarding: { queryKey: null, queryFn: getHasOnboarding },
  getHomeGenres: { queryKey: null, queryFn: getHomeGenres },
  getModals: { queryKey: null, queryFn: getModals },
  getSuccessfulAssignments: {
    queryKey: null,
    queryFn: () => getAssignments({ limit: 10, page: 1, status: "success" }),
  },
  getWebSVG: (url: string) => ({ queryKey: [url], queryFn: () => getWebSVG(url) }),
  getWelcomeMissionStatus: { queryKey: null, queryFn: getWelcomeMissionStatus },
});
