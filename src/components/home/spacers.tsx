/*
 * Provides two plain blocks for vertical layout, one coloured and one without a colour of its own.
 */
import type { DimensionValue } from "react-native";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { View } from "@/components/common/design/View";

type DividerProps = { color?: ColorToken; height?: number; mt?: number; mb?: number };

/** Full-width line between parts of a screen. */
export const Divider = ({ color = "border", height = 1, mt, mb }: DividerProps) => (
  <View width="100%" height={height} bg={color} mt={mt} mb={mb} />
);

type EmptyBlockProps = { width?: DimensionValue; height?: DimensionValue };

/**
 * Both sides default to 100% of the parent, so a caller wanting a gap passes a height, such as 12.
 */
export const EmptyBlock = ({ width = "100%", height = "100%" }: EmptyBlockProps) => (
  <View width={width} height={height} />
);
