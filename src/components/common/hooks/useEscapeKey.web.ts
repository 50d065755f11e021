import { useEffect, useEffectEvent } from "react";

/** Calls `onPress` unless something above the screen took the key, or it ends the composing of a syllable. */
export function useEscapeKey(onPress: () => void) {
  const press = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === "Escape" && !event.isComposing && !event.defaultPrevented) onPress();
  });
  useEffect(() => {
    const onKeyDown = (event: KeyboardEvent) => press(event);
    // On the way down: text fields keep their keys to themselves.
    document.addEventListener("keydown", onKeyDown, { capture: true });
    return () => document.removeEventListener("keydown", onKeyDown, { capture: true });
  }, []);
}
