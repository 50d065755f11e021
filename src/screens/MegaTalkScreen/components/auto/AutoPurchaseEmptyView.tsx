/*
 * Fills the tab when there is no plan to show, with a picture and a note that auto-purchase is
 * available on the web only.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

export const AutoPurchaseEmptyView = () => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={12}>
    <Image uri={EMPTY_CASE_IMAGE_URL.AUTO_PURCHASE} width={80} height={80} />
    <Typo leading="paragraph" fontColor="lineGray1" textAlign="center">
      {"페빗 자동 구매는\n웹에서만 이용 가능해요."}
    </Typo>
  </VStack>
);
