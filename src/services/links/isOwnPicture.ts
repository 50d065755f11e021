import { parseUrl } from "@/lib/parseUrl";
import { ENV } from "@/platform/env";

const IMAGES = `${ENV.IMAGE_URL}/`;

/**
 * Whether a picture lies on our own image host. Of what strangers write or choose only these are loaded: any other
 * host would learn who reads it, and when.
 */
export function isOwnPicture(address: string | undefined): address is string {
  const { origin, pathname } = parseUrl(address ?? "") ?? {};
  return (
    pathname !== undefined && !/%2e|%2f|%5c/i.test(pathname) && `${origin}${pathname}`.startsWith(IMAGES)
  );
}
