import { useEffect } from "react";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { watchKeyboard } from "@/platform/keyboard/watchKeyboard";

const LIFTING_MS = 150;

/** How much of the page the keyboard covers. */
export function useKeyboardCover() {
  const cover = useSharedValue(0);
  useEffect(() => {
    let reveal: ReturnType<typeof setTimeout> | undefined;
    const stop = watchKeyboard(({ height }) => {
      cover.set(withTiming(height, { duration: LIFTING_MS }));
      if (height === 0) return;
      // The sheet makes room itself: the browser must not push the page up as well.
      window.scrollTo(0, 0);
      reveal = setTimeout(() => document.activeElement?.scrollIntoView({ block: "nearest" }), LIFTING_MS * 2);
    });
    return () => {
      stop();
      clearTimeout(reveal);
    };
  }, [cover]);
  return cover;
}
