/*
 * Small text button for the logger headers; hitSlop extends the touch area by 8 on each side of
 * the short label.
 */
import { Pressable } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";

type Props = { label: string; color?: ColorToken; onPress: () => void };

export const LoggerAction = ({ label, color = "brand", onPress }: Props) => (
  <Pressable accessibilityRole="button" hitSlop={8} onPress={onPress}>
    <Typo size="xs" weight="medium" fontColor={color}>
      {label}
    </Typo>
  </Pressable>
);
