/*
 * Holds the introduction's steps as plain data, in the order in which they are listed. Each step
 * carries a picture URL for both themes, so whoever draws it only has to choose by theme.
 */
import { FIRST_GUIDE_IMAGE_URL, getPartyPicture } from "@/features/partyChat/pictures";

/**
 * Line breaks in subtitle are part of the text. Without a tip, as in the first two steps, the
 * field is absent.
 */
type GuidelineStep = {
  image: Record<"dark" | "light", string>;
  title: string;
  subtitle: string;
  tip?: string;
};

const inBothThemes = (name: string) => ({
  dark: getPartyPicture(name, true),
  light: getPartyPicture(name, false),
});

/** What a party is, for whoever opens or joins the first one. */
export const GUIDELINE_INFO: GuidelineStep[] = [
  {
    image: { dark: FIRST_GUIDE_IMAGE_URL, light: FIRST_GUIDE_IMAGE_URL },
    title: "여럿이 함께, 즐기는 파티챗",
    subtitle:
      "'파티챗'은 여러 사람이 함께 AI와 채팅하는\n타비오의 새로운 기능이에요.\n각 방의 초대 링크를 공유해 보세요.",
  },
  {
    image: inBothThemes("guide_phase2"),
    title: "파티챗 전용 프로필",
    subtitle: "파티챗 전용 프로필을 만들어주세요!\nAI가 프로필에 맞춰 반응할 거예요.",
  },
  {
    image: inBothThemes("guide_phase3"),
    title: "파티챗의 리더, 방장",
    subtitle: "내가 고른 스토리로 파티챗을 직접 만들고\n채팅방을 관리할 수 있어요.",
    tip: "Tip. 참여자 관리, 빠른 진행 가능",
  },
  {
    image: inBothThemes("guide_phase4"),
    title: "함께 만들어가는 이야기",
    subtitle: "참여자가 각자의 행동과 대사를 입력하면\nAI가 모두의 이야기를 종합해서 반응해 줄 거예요.",
    tip: "Tip. 할 말이 없다면 '건너뛰기'를 눌러도 괜찮아요!",
  },
];
