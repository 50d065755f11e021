/*
 * Queries the mission's status for newcomers and notes the local day on which the fourth step is
 * first seen complete. That day lives in a store of its own, apart from the query's data.
 */
import { useQuery } from "@tanstack/react-query";
import dayjs from "dayjs";
import { useEffect } from "react";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { useWelcomeMissionStore } from "./useWelcomeMissionStore";

/** Where a newcomer's mission stands. Nobody else has one. */
export function useGetWelcomeMission() {
  const isNewbie = useUserProfileStore(({ userProfile }) => userProfile?.isNewbie === true);
  const { mission4CompleteDate, setMission4CompleteDate } = useWelcomeMissionStore();
  const query = useQuery({ ...etcQueryKeys.getWelcomeMissionStatus, enabled: isNewbie });

  // A disabled query can still hold cached data, so the newcomer check is repeated here.
  const hasAttended = isNewbie && query.data?.currentStep === 4 && query.data.status === "COMPLETE";
  useEffect(() => {
    // A date that is already stored is kept, so later fetches do not move it.
    if (hasAttended && !mission4CompleteDate) setMission4CompleteDate(dayjs().format("YYYY-MM-DD"));
  }, [hasAttended, mission4CompleteDate, setMission4CompleteDate]);
  return query;
}
