import { useSafeAreaInsets } from "react-native-safe-area-context";

const LEAST_DISTANCE = 16;

export function useSafeBottomInset() {
  return { bottom: Math.max(useSafeAreaInsets().bottom, LEAST_DISTANCE) };
}
