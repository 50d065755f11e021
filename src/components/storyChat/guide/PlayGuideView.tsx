/*
 * Shows a play guide cut to its first lines, with a button that reveals the rest. A line-overflow
 * hook reports whether the text is too long, and local state remembers whether the reader has
 * expanded it. Expanding is one-way until the component is mounted again.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { useLineOverflow } from "@/components/common/hooks/useLineOverflow";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

const LINES = 7;

/**
 * The height cap covers the time before overflow is known, when the text has no line limit yet. It
 * is dropped on expanding.
 */
const styles = StyleSheet.create({
  frame: { borderTopWidth: 1, borderBottomWidth: 1 },
  collapsed: { maxHeight: 256, overflow: "hidden" },
});

type Props = { playGuide?: string; onPressMore?: () => void };

/** A story's guide in its creator's words: the first lines, then all of it. */
export function PlayGuideView({ playGuide, onPressMore }: Props) {
  const { colors } = useColors();
  const [isExpanded, setIsExpanded] = useState(false);
  const { isOverflow, textProps } = useLineOverflow(LINES);
  // Stays below the hooks, so that a guide arriving later doesn't change their order.
  if (!playGuide) return null;
  // With 12 lines the overflow is reported, so 7 are shown with the button; after a press this
  // turns false and all 12 appear. A guide of 5 lines never gets the button.
  const isCut = isOverflow && !isExpanded;
  return (
    <View
      ph={16}
      pv={16}
      gap={8}
      style={[styles.frame, { borderColor: colors.border }, !isExpanded && styles.collapsed]}
    >
      <Typo size="md" weight="semibold" role="heading">
        플레이 가이드
      </Typo>
      <Typo
        size="md"
        leading="paragraph"
        fontColor="lineGray1"
        allowFontScaling
        numberOfLines={isCut ? LINES : undefined}
        {...textProps}
      >
        {playGuide}
      </Typo>
      {isCut ? (
        <Pressable
          role="button"
          pressedEffect
          hitSlop={10}
          onPress={() => {
            // Expanding removes the button, so the callback can't be fired again by further
            // presses.
            onPressMore?.();
            setIsExpanded(true);
          }}
        >
          <HStack alignItems="center" gap={2}>
            <Typo size="sm" weight="medium" fontColor="lineGray2">
              더보기
            </Typo>
            <ThemedIcon color="lineGray2" width={16} height={16}>
              <ChevronDown />
            </ThemedIcon>
          </HStack>
        </Pressable>
      ) : null}
    </View>
  );
}
