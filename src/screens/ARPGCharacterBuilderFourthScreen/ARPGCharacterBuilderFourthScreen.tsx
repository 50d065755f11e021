/*
 * Collects blessing and penalty points and starts the creation of the character. The earlier
 * choices arrive as route parameters, while the point texts live in the builder's store and are
 * parsed into numbers only when the button is pressed. The press then goes through `generate`,
 * which checks the balance and leaves the builder for the character sheet with all the data. A
 * guide to traits opens on arrival unless its store says it is blocked.
 */
import { useEffect, useRef } from "react";
import { BuilderStep } from "@/components/arpg/BuilderStep";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { leaveBuilder, useARPGCharacterBuilderStore } from "@/features/arpg/characterBuilder";
import { useArpgTraitGuideStore } from "@/features/arpg/guideStores";
import { getARPGPictureUrl } from "@/features/arpg/pictures";
import type { ARPGCharacterData } from "@/features/arpg/records/game";
import { useCanPay } from "@/features/wallet/balance";
import { useIapStore } from "@/features/wallet/shop";
import { ARPG_PEBBIT_COST } from "@/lib/arpg";
import { getPriceLabel } from "@/lib/prices";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { MAX_POINTS, parsePoints, sumPoints, TraitsField } from "./TraitsField";

/** Opens the character sheet, which creates the character. */
function useGenerateCharacter({ funnelId }: { funnelId?: string }) {
  const canPay = useCanPay();
  // A ref changes at once, without waiting for a render, so a second quick press already sees it.
  // It is not reset here: one mounted screen starts at most one creation.
  const hasStarted = useRef(false);

  return function generate(characterData: ARPGCharacterData) {
    if (hasStarted.current) return;
    // Comes before `hasStarted` is set, so someone who is sent to the shop can press again after
    // buying.
    if (!canPay(ARPG_PEBBIT_COST.CHARACTER_CREATE)) return useIapStore.getState().showIapSheet();
    hasStarted.current = true;
    // Logged only for a press that passes both checks above, not for repeated presses or those
    // that end in the shop.
    Analytics.logEvent("click_generate_btn", {
      feature_menu: "ARPG_character",
      feature_name: "",
      funnel_id: funnelId,
      service_detail: "ARPG",
    });
    void leaveBuilder({
      key: "ARPGCharacterSheetScreen",
      name: "ARPGCharacterSheetScreen",
      params: { characterData, funnelId, mode: "create" },
    });
  };
}

const PICTURE = { width: 335, height: 151 };
/**
 * The sheet's horizontal padding of 20, counted on both sides.
 */
const HORIZONTAL_MARGINS = 40;

function TraitFieldGuide() {
  const { isDark } = useColors();
  const { hide } = useCustomScreenTrueSheet();
  // Shrinks the picture on narrow windows and never enlarges it. A window 320 wide gives min(335,
  // 280) = 280, and the height below follows in proportion: 280 * 151 / 335, about 126.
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

/**
 * `as const` keeps the literal types that the typography props ask for; plain strings would widen
 * to `string`. Both fields share these so that they look alike.
 */
const FIELD_PROPS = {
  labelTypo: { size: "base", leading: "none", weight: "semibold" },
  captionTypo: { size: "sm", leading: "none", weight: "medium" },
} as const;

const Price = () => (
  <HStack alignItems="center" gap={2}>
    <PebbitIcon width={16} height={16} color="#FFFFFF" />
    <Typo size="sm" leading="none" weight="semibold" fontColor="whiteAllMode">
      {ARPG_PEBBIT_COST.CHARACTER_CREATE}
    </Typo>
  </HStack>
);

/** Last step of the character builder: blessings and penalties. */
export default function ARPGCharacterBuilderFourthScreen() {
  const { funnelId, ...choices } = useRootRoute<"ARPGCharacterBuilderFourthScreen">().params;
  const { gameId, name, brood, classCategory, concept } = choices;
  const { blessing, penalty, updateBlessing, updatePenalty } = useARPGCharacterBuilderStore();
  const { show } = useCustomScreenTrueSheet();
  const generate = useGenerateCharacter({ funnelId });

  // Reads the store once through `getState` instead of subscribing, so that setting the flag
  // causes no render here. The flag is set before the sheet opens: if the effect runs again
  // because `show` changed, it returns early and no second sheet appears.
  useEffect(() => {
    const { isTraitGuideBlocked, setTraitGuideBlocked } = useArpgTraitGuideStore.getState();
    if (isTraitGuideBlocked) return;
    setTraitGuideBlocked(true);
    void show({ Component: <TraitFieldGuide />, trueSheetProps: { accessibilityLabel: "특성 안내" } });
  }, [show]);

  // Blessings and penalties each have their own 3 points. Levels "1", "" and "2" add up to 3 and
  // pass; "2", "1" and "1" make 4 and do not. A text that isn't a whole number makes its sum NaN,
  // and since NaN <= 3 is false, that disables the button too. Unspent points are fine, and
  // `concept` may be missing.
  const isReady =
    Boolean(name.trim() && brood && classCategory) &&
    sumPoints(blessing) <= MAX_POINTS &&
    sumPoints(penalty) <= MAX_POINTS;
  // With the button enabled both sums are real numbers, so `parsePoints` replaces nothing but
  // empty texts by 0. The accessibility label includes the cost, because the price beside the
  // label is purely visual.
  return (
    <BuilderStep
      step={4}
      page="trait"
      funnelId={funnelId}
      buttons={
        <Button
          flex={1}
          variant="brand"
          label="캐릭터 생성"
          accessibilityLabel={getPriceLabel("캐릭터 생성", ARPG_PEBBIT_COST.CHARACTER_CREATE)}
          RightElement={<Price />}
          disabled={!isReady}
          onPress={() =>
            generate({
              ...{ gameId, name, brood, classCategory, concept },
              blessing: parsePoints(blessing),
              penalty: parsePoints(penalty),
            })
          }
        />
      }
    >
      <TraitsField
        {...FIELD_PROPS}
        label="패널티 특성"
        caption={"약점을 안고 태어납니다.\n돌발 행동의 위험은 있지만, 능력치가 높아집니다."}
        value={penalty}
        onChangeText={updatePenalty}
      />
      <TraitsField
        {...FIELD_PROPS}
        label="축복 특성"
        caption={"축복받은 출발선입니다.\n유리한 행동을 할 수 있지만, 능력치가 낮아집니다."}
        value={blessing}
        onChangeText={updateBlessing}
      />
    </BuilderStep>
  );
}
