/*
 * Holds the measures of the subscribed series grid and derives from the window what depends on it:
 * the image width and the bottom padding.
 */
import { Platform } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import { getStoryImageSize } from "@/components/story/storyLayout";

export const COLUMN_COUNT = 3;
export const COLUMN_GAP = 8;
export const ROW_GAP = 16;
export const PADDING_HORIZONTAL = 16;
export const PADDING_VERTICAL = 20;
const PADDING_BOTTOM = 40;

/**
 * Needs the window frame and the safe area, so both follow when the window or its insets change.
 */
export function useSeriesGridLayout() {
  const width = Math.min(useWindowFrame().width, MAX_MOBILE_SCREEN_WIDTH);
  const { bottom } = useSafeAreaInsets();
  // At a width of 360: 360 - 32 - 16 = 312, so 104 per column.
  const room = width - 2 * PADDING_HORIZONTAL - COLUMN_GAP * (COLUMN_COUNT - 1);
  return {
    imageLength: getStoryImageSize(room / COLUMN_COUNT).imageWidth,
    paddingBottom: PADDING_BOTTOM + (Platform.OS === "ios" ? bottom : 0),
  };
}
