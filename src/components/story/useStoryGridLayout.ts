import { useMemo } from "react";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  MAX_MOBILE_SCREEN_WIDTH,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";
import { getStoryImageSize } from "./getStoryImageSize";

const FEWEST_COLUMNS = 3;
/** The widest window for each number of columns, from the fewest on. */
const LIMITS = [MAX_MOBILE_SCREEN_WIDTH, 568, 704, 840, 976, 1112, 1248, 1384];

export function resolveColumnCount(width: number): number {
  const step = LIMITS.findIndex((limit) => width <= limit);
  return FEWEST_COLUMNS + (step < 0 ? LIMITS.length : step);
}

export const computeImageWidth = (width: number, columnCount: number): number =>
  getStoryImageSize((width - 2 * PADDING_HORIZONTAL - SEPARATOR_WIDTH * (columnCount - 1)) / columnCount)
    .imageWidth;

export function getStoryGridLayout(width: number) {
  const columnCount = resolveColumnCount(width);
  return { columnCount, ...getStoryImageSize(computeImageWidth(width, columnCount)) };
}

/** The columns of a grid of stories. The same object while the window's width stays. */
export function useStoryGridLayout() {
  const { width } = useWindowFrame();
  return useMemo(() => getStoryGridLayout(width), [width]);
}
