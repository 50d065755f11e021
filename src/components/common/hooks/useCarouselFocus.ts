import type { RefObject } from "react";
import type { View } from "react-native";

export type CarouselFocus = {
  frame: RefObject<View | null>;
  /** The page in the window. */
  current: number;
  count: number;
  onStep: (step: 1 | -1) => void;
};

/** Whether somebody is in the carousel with a keyboard. Phones hide the other pages by `aria-hidden` alone. */
export const useCarouselFocus = (_carousel: CarouselFocus): boolean => false;
