/*
 * Holds sample requests for the alarm nudges and shows one of them in a bottom sheet on demand. An
 * entry of PREVIEWS, minus its label, is the request for previewNudge, which combines the nudge's
 * content and analytics names with the current user's reward status.
 */
import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import { AlarmNudgeBottomSheet } from "@/components/notifications/AlarmNudgeBottomSheet";
import { getAlarmNudgeContent } from "@/features/notifications/nudges/getAlarmNudgeContent";
import { resolveAlarmNudgeAnalytics } from "@/features/notifications/nudges/openAlarmNudge";
import { type AlarmNudgeRequest, AlarmNudgeType } from "@/features/notifications/nudges/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";

/**
 * The Record type requires a label for each nudge type, so adding a type without one fails to
 * compile.
 */
export const NUDGE_LABELS: Record<AlarmNudgeType, string> = {
  appLaunch: "앱 접속 시 알림 권유",
  attendancePebbit: "출석 페빗 지급",
  follow: "팔로우 알림 권유",
  tasteRecommendation: "취향저격 알림 권유",
  welcomePebbit: "웰컴 페빗 지급",
};

/**
 * Satisfies the params only; previewNudge takes the real reward status from the profile.
 */
const plain = { canReceiveMarketingPushReward: false };
const expiredAt = "2026.02.11";
/**
 * Derives both event names from one stem: taste_noti_modal gives imp_taste_noti_modal and
 * click_taste_noti_modal_btn.
 */
const events = (name: string) => ({
  impressionEventName: `imp_${name}`,
  ctaClickEventName: `click_${name}_btn`,
});

/**
 * The follow type appears twice, once per variant, so type alone doesn't identify an entry.
 */
export const PREVIEWS: ({ label: string } & AlarmNudgeRequest)[] = [
  {
    label: "앱 접속 시 알림 권유",
    type: AlarmNudgeType.APP_LAUNCH,
    params: plain,
    ...events("receive_push_modal"),
  },
  {
    label: "출석 페빗 지급 (10개)",
    type: AlarmNudgeType.ATTENDANCE_PEBBIT,
    params: { expiredAt, quantity: 10 },
    ...events("pebbit_daily_attendance_modal"),
  },
  {
    label: "팔로우 - 알림 권유 (recommend)",
    type: AlarmNudgeType.FOLLOW,
    params: { ...plain, variant: "recommend" },
    ...events("recommend_follow_type_modal"),
  },
  {
    label: "팔로우 - 소셜 알림 (socialAlarm)",
    type: AlarmNudgeType.FOLLOW,
    params: { ...plain, variant: "socialAlarm" },
    ...events("following_artist_update_modal"),
  },
  {
    label: "웰컴 페빗 지급 (50개)",
    type: AlarmNudgeType.WELCOME_PEBBIT,
    params: { expiredAt, nickname: "테스트유저", quantity: 50 },
    ...events("welcome_pebbit_modal"),
  },
  {
    label: "취향저격 알림 권유",
    type: AlarmNudgeType.TASTE_RECOMMENDATION,
    params: plain,
    ...events("taste_noti_modal"),
  },
];

/** Shows a nudge without checking or changing its cooldown. */
export function previewNudge(request: AlarmNudgeRequest) {
  const isSocial = request.type === AlarmNudgeType.FOLLOW && request.params.variant === "socialAlarm";
  // getState reads the profile at the moment of the call, which works outside a component.
  const { userProfile } = useUserProfileStore.getState();
  // The strict comparison treats a missing profile as no reward. The socialAlarm variant is
  // excluded whatever the profile says.
  const isRewarding = !isSocial && userProfile?.canReceiveMarketingPushReward === true;
  const { rewardTitle, title, ...content } = getAlarmNudgeContent(request);
  // title and the reward flag come after both spreads, so they win over fields of the same name.
  const nudge = {
    ...content,
    ...resolveAlarmNudgeAnalytics({ ...request, shouldShowRewardNudge: isRewarding }),
    title: isRewarding ? rewardTitle : title,
    canReceiveMarketingPushReward: isRewarding,
  };
  void showSnackBottomSheet({
    content: ({ dismiss }) => <AlarmNudgeBottomSheet {...nudge} isPushOn={false} dismiss={dismiss} />,
  });
}
