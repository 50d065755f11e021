/*
 * Supplies the texts and pictures of the welcome mission, keyed by step number from 1. The table
 * is built on each call, because the third step names the chat model from the mission's status and
 * the fourth the quantity given for attendance.
 */
import { ENV } from "@/platform/env";
import type { WelcomeMissionStatus } from "./records";

/**
 * Has to match the highest key of the table below, since nothing ties the two together.
 */
export const WELCOME_MISSION_TOTAL_STEPS = 6;

export const getWelcomeMissionPicture = (name: string) =>
  `${ENV.IMAGE_URL}/tavio/graphics/welcome-mission/welcome_mission_${name}.webp`;

export type WelcomeStep = { title: string; description: string; iconUrl: string };

const DEFAULT_MODEL = "메가톡 1.5";

/**
 * Numbers outside 1 to 6 find undefined.
 */
export function getWelcomeStepData(
  attendanceQuantity: number,
  metadata?: WelcomeMissionStatus["metadata"],
): Record<number, WelcomeStep> {
  // An empty name falls back too, which `??` would let through.
  const model = metadata?.chatModelName || DEFAULT_MODEL;
  return {
    1: {
      title: "월간 인기랭킹 둘러보기",
      description: "전체 랭킹 페이지에서 이번 달 인기 스토리를 구경해 보세요",
      iconUrl: getWelcomeMissionPicture("1"),
    },
    2: {
      title: "첫 스토리 플레이하기",
      description: "관심 가는 스토리에 메세지를 보내보세요",
      iconUrl: getWelcomeMissionPicture("2"),
    },
    3: {
      title: `1개의 스토리에서 ${model}로\n5번 메시지 주고받기`,
      description: `${model}를 켜고 똑똑해진 스토리에서 5번 이상 메시지를 주고 받으세요`,
      iconUrl: metadata?.chatModelIcon || getWelcomeMissionPicture("3_2"),
    },
    4: {
      title: "출석체크하기",
      description: `출석체크를 통해 ${attendanceQuantity}개의 페빗를 받아보세요`,
      iconUrl: getWelcomeMissionPicture("4"),
    },
    5: {
      title: "내일도 스토리 플레이하기",
      description: "오늘 자정 이후 스토리에 메세지를 보내세요",
      iconUrl: getWelcomeMissionPicture("5"),
    },
    6: {
      title: "개인화 맞춤 설정 방문해보기",
      description: "마이페이지의 개인화 맞춤 설정에 방문해보세요",
      iconUrl: getWelcomeMissionPicture("6"),
    },
  };
}
