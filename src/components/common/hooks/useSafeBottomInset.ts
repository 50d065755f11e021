import { useSafeAreaInsets } from "react-native-safe-area-context";

const LEAST_DISTANCE = 16;

/** How far content at the bottom edge of the screen stays away from it. */
export function useSafeBottomInset() {
  return { bottom: Math.max(useSafeAreaInsets().bottom, LEAST_DISTANCE) };
}
