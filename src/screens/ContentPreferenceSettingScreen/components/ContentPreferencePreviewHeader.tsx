/*
 * Heads the preview with a title, exposed as a heading, and a note that actual results may differ
 * from these examples.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

export const ContentPreferencePreviewHeader = () => (
  <VStack gap={8} ph={16} pt={20} pb={12}>
    <Typo size="lg" weight="semibold" role="heading">
      작품 미리보기
    </Typo>
    <Typo size="sm" leading="paragraph" fontColor="lineGray2">
      {"키워드 기반으로 선택된 작품 예시예요.\n실제 결과는 개인화 설정에 따라 다를 수 있어요."}
    </Typo>
  </VStack>
);
