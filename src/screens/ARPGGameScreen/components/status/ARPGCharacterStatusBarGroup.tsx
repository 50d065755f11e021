/*
 * Shows health and mana as two rows of numbers, each with a bar. A row computes a percentage, lets
 * the animation hook ease towards it and passes the shared value to the bar. The numbers change at
 * once while the bar catches up over 300 milliseconds.
 */
import { Easing } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ARPGStatusBar } from "./ARPGStatusBar";
import { useAnimatedPercentage } from "./useAnimatedPercentage";

type Props = { currentHp: number; maxHp: number; currentMp: number; maxMp: number };
type RowProps = { name: string; current: number; max: number; color: string };

/**
 * Kept outside the component so that its identity is stable; a new function per render would
 * restart the animation.
 */
const EASE_IN_OUT = Easing.inOut(Easing.quad);

function Row({ name, current, max, color }: RowProps) {
  // Guards against a zero maximum, which would divide by zero; 45 of 80 gives 56.25.
  const percentage = current <= 0 || max <= 0 ? 0 : (current / max) * 100;
  const value = useAnimatedPercentage(percentage, 300, EASE_IN_OUT);
  // Grouped as one accessible element, so the label replaces the separate numbers for screen
  // readers.
  return (
    <HStack alignItems="center" accessible accessibilityLabel={`${name} ${current}/${max}`}>
      <VStack width={26}>
        <Typo size="sm" weight="medium" numberOfLines={1}>
          {current}
        </Typo>
      </VStack>
      <VStack width={32}>
        <Typo size="sm" weight="medium" fontColor="lineGray1" numberOfLines={1}>
          /{max}
        </Typo>
      </VStack>
      <ARPGStatusBar value={value} barColor={color} />
    </HStack>
  );
}

export function ARPGCharacterStatusBarGroup({ currentHp, maxHp, currentMp, maxMp }: Props) {
  const { colors } = useColors();
  return (
    <VStack gap={6}>
      <Row name="체력" current={currentHp} max={maxHp} color={colors.brand} />
      <Row name="마나" current={currentMp} max={maxMp} color={colors.blue} />
    </VStack>
  );
}
