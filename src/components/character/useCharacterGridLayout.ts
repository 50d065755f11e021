import { useMemo } from "react";
import { PixelRatio } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  MAX_MOBILE_SCREEN_WIDTH,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";

type Measures = { screenWidth: number; columnCount: number; horizontalScroll?: boolean };

const FEWEST_COLUMNS = 2;
/** The widest window for each number of columns, from the fewest on. */
const LIMITS = [MAX_MOBILE_SCREEN_WIDTH, 568, 704, 840, 976, 1112, 1248, 1384, 1520];

export function resolveColumnCount(width: number): number {
  const step = LIMITS.findIndex((limit) => width <= limit);
  return FEWEST_COLUMNS + (step < 0 ? LIMITS.length : step);
}

export function computeImageWidth({ screenWidth, columnCount, horizontalScroll }: Measures): number {
  // On a phone a row shows two whole cards, as a grid does; wider ones let the next card peek in.
  if (!horizontalScroll || screenWidth <= MAX_MOBILE_SCREEN_WIDTH) {
    return (screenWidth - 2 * PADDING_HORIZONTAL - SEPARATOR_WIDTH * (columnCount - 1)) / columnCount;
  }
  const peek = Math.round((screenWidth * 2) / 75);
  return (screenWidth - PADDING_HORIZONTAL - SEPARATOR_WIDTH * columnCount - peek) / columnCount;
}

/** The columns of characters and their square pictures, for a grid or for a row that scrolls. */
export function useCharacterGridLayout({ horizontalScroll = false }: { horizontalScroll?: boolean } = {}) {
  const { width: screenWidth } = useWindowFrame();
  return useMemo(() => {
    const columnCount = resolveColumnCount(screenWidth);
    const side = PixelRatio.roundToNearestPixel(
      computeImageWidth({ screenWidth, columnCount, horizontalScroll }),
    );
    return { columnCount, imageWidth: side, imageHeight: side };
  }, [screenWidth, horizontalScroll]);
}
