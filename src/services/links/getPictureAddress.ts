import { ENV } from "@/platform/env";

/** Texts come from anywhere: only pictures of the web are shown, and our own given by path. */
export function getPictureAddress(uri: string): string | undefined {
  if (/^https?:\/\//i.test(uri)) return uri;
  return uri.startsWith("/cdn/") ? ENV.API_GATEWAY_URL + uri : undefined;
}
