import { useEffect } from "react";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { watchKeyboard } from "@/platform/keyboard/watchKeyboard";

/** How much of the page the keyboard covers. */
export function useKeyboardCover() {
  const cover = useSharedValue(0);
  useEffect(() => watchKeyboard(({ height }) => cover.set(withTiming(height, { duration: 150 }))), [cover]);
  return cover;
}
