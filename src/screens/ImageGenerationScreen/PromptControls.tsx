/*
 * Provides the controls around the prompt: the helper button, the row with the options and
 * generate buttons, and the line with the character count. The prompt, the price and the pending
 * flags arrive as props and presses go out through callbacks. The one state kept here is whether
 * the helper button is held down. The length limit is shared by the validity check and the
 * counter.
 */
import SlidersHorizontal from "lucide-react-native/icons/sliders-horizontal";
import WandSparkles from "lucide-react-native/icons/wand-sparkles";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { IconButton } from "@/components/common/design/IconButton";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { layout } from "@/components/common/layouts/layout";
import type { ImageGenerationType } from "@/features/imageGeneration/records";
import { getPriceLabel } from "@/lib/prices";

export const MAX_PROMPT_LENGTH = 1000;

/** Prompts of library jobs or from the prompt helper may be too long. */
function isValidPrompt(prompt: string) {
  const { length } = prompt.trim();
  return length > 0 && length <= MAX_PROMPT_LENGTH;
}

type AutoCompleteButtonProps = {
  /**
   * Collapsed is a filled circle of 28 with just the icon; expanded is an outlined pill with text.
   */
  type: "collapsed" | "expanded";
  /**
   * Blocks further presses while a request runs, and keeps the veil on after the finger is lifted.
   */
  isPending: boolean;
  onPress: () => void;
  tabType: ImageGenerationType;
};

/**
 * Stays the accessible name even while the visible text says the work is in progress. The busy
 * state is told through aria-busy instead.
 */
const HELPER_LABEL = "프롬프트 헬퍼";

const buttonStyles = StyleSheet.create({
  absent: { width: 2 },
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    borderRadius: 100,
    overflow: "hidden",
  },
  collapsed: { width: 28, height: 28 },
  expanded: { borderWidth: 1, paddingVertical: 8, paddingHorizontal: 12 },
  veil: { opacity: 0.1, pointerEvents: "none" },
});

/** Improves the prompt. Without one, it suggests a new one. */
export function AutoCompleteButton({ type, isPending, onPress, tabType }: AutoCompleteButtonProps) {
  const { colors } = useColors();
  // Tracked by hand because the veil is a separate child that has to be rendered during a press.
  const [isPressed, setPressed] = useState(false);
  // The return has to stay below the hooks, so that they run in the same order whichever tab is
  // shown. The narrow empty view takes the button's place, which keeps the counter at the right
  // end of a space-between row.
  if (tabType === "variation") return <View style={buttonStyles.absent} />;
  const isExpanded = type === "expanded";
  return (
    <Pressable
      role="button"
      aria-label={HELPER_LABEL}
      aria-busy={isPending}
      disabled={isPending}
      hitSlop={6}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      onPress={onPress}
      style={[
        buttonStyles.button,
        isExpanded
          ? [buttonStyles.expanded, { borderColor: colors.border }]
          : [buttonStyles.collapsed, { backgroundColor: colors.accent }],
      ]}
    >
      <ThemedIcon color={isExpanded ? "lineGray2" : "lineGray1"} width={14}>
        <WandSparkles />
      </ThemedIcon>
      {isExpanded && (
        <Typo size="xs" leading="none" weight="medium" fontColor="lineGray2">
          {isPending ? "진행중" : HELPER_LABEL}
        </Typo>
      )}
      {(isPressed || isPending) && (
        <View style={[layout.absoluteFill, buttonStyles.veil, { backgroundColor: colors.hover }]} />
      )}
    </Pressable>
  );
}

type GenerationControlSectionProps = {
  value: string;
  pebbitCost: number;
  /**
   * When false, the generate button shows its loading state. An invalid prompt disables the button
   * instead, so the two conditions are separate.
   */
  canGenerate: boolean;
  onPressOptionButton: () => void;
  onPressGenerateButton: () => void;
};

/**
 * The price appears as an icon and a number beside the label, so the accessible label is built to
 * include it. The options button stays usable whatever the prompt or the loading state.
 */
export const GenerationControlSection = ({
  value,
  pebbitCost,
  canGenerate,
  onPressOptionButton,
  onPressGenerateButton,
}: GenerationControlSectionProps) => (
  <HStack alignItems="center" justifyContent="space-between" gap={12} pv={8} ph={16}>
    <IconButton
      variant="outline"
      size="large"
      icon={SlidersHorizontal}
      accessibilityLabel="이미지 생성 옵션"
      onPress={onPressOptionButton}
    />
    <Button
      flex={1}
      variant="brand"
      size="large"
      label="이미지 생성"
      accessibilityLabel={getPriceLabel("이미지 생성", pebbitCost)}
      loading={!canGenerate}
      disabled={!isValidPrompt(value)}
      onPress={onPressGenerateButton}
      RightElement={
        <HStack alignItems="center" gap={8}>
          <ThemedIcon width={16}>
            <PebbitIcon />
          </ThemedIcon>
          <Typo leading="none" weight="medium" fontColor="whiteAllMode">
            {pebbitCost}
          </Typo>
        </HStack>
      }
    />
  </HStack>
);

type PromptInputFooterProps = {
  value: string;
  tabType: ImageGenerationType;
  isPromptAutoCompletePending: boolean;
  onPressAutoComplete: () => void;
};

/**
 * The counter shows the untrimmed length, while the generate button judges the trimmed one. A
 * prompt of "cat" with three spaces around it counts as 6 here but as 3 there. The count may also
 * go past the limit, since nothing is cut here.
 */
export const PromptInputFooter = ({
  value,
  tabType,
  isPromptAutoCompletePending,
  onPressAutoComplete,
}: PromptInputFooterProps) => (
  <HStack alignSelf="stretch" alignItems="flex-end" justifyContent="space-between">
    <AutoCompleteButton
      type="expanded"
      tabType={tabType}
      isPending={isPromptAutoCompletePending}
      onPress={onPressAutoComplete}
    />
    <Typo size="xs" leading="none" weight="medium" fontColor="lineGray3">
      {value.length}/{MAX_PROMPT_LENGTH}
    </Typo>
  </HStack>
);
