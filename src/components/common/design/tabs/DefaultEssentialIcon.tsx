/*
 * Draws a small round dot for a tab, in the destructive colour when focused and in the given
 * unfocused colour otherwise.
 */
import { View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";

export type EssentialIconProps = { focused: boolean; unfocusedColor: string };

export function DefaultEssentialIcon({ focused, unfocusedColor }: EssentialIconProps) {
  const { colors } = useColors();
  const backgroundColor = focused ? colors.destructive : unfocusedColor;
  return <View style={{ width: 6, height: 6, borderRadius: 3, backgroundColor }} />;
}
