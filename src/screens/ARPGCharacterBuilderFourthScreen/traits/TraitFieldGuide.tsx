/*
 * Draws the help sheet for traits: a text on how blessings and penalties trade effects against
 * stats, an example picture for the light or dark theme, and a button that closes the sheet. It
 * takes no props and keeps no state; theme and window size come from hooks.
 */
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { getARPGPictureUrl } from "@/features/arpg/pictures";

const PICTURE = { width: 335, height: 151 };
/**
 * Matches ph={20} on the left and right of the stack below, so change the two together.
 */
const HORIZONTAL_MARGINS = 40;

export function TraitFieldGuide() {
  const { isDark } = useColors();
  const { hide } = useCustomScreenTrueSheet();
  // Caps the picture at 335 and shrinks it on narrow windows: a window of 375 gives 335, one of
  // 320 gives 280, and the height then scales to about 126.
  const width = Math.min(PICTURE.width, useWindowFrame().width - HORIZONTAL_MARGINS);
  return (
    <VStack
      alignItems="center"
      gap={16}
      ph={20}
      pt={BOTTOM_SHEET_PADDING_TOP}
      pb={BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM}
    >
      <Typo size="lg" weight="semibold" textAlign="center" role="heading">
        결핍은 뜻밖의 축복으로 이어집니다
      </Typo>
      <Typo size="sm" leading="paragraph" weight="medium" fontColor="lineGray1" textAlign="center">
        {
          "특성은 캐릭터의 능력치와 반응에 직접 영향을 줍니다.\n축복은 유리한 효과를 주지만 능력치를 줄이고\n페널티는 불리한 조건을 주지만 능력치를 높입니다."
        }
      </Typo>
      <Image
        uri={getARPGPictureUrl(`/tavio/arpg/trait_example_${isDark ? "dark" : "light"}.png`)}
        width={width}
        height={(width * PICTURE.height) / PICTURE.width}
      />
      <Button fullWidth label="확인" onPress={() => void hide()} />
    </VStack>
  );
}
