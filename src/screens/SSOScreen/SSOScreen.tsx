import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import type { TokenPair } from "@/features/session/records";
import { useAuthenticateSession } from "@/features/session/useAuthenticateSession";
import { jsonParseSafely } from "@/lib/value";
import { ENV } from "@/platform/env";
import type { WebViewMessage } from "@/platform/webView/props";
import { WebView } from "@/platform/webView/WebView";
import { useRootRoute } from "@/services/navigation/useRootRoute";

type PageMessage = { name?: string; payload?: Partial<TokenPair> };

const SIGN_IN_ORIGINS = [ENV.AUTH_API_URL, ENV.SSO_WEBVIEW_URL].map((url) => new URL(url).origin);

/** The sign-in pages. They end by handing over the session's tokens. */
export default function SSOScreen() {
  const { params } = useRootRoute<"SSOScreen">();
  const { onAuthenticate } = useAuthenticateSession();

  const receive = ({ data, url }: WebViewMessage) => {
    if (!SIGN_IN_ORIGINS.includes(new URL(url).origin)) return;
    const { name, payload } = jsonParseSafely<PageMessage>(data);
    if (name !== "authenticate" || !payload?.accessToken || !payload.refreshToken) return;
    void onAuthenticate({ accessToken: payload.accessToken, refreshToken: payload.refreshToken });
  };

  return (
    <ScreenLayout>
      <TopNavigation back />
      <WebView uri={params?.initialUrl ?? ENV.SSO_WEBVIEW_URL} title="로그인" onMessage={receive} />
    </ScreenLayout>
  );
}
