import type { QueryClient } from "@tanstack/react-query";
import { useNotificationStore } from "@/features/notifications/permission/useNotificationStore";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import type { EventProperties } from "@/services/analytics/constants";
import { openAlarmNudge } from "./openAlarmNudge";
import { AlarmNudgeType } from "./records";

const EVENTS = {
  recommend: {
    impressionEventName: "imp_recommend_follow_type_modal",
    ctaClickEventName: "click_recommend_follow_type_modal_btn",
  },
  socialAlarm: {
    impressionEventName: "imp_following_artist_update_modal",
    ctaClickEventName: "click_following_artist_update_modal_btn",
  },
};

/**
 * Whoever follows a creator may want to hear of them. Nobody is asked while it isn't known what they hear of. Says
 * whether it asks.
 */
export async function offerFollowNudge(queryClient: QueryClient, place: EventProperties): Promise<boolean> {
  const settings = await queryClient.ensureQueryData(myQueryKeys.getAlarmSettings).catch(() => undefined);
  if (!settings) return false;
  const { newContent, newFeed } = settings.detail.socialSettings;
  const hasPushes = useNotificationStore.getState().hasPermission && settings.basic.marketingPush !== null;
  if (hasPushes && newContent && newFeed) return false;
  const variant = hasPushes ? "socialAlarm" : "recommend";
  return openAlarmNudge({
    type: AlarmNudgeType.FOLLOW,
    params: {
      canReceiveMarketingPushReward:
        variant === "recommend" &&
        (useUserProfileStore.getState().userProfile?.canReceiveMarketingPushReward ?? false),
      variant,
    },
    ...EVENTS[variant],
    eventParams: { ...place, feature_name: "user_follow", service_detail: "chat" },
  });
}
