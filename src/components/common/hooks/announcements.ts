import { useEffect, useRef } from "react";
import { Platform } from "react-native";
import { announce, prepareAnnouncements } from "@/platform/announce";

/** Reads a text out that has just appeared. Only iPhones need it: elsewhere `aria-live` does so. */
export function useAnnouncement(text: string, isShown = true) {
  useEffect(() => {
    if (isShown && Platform.OS === "ios") announce(text);
  }, [text, isShown]);
}

/** Reads out how something ended that was being waited for. */
export function useOutcomeAnnouncement(isRunning: boolean, outcome: string | undefined) {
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
