import { useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { AlarmSettings, AlarmSettingsChange } from "./records";

/** Used until the settings have loaded. */
const emptyAlarmSettings: AlarmSettings = {
  basic: { marketingPush: null, nightMarketingPush: null },
  detail: {
    etcSettings: {
      contactCharacter: false,
      successAssignment: false,
      rewardCreator: false,
      feedBlock: false,
    },
    newsSettings: {
      exposureContent: false,
      announcement: false,
      attendance: false,
      autoPurchase: false,
      referralReward: false,
    },
    socialSettings: {
      newContent: false,
      newFeed: false,
      feedNewComment: false,
      newFollow: false,
      receiveLike: false,
      newComment: false,
      giftPebbit: false,
      newReply: false,
      tasteRecommendation: false,
    },
  },
};

/** Whether every switch named in `wanted` is on. */
export const hasAllSwitches = ({ detail }: AlarmSettings, wanted: AlarmSettingsChange["detail"] = {}) =>
  Object.entries(wanted).every(([group, switches]) =>
    Object.keys(switches).every((name) => (detail as Record<string, Record<string, boolean>>)[group]?.[name]),
  );

export const mergeAlarmSettings = (
  { basic, detail }: AlarmSettings,
  change: AlarmSettingsChange,
): AlarmSettings => ({
  basic: { ...basic, ...change.basic },
  detail: {
    ...detail,
    etcSettings: { ...detail.etcSettings, ...change.detail?.etcSettings },
    newsSettings: { ...detail.newsSettings, ...change.detail?.newsSettings },
    socialSettings: { ...detail.socialSettings, ...change.detail?.socialSettings },
  },
});

const patchAlarmSettings = (change: AlarmSettingsChange) =>
  ApiInstance.Tavio.patch<void>("/alarm/settings", change);

/** The user's notification settings. All switches are off until `isKnown`. */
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

const { queryKey } = myQueryKeys.getAlarmSettings;

export function usePatchAlarmSettings() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: patchAlarmSettings,
    onSuccess: (_answer, change) =>
      void queryClient.setQueryData<AlarmSettings>(
        queryKey,
        (known) => known && mergeAlarmSettings(known, change),
      ),
    onError: handleErrorWithToast,
  });
}
