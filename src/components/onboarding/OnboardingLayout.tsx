/*
 * Gives the onboarding steps a common frame: an exit button on top, the progress bar, title and
 * description, the scrolling content, and the step's buttons in a bar at the bottom. It keeps no
 * state of its own; the step passes in its number, texts and handlers. `NextButton` is meant for
 * the `buttons` slot and explains through a toast why a step can't be left yet.
 */
import LogOut from "lucide-react-native/icons/log-out";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useToast } from "@/components/common/popups/useToast";
import { MAX_STEP } from "@/features/onboarding/onboarding";

/**
 * `currentStep` has to lie between 0 and `maxStep`, or one of the two bar parts gets a negative
 * flex.
 */
type OnboardingProgressProps = { currentStep: number; maxStep: number };

const progressStyles = StyleSheet.create({
  bar: { width: "100%", height: 8, flexDirection: "row" },
});

/**
 * The two parts share the width by their flex values: at step 1 of 4 they are 1 and 3, so a
 * quarter is filled. At the last step the second part is 0 and disappears.
 */
function OnboardingProgress({ currentStep, maxStep }: OnboardingProgressProps) {
  const { colors } = useColors();
  return (
    <View
      role="progressbar"
      aria-label={`${maxStep}단계 중 ${currentStep}단계`}
      aria-valuemax={maxStep}
      aria-valuenow={currentStep}
      style={progressStyles.bar}
    >
      <View style={{ flex: currentStep, backgroundColor: colors.brand }} />
      <View style={{ flex: maxStep - currentStep, backgroundColor: colors.accent }} />
    </View>
  );
}

type Props = {
  /**
   * Counted against `MAX_STEP`, and starting at 1 if the first step is to show some progress.
   */
  stepNumber: number;
  title: string;
  description: string;
  /**
   * Called directly by the exit icon; any confirmation is up to the step.
   */
  onPressExit: () => void;
  /**
   * Laid out in a row, where a button with flex 1 fills the space the others leave.
   */
  buttons: ReactNode;
  children: ReactNode;
};

/**
 * The side padding sits on the scroll content rather than on the scroll view, so the scrolling
 * area itself spans the full width.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 24 },
});

/** Frame of the onboarding steps. */
export const OnboardingLayout = ({
  stepNumber,
  title,
  description,
  onPressExit,
  buttons,
  children,
}: Props) => (
  <KeyboardScreenLayout
    StickyBottomComponent={
      <HStack ph={20} pv={12} gap={8}>
        {buttons}
      </HStack>
    }
  >
    <TopNavigation
      RightElement={
        <ThemedIcon.Pressable
          color="primary"
          width={24}
          hitSlop={hitSlop.small}
          accessibilityRole="button"
          accessibilityLabel="나가기"
          onPress={onPressExit}
        >
          <LogOut />
        </ThemedIcon.Pressable>
      }
    />
    <OnboardingProgress currentStep={stepNumber} maxStep={MAX_STEP} />
    <VStack ph={20} pt={24} pb={20} gap={4}>
      <Typo size="xl" leading="paragraph" weight="bold" accessibilityRole="header">
        {title}
      </Typo>
      <Typo size="sm" leading="paragraph" fontColor="mutedForeground">
        {description}
      </Typo>
    </VStack>
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  </KeyboardScreenLayout>
);

/**
 * `missing` is both switch and message: undefined enables the button, a text disables it and
 * becomes the toast's title.
 */
type NextButtonProps = { loading?: boolean; missing?: string; onPress: () => void };

/** Shows a toast with `missing` instead of going on. */
export function NextButton({ loading, missing, onPress }: NextButtonProps) {
  // The toast hangs on `onPressDisabled`, because a disabled button doesn't go through `onPress`.
  const toast = useToast();
  return (
    <Button
      flex={1}
      size="large"
      variant="brand"
      label="다음"
      loading={loading}
      disabled={missing !== undefined}
      onPressDisabled={missing === undefined ? undefined : () => toast({ title: missing })}
      onPress={onPress}
    />
  );
}
