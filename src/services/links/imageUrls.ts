import type { ImageSet } from "@/lib/ImageSet";
import { parseUrl } from "@/lib/urls";
import { ENV } from "@/platform/env";
import { DEFAULT_CHARACTER_IMAGE_URL } from "./images";

type BlurOptions = { blur?: number; quality?: number; format?: string; width?: number };

const IMAGE_HOSTS = [ENV.IMAGE_URL, ENV.IMAGE_TRANSFORM_URL].map((url) => new URL(url).host);

/** URL of a blurred copy by the image service. Undefined for images of other hosts. */
export function getBlurImageUrlFromString(url: string, options?: BlurOptions): string | undefined {
  const { host = "", pathname } = parseUrl(url) ?? {};
  if (!IMAGE_HOSTS.includes(host)) return undefined;
  const { blur = 40, quality = 90, format = "auto", width } = options ?? {};
  const settings = [`blur=${blur}`, `quality=${quality}`, `format=${format}`, width && `width=${width}`];
  return `${ENV.IMAGE_TRANSFORM_URL}/cdn-cgi/image/${settings.filter(Boolean).join(",")}${pathname}`;
}

/** Falls back to the default image. */
export function getBlurImageUrl(imageSet?: ImageSet | null, options?: BlurOptions): string {
  const url = imageSet?.w200 ?? imageSet?.w600 ?? imageSet?.origin;
  return (url && getBlurImageUrlFromString(url, options)) || DEFAULT_CHARACTER_IMAGE_URL;
}

/** URL of a smaller copy. `side` is in points. */
export const getScaledImageUrl = (url: string, side: number) =>
  getBlurImageUrlFromString(url, { blur: 0, width: Math.round(side * 3) }) ?? url;

/** Resolves an image in user content. Only web URLs and paths of our CDN are allowed. */
export function resolveImageUrl(uri: string): string | undefined {
  if (/^https?:\/\//i.test(uri)) return uri;
  return uri.startsWith("/cdn/") ? ENV.API_GATEWAY_URL + uri : undefined;
}

type ProfileImageOptions = { profileImage?: ImageSet | null; useGif?: boolean };

export function getProfileImageUrl({ profileImage, useGif = true }: ProfileImageOptions): string {
  const animated = useGif ? profileImage?.gif600 || profileImage?.gif : undefined;
  return (
    animated ||
    profileImage?.w600 ||
    profileImage?.w200 ||
    profileImage?.origin ||
    DEFAULT_CHARACTER_IMAGE_URL
  );
}

const IMAGE_BASE = `${ENV.IMAGE_URL}/`;

/** Images that users choose are only loaded from our host. Other hosts could track who views them. */
export function isFirstPartyImageUrl(url: string | undefined): url is string {
  const { origin, pathname } = parseUrl(url ?? "") ?? {};
  return (
    pathname !== undefined && !/%2e|%2f|%5c/i.test(pathname) && `${origin}${pathname}`.startsWith(IMAGE_BASE)
  );
}
