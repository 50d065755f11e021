import type { AlarmSettingsChange } from "@/features/notifications/records";
import type { EventProperties } from "@/services/analytics/Analytics";

/** The moments at which people are invited to switch pushes on. */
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
  /** For somebody who gets pushes already. */
  alarmOnDescription?: string;
  imageUrl: string;
  /** What accepting switches on, too. */
  detailSettings?: AlarmSettingsChange["detail"];
};

export type AlarmNudgeContent = AlarmNudgeTexts & { rewardTitle: string; expiredAt?: string };

/** Brings its texts along and asks nobody whether it may show. */
export type CustomAlarmNudge = AlarmNudgeTexts & AlarmNudgeEvents & { type?: undefined };

/** What the sheet is given. */
export type AlarmNudgeSheet = AlarmNudgeTexts &
  AlarmNudgeEvents & {
    expiredAt?: string;
    canReceiveMarketingPushReward: boolean;
    nudgeType?: AlarmNudgeType;
    dismissLabel?: string;
  };
