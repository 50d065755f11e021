/*
 * Tells the user that no alarms have arrived.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

/**
 * flex={1} fills the parent's free height, which is what centers the image and text vertically.
 */
export const EmptyAlarmList = () => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={16}>
    <Image uri={EMPTY_CASE_IMAGE_URL.ALARM} width={80} height={80} borderWidth={0} />
    <Typo fontColor="lineGray2">받은 알림이 없어요</Typo>
  </VStack>
);
