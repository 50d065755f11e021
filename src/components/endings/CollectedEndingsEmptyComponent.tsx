/*
 * Fills an empty list of ending cards with a picture, a notice and an invitation to create a card.
 * `flexGrow` takes up the height left in the parent, which is what lets the content sit in its
 * middle.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

export const CollectedEndingsEmptyComponent = () => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={16} pv={40}>
    <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
    <VStack gap={4} alignItems="center">
      <Typo size="lg" weight="semibold" textAlign="center">
        엔딩 카드가 없어요
      </Typo>
      <Typo size="sm" fontColor="mutedForeground" textAlign="center">
        나만의 엔딩 카드를 생성해 보세요
      </Typo>
    </VStack>
  </VStack>
);
