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

/** A cover of 2 : 3 whose edges fall on whole pixels. */
export function getStoryImageSize(width: number): StoryImageSize {
  const imageWidth = PixelRatio.roundToNearestPixel(width);
  return { imageWidth, imageHeight: PixelRatio.roundToNearestPixel(imageWidth * 1.5) };
}

type Options = { horizontalScroll?: boolean; forceWidth?: number };

const TABLET: StoryImageSize = {
  imageWidth: STORY_INFO_TABLET_IMAGE_WIDTH,
  imageHeight: STORY_INFO_TABLET_IMAGE_HEIGHT,
};

export function getRowImageSize(width: number, { horizontalScroll, forceWidth }: Options = {}) {
  if (width >= MAX_MOBILE_SCREEN_WIDTH) return TABLET;
  // In a row the fourth card peeks in.
  const rest = horizontalScroll
    ? PADDING_HORIZONTAL + 3 * SEPARATOR_WIDTH + Math.round((width * 2) / 75)
    : 2 * PADDING_HORIZONTAL + 2 * SEPARATOR_WIDTH;
  return getStoryImageSize(forceWidth ?? (width - rest) / 3);
}

/** The size of a story's cover in rows and lists. The same object while the window's width stays. */
export function useGetStoryImageSize({ horizontalScroll = false, forceWidth }: Options = {}) {
  const { width } = useWindowFrame();
  return useMemo(
    () => getRowImageSize(width, { horizontalScroll, forceWidth }),
    [width, horizontalScroll, forceWidth],
  );
}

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
