import { useQuery } from "@tanstack/react-query";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { emptyAlarmSettings } from "./emptyAlarmSettings";

/** What the signed-in person wants to hear of. Until that `isKnown`, all reads as off. */
export function useAlarmSettings() {
  const hasProfile = useUserProfileStore(({ userProfile }) => userProfile !== null);
  const { data, isFetched, isError, refetch } = useQuery({
    ...myQueryKeys.getAlarmSettings,
    enabled: hasProfile,
  });
  return {
    alarmSettings: data ?? emptyAlarmSettings,
    isFetched,
    isKnown: data !== undefined,
    hasFailed: isError && data === undefined,
    retry: () => void refetch(),
  };
}
