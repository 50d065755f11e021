/*
 * Tells the user that a newer app version is required and offers a button that opens the store.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { MascotImage } from "@/components/common/images/MascotImage";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { openMarket } from "@/services/links/market";
import { BlockingScreen } from "./BlockingScreen";

/**
 * It takes no props and has no way to dismiss it, so whoever renders it decides when it goes away.
 * The body text is a string in braces because JSX text would show \n literally instead of breaking
 * the line.
 */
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
    <BottomButton label="업데이트" size="large" onPress={openMarket} />
  </BlockingScreen>
);
