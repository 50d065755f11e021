/*
 * Edits one set of trait points, split over three levels, and offers the parsing that its caller
 * needs. Values stay the raw texts of the inputs, so half-typed or wrong input remains visible and
 * the parent owns it. `sumPoints` lets wrong input through as NaN, for validation, whereas
 * `parsePoints` turns it into 0, for sending. The field shows what is left and warns about
 * overspending, but blocks nothing: the caller must compare the sum with `MAX_POINTS` itself.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextInput } from "@/components/common/design/TextInput";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { getTypoStyle } from "@/components/common/design/tokens/typography";
import { withOpacity } from "@/components/common/design/utils/colors";
import type { ARPGTraitLevel, ARPGTraitTexts } from "@/features/arpg/characterBuilder";
import type { ARPGTraitCounts } from "@/features/arpg/records/game";

/**
 * Holds for one field's three levels together, not for each level.
 */
export const MAX_POINTS = 3;

/** NaN unless the text is a non-negative integer. */
function parsePointText(text: string): number {
  // An empty or blank text passes the pattern and becomes 0, as `Number("")` is 0. The pattern is
  // needed because `Number` alone would accept "-1", "1.5" or "1e1".
  const typed = text.trim();
  return /^\d*$/.test(typed) ? Number(typed) : Number.NaN;
}

/**
 * One wrong text makes the whole sum NaN, so a check such as `sum <= MAX_POINTS` fails: "1", "x"
 * and "" give 1 + NaN + 0.
 */
export const sumPoints = ({ high, medium, low }: ARPGTraitTexts) =>
  parsePointText(high) + parsePointText(medium) + parsePointText(low);

/**
 * NaN is falsy, so `|| 0` replaces it. Check `sumPoints` first, or wrong input silently counts as
 * no points.
 */
export const parsePoints = ({ high, medium, low }: ARPGTraitTexts): ARPGTraitCounts => ({
  high: parsePointText(high) || 0,
  medium: parsePointText(medium) || 0,
  low: parsePointText(low) || 0,
});

type TraitsInputProps = {
  /** Label of the whole field. */
  label: string;
  level: ARPGTraitLevel;
  /**
   * The text as typed; an empty one shows the placeholder "0" and counts as 0.
   */
  value: string;
  disabled?: boolean;
  onChangeText: (text: string) => void;
};

const LEVEL_LABELS: Record<ARPGTraitLevel, string> = { high: "상", medium: "중", low: "하" };

const styles = StyleSheet.create({
  input: {
    ...getTypoStyle("base", "none", "medium"),
    width: 48,
    height: 44,
    padding: 0,
    borderWidth: 1,
    borderRadius: 8,
    textAlign: "center",
  },
});

/**
 * The accessibility label joins the field's label and the level, since the same three levels
 * appear under both blessings and penalties.
 */
function TraitsInput({ label, level, value, disabled = false, onChangeText }: TraitsInputProps) {
  const { colors } = useColors();
  return (
    <VStack alignItems="center" gap={8}>
      <Typo size="sm" leading="none" weight="medium" fontColor="lineGray1">
        {LEVEL_LABELS[level]}
      </Typo>
      <TextInput
        accessibilityLabel={`${label} ${LEVEL_LABELS[level]}`}
        keyboardType="number-pad"
        placeholder={value === "" ? "0" : undefined}
        placeholderTextColor={colors.mutedForeground}
        editable={!disabled}
        value={value}
        onChangeText={onChangeText}
        style={[
          styles.input,
          {
            color: colors.primary,
            borderColor: colors.lineGray3,
            backgroundColor: disabled ? withOpacity(colors.hover, 0.08) : colors.card,
          },
        ]}
      />
    </VStack>
  );
}

type TypoStyle = Pick<TypoProps, "size" | "leading" | "weight">;
type TraitsFieldProps = {
  label: string;
  labelTypo?: TypoStyle;
  caption?: string;
  captionTypo?: TypoStyle;
  disabled?: boolean;
  value: ARPGTraitTexts;
  onChangeText: (level: ARPGTraitLevel, text: string) => void;
};

/**
 * The order of the inputs from left to right.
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
}: TraitsFieldProps) {
  // The points left never show below zero: a sum of 2 leaves 1, while 4 gives max(0, -1) = 0 and
  // brings up the warning. `Math.max` passes NaN on, so `|| 0` there shows 0 for wrong input.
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
