/*
 * Draws the bordered icon button that the floating chat controls share, coloured from the theme's
 * popover and border colours.
 */
import type { ReactElement, ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = {
  /**
   * Read out by screen readers; the button shows no text, so this is its only name.
   */
  label: string;
  icon: ReactElement;
  iconSize?: number;
  /**
   * Children come after the icon and inside the padding, so a badge has to be positioned
   * absolutely to leave the button's size alone.
   */
  onPress: () => void;
  /** Drawn over the icon. */
  children?: ReactNode;
};

const styles = StyleSheet.create({ button: { padding: 8, borderRadius: 18, borderWidth: 1 } });

/** A round button over a chat. */
export function FloatingButton({ label, icon, iconSize = 20, onPress, children }: Props) {
  const { colors } = useColors();
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      pressedEffect
      shadow="shadow-sm"
      onPress={onPress}
      style={[styles.button, { backgroundColor: colors.popover, borderColor: colors.border }]}
    >
      <ThemedIcon width={iconSize}>{icon}</ThemedIcon>
      {children}
    </Pressable>
  );
}
