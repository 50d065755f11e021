/*
 * Shows a title and a row of diamond marks, one per step, between two lines that fade at their
 * ends. The current step's mark is filled with the primary colour, and the row is described to
 * screen readers as a single image.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import LinearGradient from "@/components/common/visuals/LinearGradient";

type Props = {
  title: string;
  /** From 1. */
  step: number;
  /**
   * Defaults to 4. A step outside 1 to totalSteps highlights no mark.
   */
  totalSteps?: number;
};

const LINE = { light: "rgba(97, 96, 90, 0.6)", dark: "rgba(255, 255, 255, 0.6)" };
/**
 * Shares LINE's RGB values, so only the opacity changes along the gradient.
 */
const TRANSPARENT_LINE = { light: "rgba(97, 96, 90, 0)", dark: "rgba(255, 255, 255, 0)" };

/**
 * Turning the 7-point square by 45 degrees makes a diamond about 10 wide. Layout still counts 7,
 * so the gaps look smaller than their set 12.
 */
const styles = StyleSheet.create({
  line: { height: 1, alignSelf: "stretch" },
  mark: { width: 7, height: 7, borderWidth: 1, transform: [{ rotate: "45deg" }] },
});

function FadingLine() {
  // The gradient takes plain colour strings from the tables above, so the theme has to be chosen
  // by hand.
  const theme = useColors().isDark ? "dark" : "light";
  return (
    <LinearGradient
      colors={[TRANSPARENT_LINE[theme], LINE[theme], TRANSPARENT_LINE[theme]]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={styles.line}
    />
  );
}

export function ARPGCharacterBuilderStepIndicator({ title, step, totalSteps = 4 }: Props) {
  const { colors } = useColors();
  return (
    <VStack alignItems="center" gap={16}>
      <FadingLine />
      <Typo size="lg" leading="paragraph" weight="medium" textAlign="center" role="heading">
        {title}
      </Typo>
      <HStack gap={12} role="img" aria-label={`${totalSteps}단계 중 ${step}단계`}>
        {Array.from({ length: totalSteps }, (_, index) => index + 1).map((place) => (
          <View
            key={place}
            style={[
              styles.mark,
              place === step
                ? { backgroundColor: colors.primary, borderColor: colors.primary }
                : { backgroundColor: colors.primaryForeground, borderColor: colors.lineGray3 },
            ]}
          />
        ))}
      </HStack>
      <FadingLine />
    </VStack>
  );
}
