/*
 * Wraps a `Pressable` into a circle of a given size and colour with an accessible label. The
 * caller supplies the content and the press handler.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { PressableProps } from "@/components/common/design/Pressable";
import { Pressable } from "@/components/common/design/Pressable";
import { keepsColors } from "@/components/common/design/utils/colors";

type Props = Pick<PressableProps, "shadow"> & {
  label: string;
  size: number;
  color: string;
  borderColor?: string;
  isDisabled?: boolean;
  onPress: () => void;
  children: ReactNode;
};

/**
 * The radius exceeds half of the sizes in use, which makes the square a circle.
 */
const styles = StyleSheet.create({
  button: { alignItems: "center", justifyContent: "center", borderRadius: 999 },
});

/** The round buttons of the chat inputs. */
export function RoundButton({
  label,
  size,
  color,
  borderColor,
  isDisabled = false,
  children,
  ...props
}: Props) {
  // Fixed props follow the spread and therefore win. A disabled button stays at 0.5 opacity
  // whatever `pressed` says; the border appears only when a colour is given.
  return (
    <Pressable
      {...props}
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={isDisabled}
      hitSlop={6}
      style={({ pressed }) => [
        styles.button,
        keepsColors,
        { width: size, height: size, backgroundColor: color, opacity: isDisabled ? 0.5 : pressed ? 0.8 : 1 },
        borderColor !== undefined && { borderWidth: 1, borderColor },
      ]}
    >
      {children}
    </Pressable>
  );
}
