import { useEffect } from "react";
import { BuilderStep } from "@/components/arpg/builder/BuilderStep";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/PebbitIcon";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useARPGCharacterBuilderStore } from "@/features/arpg/characterBuilder";
import { useArpgTraitGuideStore } from "@/features/arpg/guideStores";
import { ARPG_PEBBIT_COST } from "@/lib/arpg";
import { nameWithPrice } from "@/lib/nameWithPrice";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { TraitFieldGuide } from "./traits/TraitFieldGuide";
import { TraitsField } from "./traits/TraitsField";
import { MAX_POINTS, parsePoints, sumPoints } from "./traits/traitPoints";
import { useGenerateCharacter } from "./useGenerateCharacter";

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

  useEffect(() => {
    const { isTraitGuideBlocked, setTraitGuideBlocked } = useArpgTraitGuideStore.getState();
    if (isTraitGuideBlocked) return;
    setTraitGuideBlocked(true);
    void show({ Component: <TraitFieldGuide />, trueSheetProps: { accessibilityLabel: "특성 안내" } });
  }, [show]);

  const isReady =
    Boolean(name.trim() && brood && classCategory) &&
    sumPoints(blessing) <= MAX_POINTS &&
    sumPoints(penalty) <= MAX_POINTS;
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
          accessibilityLabel={nameWithPrice("캐릭터 생성", ARPG_PEBBIT_COST.CHARACTER_CREATE)}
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
