/*
 * Static title and explanation for the summary memory, with a fixed line break inside the
 * explanation.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

export const SummaryHeading = () => (
  <VStack gap={8} pv={12}>
    <Typo accessibilityRole="header" size="2xl" weight="semibold">
      요약 메모리
    </Typo>
    <Typo size="sm" leading="paragraph" fontColor="lineGray2">
      {"과거 내역 중 AI의 메모리에 요약되어\n들어간 내용을 볼 수 있어요"}
    </Typo>
  </VStack>
);
