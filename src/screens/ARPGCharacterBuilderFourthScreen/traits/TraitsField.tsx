/*
 * Draws one group of three point inputs under a heading that shows how many points are left. The
 * texts belong to the parent: each edit goes up through onChangeText with its level, and the new
 * value comes back as a prop from which the sum is worked out again. Going over MAX_POINTS only
 * shows a warning; the typed text stays as it is.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import type { ARPGTraitLevel, ARPGTraitTexts } from "@/features/arpg/characterBuilder";
import { TraitsInput } from "./TraitsInput";
import { MAX_POINTS, sumPoints } from "./traitPoints";

type TypoStyle = Pick<TypoProps, "size" | "leading" | "weight">;
type Props = {
  label: string;
  labelTypo?: TypoStyle;
  caption?: string;
  captionTypo?: TypoStyle;
  disabled?: boolean;
  value: ARPGTraitTexts;
  onChangeText: (level: ARPGTraitLevel, text: string) => void;
};

/**
 * Order of the inputs from left to right.
 */
const LEVELS: ARPGTraitLevel[] = ["high", "medium", "low"];

/** Distributes points for blessings or penalties. */
export function TraitsField({
  label,
  labelTypo = { size: "sm", leading: "none", weight: "medium" },
  caption,
  captionTypo = { size: "xs", leading: "none", weight: "medium" },
  disabled,
  value,
  onChangeText,
}: Props) {
  // NaN when one of the texts is not a whole number. The heading then shows 0, as NaN || 0 is 0,
  // and the warning stays away, as NaN > 3 is false. With 2, 1 and 1 the sum is 4: no points left
  // and the warning appears.
  const sum = sumPoints(value);
  return (
    <VStack gap={16}>
      <VStack gap={8}>
        <HStack gap={6} alignItems="baseline" flexWrap="wrap">
          <Typo {...labelTypo} role="heading">
            {label}
          </Typo>
          <Typo size="sm" leading="none" weight="medium" fontColor="lineGray2" aria-live="polite">
            {`(사용 가능한 특성 포인트: ${Math.max(0, MAX_POINTS - sum) || 0})`}
          </Typo>
        </HStack>
        {caption && (
          <Typo {...captionTypo} fontColor="lineGray2">
            {caption}
          </Typo>
        )}
      </VStack>
      <HStack gap={40} justifyContent="center">
        {LEVELS.map((level) => (
          <TraitsInput
            key={level}
            label={label}
            level={level}
            value={value[level]}
            disabled={disabled}
            onChangeText={(text) => onChangeText(level, text)}
          />
        ))}
      </HStack>
      {sum > MAX_POINTS && (
        <Typo size="xs" weight="medium" fontColor="brandStroke" textAlign="center" role="alert">
          운명의 설계는 3포인트 안에서 이루어집니다.
        </Typo>
      )}
    </VStack>
  );
}
