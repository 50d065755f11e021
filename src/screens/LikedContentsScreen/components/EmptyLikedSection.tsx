/*
 * Placeholder for an empty list of likes: a picture, a headline and a hint, centred in the free
 * space.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

/**
 * `minHeight` keeps 240 of room for the content even where the parent offers no height for `flex`
 * to fill.
 */
export const EmptyLikedSection = () => (
  <VStack flex={1} minHeight={240} gap={20} alignItems="center" justifyContent="center">
    <Image uri={EMPTY_CASE_IMAGE_URL.LIKE} width={80} height={80} />
    <VStack gap={8} alignItems="center">
      <Typo size="xl" leading="none" weight="semibold" fontColor="primary" textAlign="center">
        좋아요 목록이 비어있어요
      </Typo>
      <Typo size="base" leading="none" weight="medium" fontColor="lineGray1" textAlign="center">
        {"작품에 좋아요를 눌러\n선호하는 작품을 이곳에서 모아보세요"}
      </Typo>
    </VStack>
  </VStack>
);
