import { getBlurImageUrlFromString } from "@/services/links/getBlurImageUrl";

/** A copy for places much smaller than the picture. */
export const getScaledImageUrl = (url: string, side: number) =>
  getBlurImageUrlFromString(url, { blur: 0, width: Math.round(side * 3) }) ?? url;
