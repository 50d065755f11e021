import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { SHORTFALL_IMAGE_URL } from "@/services/links/images";

/** Stands in a gift sheet's place while there are too few bought pebbits. */
export const InsufficientPebbitBottomSheet = ({ onPressNavigate }: { onPressNavigate: () => void }) => (
  <VStack ph={20} pb={20} gap={16}>
    <Typo size="lg" weight="semibold" role="heading">
      페빗 선물
    </Typo>
    <VStack alignItems="center" gap={8} pv={12}>
      <Image uri={SHORTFALL_IMAGE_URL} width={80} height={80} />
      <Typo size="md" weight="semibold" textAlign="center">
        선물할 수 있는 페빗가 없어요
      </Typo>
      <Typo size="sm" leading="paragraph" fontColor="lineGray1" textAlign="center">
        {"선물은 유료로 결제한 페빗로만 가능해요.\n충전하고 응원의 마음을 전해보세요."}
      </Typo>
    </VStack>
    <Button label="충전하러 가기" size="large" onPress={onPressNavigate} />
  </VStack>
);
