import type { AlarmSettingsChange } from "@/features/notifications/records";
import type { EventProperties } from "@/services/analytics/Analytics";

/** What triggers a nudge, a sheet that asks the user to enable pushes. */
export const AlarmNudgeType = {
  APP_LAUNCH: "appLaunch",
  ATTENDANCE_PEBBIT: "attendancePebbit",
  FOLLOW: "follow",
  TASTE_RECOMMENDATION: "tasteRecommendation",
  WELCOME_PEBBIT: "welcomePebbit",
} as const;
export type AlarmNudgeType = (typeof AlarmNudgeType)[keyof typeof AlarmNudgeType];

type Rewarding = { canReceiveMarketingPushReward: boolean };
type Granted = { expiredAt: string; quantity: number };

export type AlarmNudgeParams = {
  appLaunch: Rewarding;
  attendancePebbit: Granted;
  follow: Rewarding & { variant: "recommend" | "socialAlarm" };
  tasteRecommendation: Rewarding;
  welcomePebbit: Granted & { nickname: string };
};

export type AlarmNudgeEvents = {
  impressionEventName: string;
  ctaClickEventName: string;
  eventParams?: EventProperties;
};

export type AlarmNudgeRequest = {
  [Type in AlarmNudgeType]: { type: Type; params: AlarmNudgeParams[Type] } & AlarmNudgeEvents;
}[AlarmNudgeType];

export type AlarmNudgeTexts = {
  title: string;
  alarmOffDescription: string;
  /** Shown instead if the user already receives pushes. */
  alarmOnDescription?: string;
  imageUrl: string;
  /** Also switched on when the user accepts. */
  detailSettings?: AlarmSettingsChange["detail"];
};

export type AlarmNudgeContent = AlarmNudgeTexts & { rewardTitle: string; expiredAt?: string };

/** Has texts of its own and no cooldown. */
export type CustomAlarmNudge = AlarmNudgeTexts & AlarmNudgeEvents & { type?: undefined };

/** Props of the sheet. */
export type AlarmNudgeSheet = AlarmNudgeTexts &
  AlarmNudgeEvents & {
    expiredAt?: string;
    canReceiveMarketingPushReward: boolean;
    nudgeType?: AlarmNudgeType;
    dismissLabel?: string;
  };
