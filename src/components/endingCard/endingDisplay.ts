import type { EndingRarity } from "@/features/collectedEndings/records";
import { ENDING_EFFECT_URL } from "@/services/links/images";

// Times and sizes of the full-screen display of an ending.
export const FADE_DURATION = 300;
export const FLIP_DELAY = 2000;
export const LOTTIE_REMOVE_DELAY = 0;
export const PADDING_HORIZONTAL = 16;
export const GRADIENT_HEIGHT_RATIO = 68 / 203;
export const RARITY_WIDTH = 125;
export const RANK_WIDTH = 48;

const COLORS: Record<EndingRarity, [string, string]> = {
  R: ["#EB6E3C00", "#EB6E3C52"],
  SR: ["#5BAC9600", "#5BAC9666"],
  SSR: ["#78639A00", "#6333B080"],
};
const DEFAULT_COLORS: [string, string] = ["#89E1FF00", "#308EF380"];

/** Colours of the gradient behind a card, by rarity. */
export const getEndingGradientColors = (rarity?: EndingRarity | null): [string, string] =>
  (rarity && COLORS[rarity]) || DEFAULT_COLORS;

/** The animation that reveals a card, by rarity. */
export const getLottieUrl = (rarity?: EndingRarity | null) =>
  rarity === "SSR" ? ENDING_EFFECT_URL.SSR : ENDING_EFFECT_URL.COMMON;
