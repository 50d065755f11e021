import { useMemo } from "react";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  MAX_MOBILE_SCREEN_WIDTH,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
  STORY_INFO_TABLET_IMAGE_HEIGHT,
  STORY_INFO_TABLET_IMAGE_WIDTH,
} from "@/components/common/layouts/measures";
import { getStoryImageSize, type StoryImageSize } from "./getStoryImageSize";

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
