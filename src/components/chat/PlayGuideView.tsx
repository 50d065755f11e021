/*
 * Shows a play guide cut to its first lines, with a button that opens the rest. The look prop
 * picks the frame, colors and text sizes from a table, while the cut depends on the line overflow
 * hook and on whether the reader has expanded the text. Without a guide nothing is rendered.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useState } from "react";
import { StyleSheet, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { View } from "@/components/common/design/View";
import { useLineOverflow } from "@/components/common/hooks/useLineOverflow";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

const LINES = 7;

const styles = StyleSheet.create({ collapsed: { maxHeight: 256, overflow: "hidden" } });

type Look = {
  frame: ViewStyle;
  borderColor: ColorToken;
  title: TypoProps;
  text: TypoProps;
  more: TypoProps;
  icon: number;
};

const STRIP: ViewStyle = { borderTopWidth: 1, borderBottomWidth: 1, gap: 8 };
const FRAME: ViewStyle = { ...STRIP, marginTop: 28, padding: 20, paddingBottom: 16 };
/**
 * Used as it is for stories; the character look copies it and replaces only the frame, adding a
 * full border and rounded corners.
 */
const BRANDED: Look = {
  frame: FRAME,
  borderColor: "brandSecondary",
  title: { fontColor: "brand", mb: 4 },
  text: { size: "sm", weight: "medium" },
  more: { weight: "semibold", fontColor: "lineGray3" },
  icon: 20,
};

/**
 * Checked with satisfies instead of a type annotation, so the look prop is limited to these three
 * keys rather than any string.
 */
const LOOKS = {
  /** Part of a book's page. */
  page: {
    frame: { ...STRIP, padding: 16 },
    borderColor: "border",
    title: {},
    text: { size: "md" },
    more: { weight: "medium", fontColor: "lineGray2" },
    icon: 16,
  },
  story: BRANDED,
  character: { ...BRANDED, frame: { ...FRAME, borderWidth: 1, borderRadius: 20 } },
} satisfies Record<string, Look>;

type Props = { playGuide?: string; look?: keyof typeof LOOKS; onPressMore?: () => void };

/** A work's guide in its creator's words: the first lines, then all of it. */
export function PlayGuideView({ playGuide, look = "page", onPressMore }: Props) {
  const { colors } = useColors();
  const [isExpanded, setIsExpanded] = useState(false);
  const { isOverflow, textProps } = useLineOverflow(LINES);
  if (!playGuide) return null;
  // True only for a text beyond 7 lines that has not been opened. It controls both the line limit
  // and the button, so a short guide gets neither.
  const isCut = isOverflow && !isExpanded;
  // The annotation widens the chosen entry to Look, so optional fields such as more.fontColor can
  // be read the same way for each look.
  const { frame, borderColor, title, text, more, icon }: Look = LOOKS[look];
  return (
    <View style={[frame, { borderColor: colors[borderColor] }, !isExpanded && styles.collapsed]}>
      <Typo size="md" weight="semibold" role="heading" {...title}>
        플레이 가이드
      </Typo>
      <Typo
        leading="paragraph"
        fontColor="lineGray1"
        allowFontScaling
        numberOfLines={isCut ? LINES : undefined}
        {...text}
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
            // The callback is told first, then the text opens and the button disappears with
            // isCut.
            onPressMore?.();
            setIsExpanded(true);
          }}
        >
          <HStack alignItems="center" gap={4}>
            <Typo size="sm" {...more}>
              더보기
            </Typo>
            <ThemedIcon color={more.fontColor} width={icon}>
              <ChevronDown />
            </ThemedIcon>
          </HStack>
        </Pressable>
      ) : null}
    </View>
  );
}
