import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

/** Where no party is open. */
export const NoPartyChats = ({ height }: { height?: number }) => (
  <VStack height={height} flexGrow={1} alignItems="center" justifyContent="center" gap={8}>
    <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
    <Typo weight="medium" fontColor="lineGray1">
      공개된 파티챗이 없어요
    </Typo>
  </VStack>
);
