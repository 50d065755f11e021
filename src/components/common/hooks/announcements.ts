import { useEffect, useRef } from "react";
import { Platform } from "react-native";
import { announce, prepareAnnouncements } from "@/platform/announce";

/** Announces a text that has just appeared. Only iOS needs it: elsewhere `aria-live` does it. */
export function useAnnouncement(text: string, isShown = true) {
  useEffect(() => {
    if (isShown && Platform.OS === "ios") announce(text);
  }, [text, isShown]);
}

/** Announces the result of a task once it has finished. */
export function useResultAnnouncement(isRunning: boolean, outcome: string | undefined) {
  const isAwaited = useRef(false);
  useEffect(() => {
    if (isRunning) {
      isAwaited.current = true;
      prepareAnnouncements();
    } else if (isAwaited.current && outcome) {
      isAwaited.current = false;
      announce(outcome);
    }
  }, [isRunning, outcome]);
}
