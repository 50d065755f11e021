import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

/** Stands where nobody has written yet. */
export const FirstCommentInvitation = () => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={4} pv={40}>
    <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
    <Typo weight="medium" fontColor="lineGray1" textAlign="center">
      첫 댓글을 남겨보세요
    </Typo>
  </VStack>
);
