import type { ViewStyle } from "react-native";
import {
  MAX_MOBILE_SCREEN_WIDTH,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";
import type { StoryImageSize } from "@/components/story/getStoryImageSize";

export type GridColumns = StoryImageSize & { columnCount: number };

/** A grid fills a phone's width, and stands in the middle of a wider window. */
export const getGridFrame = (width: number, { columnCount, imageWidth }: GridColumns): ViewStyle =>
  width > MAX_MOBILE_SCREEN_WIDTH
    ? {
        width: imageWidth * columnCount + SEPARATOR_WIDTH * (columnCount - 1),
        marginLeft: "auto",
        marginRight: "auto",
      }
    : { width, paddingLeft: PADDING_HORIZONTAL, paddingRight: PADDING_HORIZONTAL };
