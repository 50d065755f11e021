import { parseUrl } from "@/lib/parseUrl";
import { ENV } from "@/platform/env";

let moved: string | undefined;

/** Where the sign-in pages stand: at `address`, when the operators have moved them, for the rest of the run. */
export function resolveSignInBase(address?: string): string {
  if (!moved && address) {
    const url = parseUrl(address, ENV.SSO_WEBVIEW_URL);
    const isSafe = url?.protocol === "https:" || url?.origin === new URL(ENV.SSO_WEBVIEW_URL).origin;
    if (url && isSafe) moved = url.href.replace(/\/$/, "");
  }
  return moved ?? ENV.SSO_WEBVIEW_URL;
}

/** The only pages that may open or end a session. */
export function isSignInPage(address: string): boolean {
  const origin = parseUrl(address)?.origin;
  return [resolveSignInBase(), ENV.AUTH_API_URL].some((page) => parseUrl(page)?.origin === origin);
}
