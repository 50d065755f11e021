import { type DimensionValue, View as ReactNativeView } from "react-native";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { View } from "@/components/common/design/View";

type DividerProps = { color?: ColorToken; height?: number; mt?: number; mb?: number };

/** A bar across the screen between two parts of it. */
export const Divider = ({ color = "border", height = 1, mt, mb }: DividerProps) => (
  <View width="100%" height={height} bg={color} mt={mt} mb={mb} />
);

type EmptyBlockProps = { width?: DimensionValue; height?: DimensionValue };

/** Keeps a place free. */
export const EmptyBlock = ({ width = "100%", height = "100%" }: EmptyBlockProps) => (
  <ReactNativeView style={{ width, height }} />
);
