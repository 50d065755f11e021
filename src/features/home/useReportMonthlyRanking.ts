import { useEffect } from "react";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { isRankingGenre } from "./genreKinds";

/** Whoever looks at the month's ranking has done the first step of the welcome mission. */
export function useReportMonthlyRanking(genreName: string, periodName?: string) {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const isVisit = isSignedIn && isRankingGenre(genreName) && periodName === "월간";
  useEffect(() => {
    if (!isVisit) return;
    import("@/features/welcomeMission/reportWelcomeMissionStep")
      .then(({ reportWelcomeMissionStep }) => reportWelcomeMissionStep({ step: 1 }))
      // The next visit tells it again.
      .catch(() => {});
  }, [isVisit]);
}
