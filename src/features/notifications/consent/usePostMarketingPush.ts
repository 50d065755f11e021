import { useMutation, useQueryClient } from "@tanstack/react-query";
import { postMarketingPush } from "@/features/notifications/api/postMarketingPush";
import type { AlarmSettings } from "@/features/notifications/records";
import { layAlarmSettings } from "@/features/notifications/settings/layAlarmSettings";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { reloadMyProfile } from "@/features/userProfile/reloadMyProfile";

const { queryKey } = myQueryKeys.getAlarmSettings;

/** Consents to marketing pushes and registers for the reward, which comes by push some days later. */
export function usePostMarketingPush() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: postMarketingPush,
    async onSuccess() {
      await reloadMyProfile();
      const basic = { marketingPush: new Date().toISOString() };
      queryClient.setQueryData<AlarmSettings>(
        queryKey,
        (known) => known && layAlarmSettings(known, { basic }),
      );
    },
  });
}
