/*
 * Fills the free space with a centred message that nothing matched and a hint to try another
 * search term.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

export const ShortcutHubEmpty = () => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={8} ph={20}>
    <Typo weight="semibold">매칭되는 단축어가 없어요</Typo>
    <Typo size="sm" fontColor="mutedForeground">
      다른 검색어로 시도해보세요
    </Typo>
  </VStack>
);
