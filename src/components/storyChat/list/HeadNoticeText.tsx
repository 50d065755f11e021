/*
 * Draws a small centred notice that the story is AI-made, or nothing unless `visible`.
 */
import { Typo } from "@/components/common/design/Typo";

export function HeadNoticeText({ visible }: { visible: boolean }) {
  if (!visible) return null;
  return (
    <Typo size="xs" fontColor="mutedForeground" textAlign="center" pv={16}>
      이 대화는 AI로 생성된 가상의 이야기입니다
    </Typo>
  );
}
