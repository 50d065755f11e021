/*
 * Draws the onboarding progress as a bar of two coloured parts and announces it to screen readers
 * as a step out of a total. The parts divide the width in the ratio of steps done to steps left,
 * so 3 of 4 fills three quarters.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";

type Props = { currentStep: number; maxStep: number };

const styles = StyleSheet.create({ bar: { width: "100%", height: 8, flexDirection: "row" } });

export function OnboardingProgress({ currentStep, maxStep }: Props) {
  const { colors } = useColors();
  return (
    <View
      role="progressbar"
      aria-label={`${maxStep}단계 중 ${currentStep}단계`}
      aria-valuemax={maxStep}
      aria-valuenow={currentStep}
      style={styles.bar}
    >
      <View style={{ flex: currentStep, backgroundColor: colors.brand }} />
      <View style={{ flex: maxStep - currentStep, backgroundColor: colors.accent }} />
    </View>
  );
}
