/*
 * Works out cover sizes and column counts from the window's width. Rows and lists divide the width
 * by three, or use a fixed tablet size from the mobile limit up. Grids pick a column count first
 * and then divide what padding and gaps leave. The hooks memoise the result, so consumers get the
 * same object until the width or an option changes.
 */
import { useMemo } from "react";
import { PixelRatio } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  MAX_MOBILE_SCREEN_WIDTH,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
  STORY_INFO_TABLET_IMAGE_HEIGHT,
  STORY_INFO_TABLET_IMAGE_WIDTH,
} from "@/components/common/layouts/measures";

export type StoryImageSize = { imageWidth: number; imageHeight: number };

/** Rounds a 2:3 cover to whole pixels. */
export function getStoryImageSize(width: number): StoryImageSize {
  // The height comes from the rounded width, not the raw one. At a pixel ratio of 2, a width of
  // 100.3 becomes 100.5, and 150.75 becomes a height of 151.
  const imageWidth = PixelRatio.roundToNearestPixel(width);
  return { imageWidth, imageHeight: PixelRatio.roundToNearestPixel(imageWidth * 1.5) };
}

type Options = { horizontalScroll?: boolean; forceWidth?: number };

const TABLET: StoryImageSize = {
  imageWidth: STORY_INFO_TABLET_IMAGE_WIDTH,
  imageHeight: STORY_INFO_TABLET_IMAGE_HEIGHT,
};

/**
 * At a width of 375, a scrolling row keeps Math.round(750 / 75) = 10 for the fourth card, besides
 * one padding and three gaps. Without scrolling, three full covers share what two paddings and two
 * gaps leave.
 */
export function getRowImageSize(width: number, { horizontalScroll, forceWidth }: Options = {}) {
  // Comes first, so from this width up both options are ignored, `forceWidth` included.
  if (width >= MAX_MOBILE_SCREEN_WIDTH) return TABLET;
  // Rows show a part of the fourth card.
  const rest = horizontalScroll
    ? PADDING_HORIZONTAL + 3 * SEPARATOR_WIDTH + Math.round((width * 2) / 75)
    : 2 * PADDING_HORIZONTAL + 2 * SEPARATOR_WIDTH;
  return getStoryImageSize(forceWidth ?? (width - rest) / 3);
}

/** Cover size in rows and lists. */
export function useGetStoryImageSize({ horizontalScroll = false, forceWidth }: Options = {}) {
  const { width } = useWindowFrame();
  return useMemo(
    () => getRowImageSize(width, { horizontalScroll, forceWidth }),
    [width, horizontalScroll, forceWidth],
  );
}

const MIN_COLUMNS = 3;
/** Maximum window width for each number of columns, starting with `MIN_COLUMNS`. */
const BREAKPOINTS = [MAX_MOBILE_SCREEN_WIDTH, 568, 704, 840, 976, 1112, 1248, 1384];

/**
 * The first limit that holds the width wins, so the limits must stay in ascending order. With a
 * mobile limit below 568, a width of 600 stops at 704, index 2, and gets 5 columns. Past the last
 * limit `findIndex` gives -1 and the count is 3 + 8 = 11.
 */
export function resolveColumnCount(width: number): number {
  const step = BREAKPOINTS.findIndex((limit) => width <= limit);
  return MIN_COLUMNS + (step < 0 ? BREAKPOINTS.length : step);
}

/**
 * Columns have one gap fewer than their number: 4 columns take off 3 separators and both side
 * paddings before the division.
 */
export const computeImageWidth = (width: number, columnCount: number): number =>
  getStoryImageSize((width - 2 * PADDING_HORIZONTAL - SEPARATOR_WIDTH * (columnCount - 1)) / columnCount)
    .imageWidth;

export function getStoryGridLayout(width: number) {
  const columnCount = resolveColumnCount(width);
  return { columnCount, ...getStoryImageSize(computeImageWidth(width, columnCount)) };
}

/** Column count and cover size of story grids. */
export function useStoryGridLayout() {
  const { width } = useWindowFrame();
  return useMemo(() => getStoryGridLayout(width), [width]);
}
