/*
 * Prepares what a web view needs to show a page within the app: fixed settings, a theme script, a
 * user agent and request headers. `prepare` fetches the tokens and the agent once per mount, and
 * the hook combines its result with the current theme on each render. Until that result arrives
 * `props` is null and the headers lack tokens, so a caller should wait for `isTokenReady` before
 * loading.
 */
import { useEffect, useState } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { TokenPair } from "@/features/session/records";
import { fixedUserAgent } from "@/platform/deviceInfo";
import { ENV } from "@/platform/env";
import type { WebViewProps } from "@/platform/WebView";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";
import { appMetaData } from "@/services/http/ApiSharedHeaders";
import { isFirstPartyUrl, resolveSignInBase } from "@/services/links/pages";
import { getFreshTokens } from "@/services/session/tokens";

export const standardPageSettings = {
  domStorageEnabled: true,
  javaScriptEnabled: true,
  mediaPlaybackRequiresUserAction: true,
  sharedCookiesEnabled: false,
  thirdPartyCookiesEnabled: false,
  cacheEnabled: false,
  bounces: false,
  showsHorizontalScrollIndicator: false,
  showsVerticalScrollIndicator: false,
  decelerationRate: "normal",
  automaticallyAdjustContentInsets: false,
  style: { flex: 1, backgroundColor: "transparent" },
} satisfies Partial<WebViewProps>;

type Theme = "dark" | "light";

/**
 * Ends with a semicolon so that several of these statements can be joined into one script.
 */
const createCookie = (name: string, theme: Theme) =>
  `document.cookie = "${name}=${theme}; path=/; domain=${ENV.WEBVIEW_DOMAIN}";`;

export const createInjection = (theme: Theme) =>
  createCookie("user-theme", theme) + createCookie("tavio-user-theme", theme);

/** Only first-party pages get the tokens. */
export function getPageHeaders(url: string, theme: Theme, tokens?: TokenPair): Record<string, string> {
  // Spreading `undefined` or `false` adds nothing. Without tokens the result has 2 headers, with
  // tokens 4, and for a first-party address 6.
  return {
    "x-zorli-app": appMetaData.version,
    "x-zorli-name": "tavio",
    ...(tokens && { "tavio-user-theme": theme, "user-theme": theme }),
    ...(tokens &&
      isFirstPartyUrl(url) && {
        "zorli-access-token": tokens.accessToken,
        "zorli-refresh-token": tokens.refreshToken,
      }),
  };
}

async function prepare(): Promise<{ userAgent: string; tokens?: TokenPair }> {
  const { accessToken, refreshToken } = await getFreshTokens();
  // One token without the other counts as signed out: the page gets the fixed agent and no tokens.
  if (!accessToken || !refreshToken) return { userAgent: fixedUserAgent };
  // A failure to build the agent string must not cost the user the session, so only the agent
  // falls back.
  const agent = await appMetaData.agent.catch(() => fixedUserAgent);
  return {
    userAgent: `${agent} ZorliApp/${appMetaData.version}`,
    tokens: { accessToken, refreshToken },
  };
}

/** Headers and scripts for `url`. A theme change is sent to the page without reloading it. */
export function useInternalWebViewPropsInjection(url: string) {
  const theme: Theme = useColors().isDark ? "dark" : "light";
  const [prepared, setPrepared] = useState<Awaited<ReturnType<typeof prepare>>>();
  // Runs once per mount, so tokens renewed later do not reach a view that stays mounted.
  useEffect(() => {
    void prepare().then(setPrepared);
  }, []);
  return {
    props: prepared ? { injectedJavaScript: createInjection(theme), userAgent: prepared.userAgent } : null,
    headers: getPageHeaders(url, theme, prepared?.tokens),
    isTokenReady: prepared !== undefined,
  };
}

/** Without a trailing "/". */
export function useSSOWebviewURL(): string {
  const { payload } = useVariant(UNLEASH_TOGGLE_KEY.SSO_URL);
  return resolveSignInBase(payload?.value);
}
