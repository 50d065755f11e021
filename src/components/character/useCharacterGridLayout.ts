import { useMemo } from "react";
import { PixelRatio } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  MAX_MOBILE_SCREEN_WIDTH,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";

type Measures = { screenWidth: number; columnCount: number; horizontalScroll?: boolean };

const MIN_COLUMNS = 2;
/** Maximum window width for each number of columns, starting with `MIN_COLUMNS`. */
const BREAKPOINTS = [MAX_MOBILE_SCREEN_WIDTH, 568, 704, 840, 976, 1112, 1248, 1384, 1520];

export function resolveColumnCount(width: number): number {
  const step = BREAKPOINTS.findIndex((limit) => width <= limit);
  return MIN_COLUMNS + (step < 0 ? BREAKPOINTS.length : step);
}

export function computeImageWidth({ screenWidth, columnCount, horizontalScroll }: Measures): number {
  // Phones show whole cards. Wider windows show a part of the next one.
  if (!horizontalScroll || screenWidth <= MAX_MOBILE_SCREEN_WIDTH) {
    return (screenWidth - 2 * PADDING_HORIZONTAL - SEPARATOR_WIDTH * (columnCount - 1)) / columnCount;
  }
  const peek = Math.round((screenWidth * 2) / 75);
  return (screenWidth - PADDING_HORIZONTAL - SEPARATOR_WIDTH * columnCount - peek) / columnCount;
}

/** Column count and image size of character grids and rows. */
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
