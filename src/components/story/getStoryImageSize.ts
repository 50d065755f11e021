import { PixelRatio } from "react-native";

export type StoryImageSize = { imageWidth: number; imageHeight: number };

/** A cover of 2 : 3 whose edges fall on whole pixels. */
export function getStoryImageSize(width: number): StoryImageSize {
  const imageWidth = PixelRatio.roundToNearestPixel(width);
  return { imageWidth, imageHeight: PixelRatio.roundToNearestPixel(imageWidth * 1.5) };
}
