import { AccessibilityInfo } from "react-native";

/** Queues a text for the screen reader. */
export function announce(text: string) {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/** Only needed in browsers. */
export function prepareAnnouncements() {}
