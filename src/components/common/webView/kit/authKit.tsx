/*
 * Connects the sign-in pages with the app through one kit, made when the module loads. The
 * provider hands it request handlers built from the settings and theme; useAuthWebViewKit gives
 * out a web view bound to the same kit, and its event bridge.
 */
import { type ReactNode, useEffect } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { TokenPair } from "@/features/session/records";
import type { WebViewProps } from "@/platform/WebView";
import { isSignInPage } from "@/services/links/pages";
import { getFreshTokens } from "@/services/session/tokens";
import { createWebViewKit, KitWebView, type PageRequests } from "./createWebViewKit";

/** For the sign-in pages, which can start and end a session. */
const authKit = createWebViewKit(isSignInPage);

type AuthKitSettings = {
  debug: boolean;
  appVersion: string;
  platform: "android" | "ios";
  authentication: {
    getAirbridgeUUID: () => Promise<string | null>;
    onAuthenticate: (tokens: TokenPair) => Promise<{ success: boolean }>;
    onUnauthenticate: () => void;
  };
};

const createAuthRequests = (
  { appVersion, platform, authentication }: AuthKitSettings,
  theme: "dark" | "light",
): PageRequests => ({
  get_app: () => ({ appVersion, platform, theme }),
  get_access_token: async () => (await getFreshTokens()).accessToken,
  get_airbridge_uuid: () => authentication.getAirbridgeUUID(),
  async authenticate(payload) {
    const { accessToken, refreshToken } = payload ?? {};
    // The payload comes from a page, so both tokens must be strings before onAuthenticate sees
    // them; a missing payload ends here too.
    if (typeof accessToken !== "string" || typeof refreshToken !== "string") return { success: false };
    return authentication.onAuthenticate({ accessToken, refreshToken });
  },
  unauthenticate: () => authentication.onUnauthenticate(),
});

export function AuthWebViewKitProvider({
  children,
  ...settings
}: AuthKitSettings & { children?: ReactNode }) {
  const theme = useColors().isDark ? "dark" : "light";
  // Without a dependency list the handlers are replaced after each render, and before the message
  // below goes out.
  useEffect(() => authKit.configure(createAuthRequests(settings, theme), settings));
  useEffect(() => authKit.tellAllPages("theme_changed", { theme }), [theme]);
  return children;
}

/**
 * Made once, so WebView stays the same component between renders; a new function each time would
 * make React remount the page.
 */
const kit = {
  WebView: (props: WebViewProps) => <KitWebView {...props} kit={authKit} />,
  bridge: authKit.bridge,
};

export const useAuthWebViewKit = () => kit;
