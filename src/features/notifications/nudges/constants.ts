import type { AlarmNudgeType } from "./records";

export const ALARM_NUDGE_TYPE_COOLDOWN_DAYS: Record<AlarmNudgeType, number | null> = {
  appLaunch: 15,
  attendancePebbit: 7,
  follow: 7,
  tasteRecommendation: 7,
  welcomePebbit: null,
};
export const ALARM_NUDGE_GLOBAL_COOLDOWN_HOURS = 24;
export const ALARM_NUDGE_MAX_DISMISS_COUNT = 3;
