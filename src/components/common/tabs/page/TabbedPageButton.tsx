import type { ComponentType } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = { icon: ComponentType; accessibilityLabel: string; onPress: () => void };

const SIDE = 52;

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: 20,
    bottom: 8,
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});

/** Floats over a tab of `TabbedPage` while that is in front. */
export function TabbedPageButton({ icon: Icon, ...props }: Props) {
  const { colors } = useColors();
  return (
    <Pressable
      {...props}
      role="button"
      pressedEffect
      style={[styles.button, { backgroundColor: colors.primary }]}
    >
      <ThemedIcon width={28} color="card">
        <Icon />
      </ThemedIcon>
    </Pressable>
  );
}
