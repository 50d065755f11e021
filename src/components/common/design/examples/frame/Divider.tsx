/*
 * Draws a thin horizontal line in the frame's divider colour.
 */
import { View } from "react-native";
import { getFrameColors } from "./getFrameColors";

/**
 * Undefined opacity becomes 0.3, so callers may forward an unset value.
 */
type Props = { isDark: boolean; opacity?: number };

export const Divider = ({ isDark, opacity = 0.3 }: Props) => (
  <View style={{ height: 1, marginVertical: 32, opacity, backgroundColor: getFrameColors(isDark).divider }} />
);
