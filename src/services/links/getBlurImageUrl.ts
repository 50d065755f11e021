import type { ImageSet } from "@/lib/ImageSet";
import { parseUrl } from "@/lib/parseUrl";
import { ENV } from "@/platform/env";
import { DEFAULT_CHARACTER_IMAGE_URL } from "./images";

type BlurOptions = { blur?: number; quality?: number; format?: string; width?: number };

const IMAGE_HOSTS = [ENV.IMAGE_URL, ENV.IMAGE_TRANSFORM_URL].map((url) => new URL(url).host);

/** The blurred copy that the image service makes; nothing for a picture that isn't ours. */
export function getBlurImageUrlFromString(url: string, options?: BlurOptions): string | undefined {
  const { host = "", pathname } = parseUrl(url) ?? {};
  if (!IMAGE_HOSTS.includes(host)) return undefined;
  const { blur = 40, quality = 90, format = "auto", width } = options ?? {};
  const settings = [`blur=${blur}`, `quality=${quality}`, `format=${format}`, width && `width=${width}`];
  return `${ENV.IMAGE_TRANSFORM_URL}/cdn-cgi/image/${settings.filter(Boolean).join(",")}${pathname}`;
}

/** Gives the default picture where a set has none of ours. */
export function getBlurImageUrl(imageSet?: ImageSet | null, options?: BlurOptions): string {
  const url = imageSet?.w200 ?? imageSet?.w600 ?? imageSet?.origin;
  return (url && getBlurImageUrlFromString(url, options)) || DEFAULT_CHARACTER_IMAGE_URL;
}

/** A copy for places much smaller than the picture. */
export const getScaledImageUrl = (url: string, side: number) =>
  getBlurImageUrlFromString(url, { blur: 0, width: Math.round(side * 3) }) ?? url;
