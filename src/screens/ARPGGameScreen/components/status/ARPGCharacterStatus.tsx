import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ARPG_THEMED_COLOR } from "@/features/arpg/colors";
import type { GetARPGCharacterStatusResponse } from "@/features/arpg/records/game";
import { ARPGCharacterImage } from "./ARPGCharacterImage";
import { ARPGCharacterStatusBarGroup } from "./ARPGCharacterStatusBarGroup";

type Props = {
  characterName?: string;
  characterImage?: string;
  characterStatus?: GetARPGCharacterStatusResponse;
  updated?: boolean;
  onPressStatus: () => void;
};

export function ARPGCharacterStatus({
  characterName = "",
  characterImage,
  characterStatus,
  updated = false,
  onPressStatus,
}: Props) {
  const { top } = useSafeAreaInsets();
  const { isDark } = useColors();
  const {
    hp = 0,
    maxHp = 0,
    mp = 0,
    maxMp = 0,
    exp = 0,
    requiredExp = 0,
    currentLevel,
  } = characterStatus ?? {};
  return (
    <HStack.Pressable
      role="button"
      accessibilityLabel={`${characterName} 캐릭터 시트`}
      alignItems="center"
      gap={12}
      ph={20}
      pb={12}
      style={{
        paddingTop: top + 12,
        backgroundColor: ARPG_THEMED_COLOR.STATUS_BG[isDark ? "dark" : "light"],
      }}
      onPress={onPressStatus}
    >
      <ARPGCharacterImage
        currentExp={exp}
        maxExp={requiredExp}
        currentHp={hp}
        maxHp={maxHp}
        level={currentLevel}
        updated={updated}
        characterImage={characterImage}
      />
      <VStack flex={1} gap={6}>
        <Typo weight="semibold" numberOfLines={1}>
          {characterName}
        </Typo>
        <ARPGCharacterStatusBarGroup currentHp={hp} maxHp={maxHp} currentMp={mp} maxMp={maxMp} />
      </VStack>
    </HStack.Pressable>
  );
}
