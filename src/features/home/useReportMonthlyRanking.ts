import { useEffect } from "react";
import { isRankingGenre } from "./genreKinds";

/** Whoever looks at the month's ranking has done the first step of the welcome mission. */
export function useReportMonthlyRanking(genreName: string, periodName?: string) {
  useEffect(() => {
    if (!isRankingGenre(genreName) || periodName !== "월간") return;
    import("@/features/welcomeMission/welcomeMission")
      .then(({ reportWelcomeMissionStep }) => reportWelcomeMissionStep({ step: 1 }))
      .catch(() => {});
  }, [genreName, periodName]);
}
