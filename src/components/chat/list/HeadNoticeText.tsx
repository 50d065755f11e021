/*
 * Shows a small centred notice that the conversation is AI-generated fiction, or nothing when
 * `visible` is false.
 */
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";

export function HeadNoticeText({ visible }: { visible: boolean }) {
  if (!visible) return null;
  return (
    <View items="center" pv={16}>
      <Typo size="xs" fontColor="mutedForeground">
        이 대화는 AI로 생성된 가상의 이야기입니다
      </Typo>
    </View>
  );
}
