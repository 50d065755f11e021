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

export const ALARM_NUDGE_REWARD_DESCRIPTION =
  "이 메시지를 닫으면 기회가 사라져요.\n동의 후 3일 뒤 앱푸시로 보상을 드려요.\n중간에 알림을 끄면 지급 대상에서 제외돼요.";
export const ALARM_NUDGE_REWARD_CTA_LABEL = "수신 동의하고 페빗 받기";
export const APP_PUSH_AGREE_MODAL_TITLE = "앱 푸시 수신 동의하고 200개 더 받으세요";
