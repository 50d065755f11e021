/*
 * Draws a bordered icon button in the theme's colours. The icon comes in as the child and has no
 * text beside it, so label is what names the button to screen readers.
 */
import type { ReactElement, ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/**
 * With an icon 24 wide, padding and border add 12 on each side, which makes the button 48 wide.
 */
const styles = StyleSheet.create({ button: { padding: 11, borderRadius: 10, borderWidth: 1 } });

type Props = { label: string; onPress: () => void; disabled?: boolean; children: ReactElement & ReactNode };

/** One of the icons beside the button that makes a card. */
export function SquareButton({ label, onPress, disabled = false, children }: Props) {
  const { colors } = useColors();
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      pressedEffect
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.button,
        { backgroundColor: colors.accent, borderColor: colors.border, opacity: disabled ? 0.5 : 1 },
      ]}
    >
      <ThemedIcon width={24}>{children}</ThemedIcon>
    </Pressable>
  );
}
