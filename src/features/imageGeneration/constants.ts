import { DEFAULT_COSTS } from "@/lib/prices";
import type { ImageRatio } from "./records";

/** Per image, until the price table has loaded. */
export const IMAGE_GENERATION_DEFAULT_PEBBIT_COST = DEFAULT_COSTS.imageGenerationCost;

export type ImageRatioOption = { label: string; value: ImageRatio; width: number; height: number };

const createRatio = (value: ImageRatio, width: number, height: number): ImageRatioOption => ({
  label: value,
  value,
  width,
  height,
});

/** `width` and `height`: the icon of each ratio. */
export const IMAGE_GENERATION_RATIO_OPTIONS: readonly ImageRatioOption[] = [
  createRatio("2:3", 14, 21),
  createRatio("1:1", 14, 14),
  createRatio("4:3", 19, 14),
  createRatio("3:4", 10, 14),
  createRatio("16:9", 25, 14),
  createRatio("9:16", 14, 25),
];

export const IMAGE_GENERATION_COUNT_OPTIONS = [1, 2, 3, 4].map((value) => ({ value, label: `${value}개` }));

/** Section heights in the options sheet. */
export const ORIGIN_IMAGE_VIEW_HEIGHT = 134;
export const IMAGE_RATIO_OPTIONS_HEIGHT = 105;
export const IMAGE_COUNT_OPTIONS_HEIGHT = 94;
export const IMAGE_COUNT_OPTION_ITEM_HEIGHT = 38;
