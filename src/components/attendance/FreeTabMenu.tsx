/*
 * Draws one pressable row that leads to another page: a round icon, a small label above a two-tone
 * sentence, and a chevron. It keeps no state and does no navigation itself; the caller supplies
 * the icon and decides in `onPress` what happens. Colours that depend on the theme are read at
 * render time and merged over the static styles.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getFaceStyle } from "@/platform/getFaceStyle";

/**
 * `text` and `coloredText` are two halves of one sentence; the row puts the space between them, so
 * neither needs its own.
 */
type Props = { label: string; text: string; coloredText: string; icon: ReactNode; onPress: () => void };

/**
 * A radius of 24 is half of the 48 side, which makes the icon box a circle, and `overflow` cuts
 * its content to that shape.
 */
const styles = StyleSheet.create({
  icon: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
  },
  line: { ...getFaceStyle("Pretendard-SemiBold"), fontSize: 15, lineHeight: 22.5 },
});

/** One way to earn pebbits that has a page of its own. */
export function FreeTabMenu({ label, text, coloredText, icon, onPress }: Props) {
  // Theme colours come from a hook, so they can't live in the static style sheet and are applied
  // inline.
  const { colors } = useColors();
  return (
    <HStack.Pressable
      role="link"
      aria-label={`${label}: ${text} ${coloredText}`}
      alignItems="center"
      gap={16}
      pv={12}
      borderRadius={12}
      onPress={onPress}
    >
      <View style={[styles.icon, { backgroundColor: colors.secondary }]}>{icon}</View>
      <VStack flex={1} gap={4}>
        <Typo size="xs" weight="medium" fontColor="lineGray2">
          {label}
        </Typo>
        <Text allowFontScaling={false} style={[styles.line, { color: colors.secondaryForeground }]}>
          {`${text} `}
          <Text style={{ color: colors.brand }}>{coloredText}</Text>
        </Text>
      </VStack>
      <ThemedIcon width={16} color="lineGray1">
        <ChevronRight />
      </ThemedIcon>
    </HStack.Pressable>
  );
}
