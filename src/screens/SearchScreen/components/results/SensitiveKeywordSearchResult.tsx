import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

/** The words may not be searched for. */
export const SensitiveKeywordSearchResult = () => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={20} role="alert">
    <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
    <VStack gap={8} alignItems="center">
      <Typo size="xl" weight="semibold" textAlign="center">
        검색어를 확인해주세요
      </Typo>
      <Typo leading="paragraph" fontColor="lineGray1" textAlign="center">
        {"입력하신 내용에 부적절한 요소가\n포함되어 있습니다."}
      </Typo>
    </VStack>
  </VStack>
);
