import { AccessibilityInfo } from "react-native";

/** Reads a text out, after what the screen reader is saying. */
export function announce(text: string) {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/** Phones need no place for what they read out. */
export function prepareAnnouncements() {}
