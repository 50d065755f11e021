import { useEffect } from "react";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { watchKeyboard } from "@/platform/keyboard";

const LIFTING_MS = 150;

/** Height of the keyboard. */
export function useKeyboardCover() {
  const cover = useSharedValue(0);
  useEffect(() => {
    let reveal: ReturnType<typeof setTimeout> | undefined;
    const stop = watchKeyboard(({ height }) => {
      cover.set(withTiming(height, { duration: LIFTING_MS }));
      if (height === 0) return;
      // Reverts the browser's own scrolling: the sheet moves above the keyboard itself.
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
