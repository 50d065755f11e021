import { parseUrl } from "@/lib/parseUrl";
import { ENV } from "@/platform/env";
import { resolveSignInBase } from "./signInPages";

const SITES = [ENV.SSO_WEBVIEW_URL, ENV.WEBVIEW_URL, ENV.PRODUCT_WEB_URL];

/** The pages that are given the session. Plain http is for the local backend, which the build names itself. */
export function isMakersPage(address: string): boolean {
  const url = parseUrl(address);
  if (!url) return false;
  if (SITES.some((site) => new URL(site).origin === url.origin)) return true;
  const { hostname, protocol, origin } = url;
  const isOwnHost = hostname === ENV.WEBVIEW_DOMAIN || hostname.endsWith(`.${ENV.WEBVIEW_DOMAIN}`);
  return protocol === "https:" && (isOwnHost || origin === parseUrl(resolveSignInBase())?.origin);
}
