import type { QueryClient } from "@tanstack/react-query";
import { create } from "zustand";
import { useNotificationStore } from "@/features/notifications/permission";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { uuid } from "@/lib/uuid";
import type { EventProperties } from "@/services/analytics/Analytics";
import { getAlarmNudgeContent } from "./getAlarmNudgeContent";
import {
  type AlarmNudgeEvents,
  type AlarmNudgeRequest,
  type AlarmNudgeSheet,
  AlarmNudgeType,
  type CustomAlarmNudge,
} from "./records";
import { useAlarmNudgeStore } from "./useAlarmNudgeStore";

type RequestState = {
  /** The sheet to show. `Notifications` renders it, as features have no components. */
  request: AlarmNudgeSheet | null;
  setRequest: (request: AlarmNudgeSheet | null) => void;
};

export const useAlarmNudgeRequestStore = create<RequestState>()((set) => ({
  request: null,
  setRequest: (request) => set({ request }),
}));

type Options = AlarmNudgeEvents & {
  shouldShowRewardNudge: boolean;
  type: AlarmNudgeType;
  createImpId?: () => string;
};

/** Sheets that offer the reward share one event, whatever opened them. */
export function resolveAlarmNudgeAnalytics({
  ctaClickEventName,
  eventParams,
  impressionEventName,
  shouldShowRewardNudge,
  type,
  createImpId = uuid,
}: Options): AlarmNudgeEvents {
  const needsId = (shouldShowRewardNudge || type === "tasteRecommendation") && !eventParams?.imp_id;
  const withId = needsId ? { ...eventParams, imp_id: createImpId() } : eventParams;
  if (!shouldShowRewardNudge) return { ctaClickEventName, impressionEventName, eventParams: withId };
  const { title: _title, ...rest } = withId ?? {};
  return {
    ctaClickEventName: "click_app_push_agree_modal_btn",
    impressionEventName: "imp_app_push_agree_modal",
    eventParams: { ...rest, feature_name: "notification" },
  };
}

/**
 * Asks the user to enable pushes, unless the cooldown of this type is running. Returns whether the sheet
 * opens.
 */
export function openAlarmNudge(request: AlarmNudgeRequest | CustomAlarmNudge): boolean {
  const { setRequest } = useAlarmNudgeRequestStore.getState();
  const canReceiveMarketingPushReward =
    useUserProfileStore.getState().userProfile?.canReceiveMarketingPushReward ?? false;
  if (!request.type) {
    setRequest({ ...request, canReceiveMarketingPushReward });
    return true;
  }

  const { canShow, recordShow } = useAlarmNudgeStore.getState();
  const { type, params, ...events } = request;
  if (!canShow(type)) return false;
  recordShow(type);
  const { rewardTitle, title, ...content } = getAlarmNudgeContent(request);
  const isAboutNews = "variant" in params && params.variant === "socialAlarm";
  const shouldShowRewardNudge = canReceiveMarketingPushReward && !isAboutNews;
  setRequest({
    ...content,
    ...resolveAlarmNudgeAnalytics({ ...events, shouldShowRewardNudge, type }),
    title: shouldShowRewardNudge ? rewardTitle : title,
    canReceiveMarketingPushReward: shouldShowRewardNudge,
    nudgeType: type,
    dismissLabel: type === AlarmNudgeType.TASTE_RECOMMENDATION ? "나중에" : undefined,
  });
  return true;
}

const operations = { handleOpenAlarmNudge: openAlarmNudge };

export const useOpenAlarmNudge = () => operations;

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
 * After a follow: suggests the creator's notifications, unless they are enabled. Returns whether the sheet
 * opens.
 */
export async function offerFollowNudge(
  queryClient: QueryClient,
  properties: EventProperties,
): Promise<boolean> {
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
    eventParams: { ...properties, feature_name: "user_follow", service_detail: "chat" },
  });
}
