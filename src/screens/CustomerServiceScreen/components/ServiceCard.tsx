/*
 * Draws one pressable row with a title, a subtitle and an icon on a themed background. It keeps no
 * state and leaves the press to the caller's `onPress`.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = { title: string; subtitle: string; icon: ReactNode; onPress: () => void };

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 16, padding: 20, borderRadius: 12 },
});

/**
 * The background follows the theme, so it is merged in after the static style on each render.
 * `flex={1}` on the text column keeps the icon at the far edge when the texts are short.
 */
export function ServiceCard({ title, subtitle, icon, onPress }: Props) {
  const { colors } = useColors();
  return (
    <Pressable
      role="button"
      pressedEffect
      style={[styles.card, { backgroundColor: colors.accent }]}
      onPress={onPress}
    >
      <VStack flex={1} gap={6}>
        <Typo weight="semibold">{title}</Typo>
        <Typo size="sm" weight="medium" fontColor="lineGray1">
          {subtitle}
        </Typo>
      </VStack>
      <ThemedIcon color="lineGray3" width={32}>
        {icon}
      </ThemedIcon>
    </Pressable>
  );
}
