/*
 * Gives components a function that builds a nudge from a request and passes it to showAlarmNudge
 * with the query client. The hook exists because the client comes from React context, while the
 * profile is read from its store at call time.
 */
import { useQueryClient } from "@tanstack/react-query";
import { showAlarmNudge } from "@/components/notifications/showAlarmNudge";
import { getAlarmNudgeContent } from "@/features/notifications/nudges/getAlarmNudgeContent";
import { type AlarmNudgeRequest, AlarmNudgeType } from "@/features/notifications/nudges/records";
import { resolveAlarmNudgeAnalytics } from "@/features/notifications/nudges/resolveAlarmNudgeAnalytics";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";

/** Shows a nudge without a type of its own: nothing is asked beforehand and nothing counted afterwards. */
export function usePreviewNudge() {
  const queryClient = useQueryClient();
  return function previewNudge(request: AlarmNudgeRequest) {
    const isSocial = request.type === AlarmNudgeType.FOLLOW && request.params.variant === "socialAlarm";
    // Reading through getState avoids a subscription, so a profile change doesn't re-render the
    // caller.
    const { userProfile } = useUserProfileStore.getState();
    const isRewarding = !isSocial && userProfile?.canReceiveMarketingPushReward === true;
    const { rewardTitle, title, ...content } = getAlarmNudgeContent(request);
    // The title and reward flag are set after the spreads, so isRewarding governs both.
    void showAlarmNudge(queryClient, {
      ...content,
      ...resolveAlarmNudgeAnalytics({ ...request, shouldShowRewardNudge: isRewarding }),
      title: isRewarding ? rewardTitle : title,
      canReceiveMarketingPushReward: isRewarding,
    });
  };
}
