/*
 * Holds the game stream with a promise while the screen is unfocused or the app is in the
 * background, and resolves it when both are over.
 */
import { useEffect, useState } from "react";
import { AppState } from "react-native";
import type { GameStream } from "@/features/arpg/play/gameStream";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

/** No dice fall under another screen or in an app that nobody looks at: they wait. */
export function useHoldWhileUnseen(stream: GameStream) {
  const isFocused = useIsScreenFocused();
  const [isActive, setIsActive] = useState(() => AppState.currentState !== "background");
  useEffect(() => {
    const subscription = AppState.addEventListener("change", (state) => setIsActive(state !== "background"));
    return () => subscription.remove();
  }, []);

  const isSeen = isFocused && isActive;
  useEffect(() => {
    if (isSeen) return;
    // The promise executor runs synchronously, so this holds the real resolver before any cleanup
    // can call it.
    let release = () => {};
    stream.pauseUntil(
      new Promise<void>((resolve) => {
        release = resolve;
      }),
    );
    // Runs on unmount and on a new stream too, so no hold outlasts this hook.
    return () => release();
  }, [stream, isSeen]);
}
