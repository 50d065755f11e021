import type { ImageSet } from "@/lib/ImageSet";
import { parseUrl } from "@/lib/urls";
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

/** Texts come from anywhere: only pictures of the web are shown, and our own given by path. */
export function resolveImageUrl(uri: string): string | undefined {
  if (/^https?:\/\//i.test(uri)) return uri;
  return uri.startsWith("/cdn/") ? ENV.API_GATEWAY_URL + uri : undefined;
}

type Options = { profileImage?: ImageSet | null; useGif?: boolean };

export function getProfileImageUrl({ profileImage, useGif = true }: Options): string {
  const animated = useGif ? profileImage?.gif600 || profileImage?.gif : undefined;
  return (
    animated ||
    profileImage?.w600 ||
    profileImage?.w200 ||
    profileImage?.origin ||
    DEFAULT_CHARACTER_IMAGE_URL
  );
}

const IMAGES = `${ENV.IMAGE_URL}/`;

/**
 * Whether a picture lies on our own image host. Of what strangers write or choose only these are loaded: any other
 * host would learn who reads it, and when.
 */
export function isFirstPartyImageUrl(address: string | undefined): address is string {
  const { origin, pathname } = parseUrl(address ?? "") ?? {};
  return (
    pathname !== undefined && !/%2e|%2f|%5c/i.test(pathname) && `${origin}${pathname}`.startsWith(IMAGES)
  );
}
