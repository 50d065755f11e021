import { useEffect } from "react";
import { AccessibilityInfo, Platform } from "react-native";

/** Reads a text out that has just appeared. Only iPhones need it: elsewhere `aria-live` does so. */
export function useAnnouncement(text: string, isShown = true) {
  useEffect(() => {
    if (!isShown || Platform.OS !== "ios") return;
    // After what VoiceOver is saying about the button just pressed.
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text, isShown]);
}
