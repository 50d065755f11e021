import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { getAlarmNudgeContent } from "./getAlarmNudgeContent";
import { type AlarmNudgeRequest, AlarmNudgeType, type CustomAlarmNudge } from "./records";
import { resolveAlarmNudgeAnalytics } from "./resolveAlarmNudgeAnalytics";
import { useAlarmNudgeRequestStore } from "./useAlarmNudgeRequestStore";
import { useAlarmNudgeStore } from "./useAlarmNudgeStore";

/** Invites to switch pushes on, unless that was done often or lately. Says whether it does. */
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
