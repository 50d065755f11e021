import { useEffect } from "react";
import { Platform } from "react-native";
import { announce } from "@/platform/announce";

/** Reads a text out that has just appeared. Only iPhones need it: elsewhere `aria-live` does so. */
export function useAnnouncement(text: string, isShown = true) {
  useEffect(() => {
    if (isShown && Platform.OS === "ios") announce(text);
  }, [text, isShown]);
}
