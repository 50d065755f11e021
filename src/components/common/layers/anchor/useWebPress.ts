import type { RefObject } from "react";
import type { View } from "react-native";

export type PressTrigger = {
  isOpen: boolean;
  opens: "menu" | "dialog";
  disabled?: boolean;
  onPress?: () => void;
};

/** Native triggers use gestures. */
export function useWebPress(_view: RefObject<View | null>, _trigger: PressTrigger) {}
