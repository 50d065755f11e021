/*
 * Holds the sizes, platform switches and flex styles that the layouts share, and a hook for the
 * bottom inset.
 */
import { Platform, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

export const TOP_NAVIGATION_HEIGHT = 56;
/**
 * Chosen once, when the module loads: iOS adds padding under the content, other platforms shrink
 * the view's height.
 */
export const KEYBOARD_AVOIDING_VIEW_BEHAVIOR = Platform.OS === "ios" ? "padding" : "height";
export const BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM = Platform.OS === "android" ? 20 : 0;
export const BOTTOM_SHEET_PADDING_TOP = 32;

export const hitSlop = { small: 8, medium: 12, large: 16 } as const;

export const layout = StyleSheet.create({
  absoluteFill: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 },
  absoluteTopLeft: { position: "absolute", top: 0, left: 0 },
  absoluteTopRight: { position: "absolute", top: 0, right: 0 },
  absoluteBottomLeft: { position: "absolute", bottom: 0, left: 0 },
  absoluteBottomRight: { position: "absolute", bottom: 0, right: 0 },
  flex: { flex: 1 },
  flexAlignCenter: { alignItems: "center" },
  flexBetween: { justifyContent: "space-between" },
  flexCenter: { flex: 1, alignItems: "center", justifyContent: "center" },
  flexJustifyCenter: { justifyContent: "center" },
  flexRow: { flexDirection: "row" },
  flexRowBetween: { flexDirection: "row", justifyContent: "space-between" },
  flexRowCenter: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
});

const MIN_BOTTOM_INSET = 16;

/**
 * Keeps content off the screen's edge on devices without a bottom inset: 0 becomes 16, while 34
 * stays 34. It's a hook, so call it during render.
 */
export function useSafeBottomInset() {
  return { bottom: Math.max(useSafeAreaInsets().bottom, MIN_BOTTOM_INSET) };
}
