import { useState } from "react";
import { FadeIn, FadeOut } from "react-native-reanimated";

const DURATION_MS = 350;

type Options = { isCollectedEnding: boolean; isLegacy?: boolean; paramInitialIndex?: number };

/** One card at a time, or all at once: the two views fade into each other. */
export function useViewTransition({ isCollectedEnding, isLegacy = false, paramInitialIndex = 0 }: Options) {
  const [focusedIndex, setFocusedIndex] = useState(paramInitialIndex);
  const [view, setView] = useState<"carousel" | "grid">();
  const showCarousel = !isCollectedEnding || view !== "grid";
  return {
    showCarousel,
    showGradient: showCarousel && !isLegacy,
    focusedIndex,
    handleCarouselSnap: setFocusedIndex,
    handlePressGridIcon: () => setView("grid"),
    handlePressGridItem(index: number) {
      setFocusedIndex(index);
      setView("carousel");
    },
    fade: {
      // The first view is there at once.
      entering: view && FadeIn.duration(DURATION_MS),
      exiting: FadeOut.duration(DURATION_MS),
    },
  };
}
