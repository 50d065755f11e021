import type { RefObject } from "react";
import type { View } from "react-native";

export type PressTrigger = {
  isOpen: boolean;
  opens: "menu" | "dialog";
  disabled?: boolean;
  onPress?: () => void;
};

/** Phones have gestures for this. */
export function useWebPress(_view: RefObject<View | null>, _trigger: PressTrigger) {}
