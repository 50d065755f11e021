import { ALARM_NUDGE_URL } from "@/services/links/images";
import type { AlarmNudgeContent, AlarmNudgeParams, AlarmNudgeRequest, AlarmNudgeType } from "./records";

export const ALARM_NUDGE_REWARD_DESCRIPTION =
  "이 메시지를 닫으면 기회가 사라져요.\n동의 후 3일 뒤 앱푸시로 보상을 드려요.\n중간에 알림을 끄면 지급 대상에서 제외돼요.";
export const ALARM_NUDGE_REWARD_CTA_LABEL = "수신 동의하고 페빗 받기";
export const APP_PUSH_AGREE_MODAL_TITLE = "앱 푸시 수신 동의하고 200개 더 받으세요";

type Reward = { canReceiveMarketingPushReward: boolean };

const pickImage = ({ canReceiveMarketingPushReward }: Reward, other: string) =>
  canReceiveMarketingPushReward ? ALARM_NUDGE_URL.PUSH_NOTIFICATION : other;

const CREATOR_SETTINGS = { socialSettings: { newContent: true, newFeed: true } };
const DISCOUNT_DESCRIPTION = "지금 알림을 켜면 무료 페빗나\n깜짝 할인 소식을 가장 먼저 알려드려요";

const contents: { [Type in AlarmNudgeType]: (params: AlarmNudgeParams[Type]) => AlarmNudgeContent } = {
  appLaunch: (params) => ({
    title: "꼭 필요한 알림을 받아보시겠어요?",
    rewardTitle: "앱 푸시 수신 동의하고\n페빗 200개 받으세요",
    alarmOffDescription: "지금 알림을 켜면 깜짝 할인 소식을\n가장 먼저 알려드려요",
    imageUrl: pickImage(params, ALARM_NUDGE_URL.ALARM),
  }),
  attendancePebbit: ({ quantity, expiredAt }) => ({
    title: `출석 페빗 ${quantity}개 지급 완료!`,
    rewardTitle: `출석 페빗 ${quantity}개 지급 완료!\n${APP_PUSH_AGREE_MODAL_TITLE}`,
    alarmOffDescription: DISCOUNT_DESCRIPTION,
    alarmOnDescription: "내일도 출석해서 페빗를 받아보세요!",
    imageUrl: ALARM_NUDGE_URL.ATTENDANCE_PEBBIT,
    expiredAt,
  }),
  follow: (params) =>
    params.variant === "socialAlarm"
      ? {
          title: "팔로우한 작가의 소식을 알려드릴까요?",
          rewardTitle: "",
          alarmOffDescription: "알림을 켜두면 팔로우한 작가의 신작과 피드 소식을\n가장 먼저 알려드려요",
          imageUrl: ALARM_NUDGE_URL.LETTER,
          detailSettings: CREATOR_SETTINGS,
        }
      : {
          title: "이런 작품을 더 추천해 드릴까요?",
          rewardTitle: "크리에이터 소식 받기 완료!\n앱 푸시 수신 동의하고 페빗 200개 받으세요",
          alarmOffDescription: "알림을 켜두면 팔로우한 작품처럼\n재미있는 작품을 추천해 드릴게요",
          imageUrl: pickImage(params, ALARM_NUDGE_URL.LETTER),
          detailSettings: CREATOR_SETTINGS,
        },
  tasteRecommendation: (params) => ({
    title: "취향저격 작품 소식을 알려드릴까요?",
    rewardTitle: "앱 푸시 수신 동의하고\n페빗 200개 더 받으세요",
    alarmOffDescription: "알림을 켜두면 내 취향에 맞는\n새 작품 업로드 소식을 알려드려요",
    imageUrl: pickImage(params, ALARM_NUDGE_URL.LETTER),
    detailSettings: { socialSettings: { tasteRecommendation: true } },
  }),
  welcomePebbit: ({ nickname, quantity, expiredAt }) => ({
    title: `${nickname}님\n웰컴 페빗 ${quantity}개 지급 완료!`,
    rewardTitle: `웰컴 페빗 ${quantity}개 지급 완료!\n${APP_PUSH_AGREE_MODAL_TITLE}`,
    alarmOffDescription: DISCOUNT_DESCRIPTION,
    alarmOnDescription: "타비오에 오신 것을 환영해요!\n지금 바로 좋아하는 스토리와 캐릭터에 빠져보세요",
    imageUrl: ALARM_NUDGE_URL.WELCOME_PEBBIT,
    expiredAt,
  }),
};

export function getAlarmNudgeContent({ type, params }: Pick<AlarmNudgeRequest, "type" | "params">) {
  const create = contents[type] as (given: typeof params) => AlarmNudgeContent;
  return create(params);
}
