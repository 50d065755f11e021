import type { RefObject } from "react";
import type { View } from "react-native";

export type CarouselFocus = {
  frame: RefObject<View | null>;
  /** Index of the visible page. */
  current: number;
  count: number;
  onStep: (step: 1 | -1) => void;
};

/** Native carousels hide the other pages by `aria-hidden`. */
export const useCarouselFocus = (_carousel: CarouselFocus): boolean => false;
