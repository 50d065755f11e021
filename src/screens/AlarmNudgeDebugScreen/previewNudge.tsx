/*
 * Opens a bottom sheet for a given nudge request. The request yields the content and the analytics
 * names, while the stored user profile decides between the reward title and the ordinary one.
 */
import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import { AlarmNudgeBottomSheet } from "@/components/notifications/AlarmNudgeBottomSheet";
import { getAlarmNudgeContent } from "@/features/notifications/nudges/getAlarmNudgeContent";
import { type AlarmNudgeRequest, AlarmNudgeType } from "@/features/notifications/nudges/records";
import { resolveAlarmNudgeAnalytics } from "@/features/notifications/nudges/resolveAlarmNudgeAnalytics";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";

/** Shows a nudge without checking or changing its cooldown. */
export function previewNudge(request: AlarmNudgeRequest) {
  const isSocial = request.type === AlarmNudgeType.FOLLOW && request.params.variant === "socialAlarm";
  const { userProfile } = useUserProfileStore.getState();
  // The social variant is ruled out before the profile is consulted, and without a profile the
  // result is false.
  const isRewarding = !isSocial && userProfile?.canReceiveMarketingPushReward === true;
  const { rewardTitle, title, ...content } = getAlarmNudgeContent(request);
  // The last two fields must follow the spreads, or a field of the same name could replace them.
  const nudge = {
    ...content,
    ...resolveAlarmNudgeAnalytics({ ...request, shouldShowRewardNudge: isRewarding }),
    title: isRewarding ? rewardTitle : title,
    canReceiveMarketingPushReward: isRewarding,
  };
  // isPushOn is fixed to false, so the sheet doesn't depend on the device's real setting.
  void showSnackBottomSheet({
    content: ({ dismiss }) => <AlarmNudgeBottomSheet {...nudge} isPushOn={false} dismiss={dismiss} />,
  });
}
