import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { MascotImage } from "@/components/common/images/MascotImage";
import { openMarket } from "@/services/links/market";
import { BlockingScreen } from "./BlockingScreen";

export const ForceUpdate = () => (
  <BlockingScreen>
    <VStack flex={1} alignItems="center" justifyContent="center" gap={20} ph={20}>
      <MascotImage />
      <VStack gap={8} role="alert">
        <Typo size="xl" weight="bold" textAlign="center">
          타비오이 새로워졌어요
        </Typo>
        <Typo size="sm" leading="paragraph" fontColor="lineGray1" textAlign="center">
          {"더 나은 사용성을 위해 개선했어요\n최신 버전의 앱으로 업데이트 해주세요"}
        </Typo>
      </VStack>
    </VStack>
    <VStack ph={20} pv={12}>
      <Button label="업데이트" size="large" fullWidth onPress={openMarket} />
    </VStack>
  </BlockingScreen>
);
