/*
 * Makes the game stream wait on a promise from the moment its screen loses focus or the app goes
 * to the background until it is visible again.
 */
import { useEffect, useState } from "react";
import { AppState } from "react-native";
import type { GameStream } from "@/features/arpg/play/gameStream";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

/** Pauses the game's events while the screen or the app is in the background. */
export function usePauseInBackground(stream: GameStream) {
  const isFocused = useIsScreenFocused();
  // Only "background" counts as away, so the "inactive" state of iOS doesn't pause the stream.
  const [isActive, setIsActive] = useState(() => AppState.currentState !== "background");
  useEffect(() => {
    const subscription = AppState.addEventListener("change", (state) => setIsActive(state !== "background"));
    return () => subscription.remove();
  }, []);

  const isVisible = isFocused && isActive;
  useEffect(() => {
    if (isVisible) return;
    let resume = () => {};
    stream.pauseUntil(
      new Promise<void>((resolve) => {
        resume = resolve;
      }),
    );
    // Without this the promise would stay pending after an unmount or a change of stream.
    return () => resume();
  }, [stream, isVisible]);
}
