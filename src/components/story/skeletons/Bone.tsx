/*
 * Draws a plain rectangle in the theme's accent colour, from which the card skeleton builds its
 * cover and text lines.
 */
import { type DimensionValue, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";

type Props = { width: DimensionValue; height: number; radius?: number };

/** One still block of a placeholder. */
export const Bone = ({ width, height, radius }: Props) => (
  <View style={{ width, height, borderRadius: radius, backgroundColor: useColors().colors.accent }} />
);
