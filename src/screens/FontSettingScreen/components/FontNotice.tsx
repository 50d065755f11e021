/*
 * Shows a fixed notice under a header: the chosen font appears only in story chat rooms that use
 * the novel-style UI, and some browsers don't support it.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { BulletList } from "@/components/common/popups/BulletList";

const NOTICES = [
  "설정한 글꼴은 [소설형 UI]를 적용한 스토리 채팅방 내에서 확인할 수 있습니다.",
  "일부 브라우저에서는 지원이 불가합니다.",
];

export const FontNotice = () => (
  <VStack bgColor="popover" ph={20} pt={40} pb={20} gap={16}>
    <Typo size="lg" weight="semibold" accessibilityRole="header">
      유의사항
    </Typo>
    <BulletList bullets={NOTICES} bulletSize="sm" bulletWeight="medium" bulletColor="primary" />
  </VStack>
);
