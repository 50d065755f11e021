/*
 * Builds the addresses of the app's web pages from the environment and decides which pages count
 * as the app's own. `resolveSignInBase` keeps one accepted address in module state, and both
 * checks read it on each call, so their answers can change once after startup.
 */
import { parseUrl } from "@/lib/urls";
import { ENV } from "@/platform/env";

export const POLICY_LINKS = {
  MARKETING: `${ENV.SSO_WEBVIEW_URL}/policy/marketing`,
  PRIVACY_POLICY: `${ENV.SSO_WEBVIEW_URL}/policy/privacy`,
  SERVICE_TERMS: `${ENV.SSO_WEBVIEW_URL}/policy/service`,
  YOUTH_POLICY: `${ENV.SSO_WEBVIEW_URL}/policy/youth`,
} as const;

const helpCentre = `${ENV.WEBVIEW_URL}/help`;

/** The sender in receipts for marketing consent. */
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

const CASH_STORE_HOSTS = {
  prod: process.env.EXPO_PUBLIC_CASH_STORE_URL ?? ENV.WEBVIEW_URL,
  others: process.env.EXPO_PUBLIC_TEST_CASH_STORE_URL ?? ENV.WEBVIEW_URL,
};

/**
 * An environment other than "prod" takes the test store's address.
 */
export const CASH_STORE_URL = `${ENV.ENV === "prod" ? CASH_STORE_HOSTS.prod : CASH_STORE_HOSTS.others}/app/tavio-store`;

let signInBase: string | undefined;

/** The first valid `address` becomes the base URL of the sign-in pages until the app restarts. */
export function resolveSignInBase(address?: string): string {
  if (!signInBase && address) {
    // A path is resolved against the configured URL: "/v2/sso" keeps that URL's origin and
    // replaces its path.
    const url = parseUrl(address, ENV.SSO_WEBVIEW_URL);
    // Plain http passes only on the configured origin. A refused address leaves the variable
    // unset, so a later call can still set it.
    const isSafe = url?.protocol === "https:" || url?.origin === new URL(ENV.SSO_WEBVIEW_URL).origin;
    if (url && isSafe) signInBase = url.href.replace(/\/$/, "");
  }
  return signInBase ?? ENV.SSO_WEBVIEW_URL;
}

/** Only these pages may start or end a session. */
export function isSignInPage(address: string): boolean {
  const origin = parseUrl(address)?.origin;
  return [resolveSignInBase(), ENV.AUTH_API_URL].some((page) => parseUrl(page)?.origin === origin);
}

const FIRST_PARTY_SITES = [ENV.SSO_WEBVIEW_URL, ENV.WEBVIEW_URL, ENV.PRODUCT_WEB_URL];

/** Pages that receive the session's tokens. Only the configured sites may use plain http. */
export function isFirstPartyUrl(address: string): boolean {
  const url = parseUrl(address);
  if (!url) return false;
  // Origins include scheme and port, so another port on a configured host fails here.
  if (FIRST_PARTY_SITES.some((site) => new URL(site).origin === url.origin)) return true;
  const { hostname, protocol, origin } = url;
  // The leading dot demands a whole label: "web." before the domain matches, "evil-" before it
  // doesn't.
  const isFirstPartyHost = hostname === ENV.WEBVIEW_DOMAIN || hostname.endsWith(`.${ENV.WEBVIEW_DOMAIN}`);
  return protocol === "https:" && (isFirstPartyHost || origin === parseUrl(resolveSignInBase())?.origin);
}
