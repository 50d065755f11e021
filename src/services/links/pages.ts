import { parseUrl } from "@/lib/urls";
import { ENV } from "@/platform/env";

export const POLICY_LINKS = {
  MARKETING: `${ENV.SSO_WEBVIEW_URL}/policy/marketing`,
  PRIVACY_POLICY: `${ENV.SSO_WEBVIEW_URL}/policy/privacy`,
  SERVICE_TERMS: `${ENV.SSO_WEBVIEW_URL}/policy/service`,
  YOUTH_POLICY: `${ENV.SSO_WEBVIEW_URL}/policy/youth`,
} as const;

const helpCentre = `${ENV.WEBVIEW_URL}/help`;

/** Who sends marketing pushes, in receipts. */
export const COMPANY_NAME = "주식회사 타비오";

export const COMPANY_LINKS = {
  COMPANY_INTRODUCTION: `${ENV.WEBVIEW_URL}/company`,
  CUSTOMER_CENTER: helpCentre,
  OPERATION_POLICY: `${helpCentre}/oppolicy`,
} as const;

const community = (name: string) => `${ENV.WEBVIEW_URL}/community/${name}`;

export const COMMUNITY_LINKS = {
  DISCORD: community("discord"),
  INSTAGRAM: community("instagram"),
  TIKTOK: community("tiktok"),
  X: community("x"),
  YOUTUBE: community("youtube"),
} as const;

export const CHARACTER_WEBVIEW_URL = ENV.WEBVIEW_URL;

const HOSTS = {
  prod: process.env.EXPO_PUBLIC_CASH_STORE_URL ?? ENV.WEBVIEW_URL,
  others: process.env.EXPO_PUBLIC_TEST_CASH_STORE_URL ?? ENV.WEBVIEW_URL,
};

export const CASH_STORE_URL = `${ENV.ENV === "prod" ? HOSTS.prod : HOSTS.others}/app/tavio-store`;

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

const SITES = [ENV.SSO_WEBVIEW_URL, ENV.WEBVIEW_URL, ENV.PRODUCT_WEB_URL];

/** The pages that are given the session. Plain http is for the local backend, which the build names itself. */
export function isFirstPartyUrl(address: string): boolean {
  const url = parseUrl(address);
  if (!url) return false;
  if (SITES.some((site) => new URL(site).origin === url.origin)) return true;
  const { hostname, protocol, origin } = url;
  const isOwnHost = hostname === ENV.WEBVIEW_DOMAIN || hostname.endsWith(`.${ENV.WEBVIEW_DOMAIN}`);
  return protocol === "https:" && (isOwnHost || origin === parseUrl(resolveSignInBase())?.origin);
}
