import { Platform, type ViewStyle } from "react-native";

/** For what consists of its background: the system's contrast colours would make it vanish in browsers. */
export const keepsColors: ViewStyle =
  Platform.OS === "web" ? ({ forcedColorAdjust: "none" } as ViewStyle) : {};
