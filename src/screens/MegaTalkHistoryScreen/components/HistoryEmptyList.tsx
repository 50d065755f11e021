/*
 * Fills the space of a history without rows with a centred picture and a line of text, worded for
 * purchases or for usage according to `isPaymentHistory`.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

export const HistoryEmptyList = ({ isPaymentHistory }: { isPaymentHistory: boolean }) => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={12}>
    <Image uri={EMPTY_CASE_IMAGE_URL.PEBBIT} width={72} height={72} />
    <Typo fontColor="lineGray1">{isPaymentHistory ? "구매내역이 없어요" : "이용내역이 없어요"}</Typo>
  </VStack>
);
