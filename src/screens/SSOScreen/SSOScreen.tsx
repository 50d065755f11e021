import { useColors } from "@/components/common/design/hooks/useColors";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { HistoryWebView } from "@/components/common/webView/HistoryWebView";
import { useAuthWebViewKit } from "@/components/common/webView/kit/authKit";
import { standardPageSettings, useSSOWebviewURL } from "@/components/common/webView/webViewProps";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useGoogleLogin } from "./useGoogleLogin";

/** The sign-in pages. They end by handing over the session's tokens. */
export default function SSOScreen() {
  const { params } = useRootRoute<"SSOScreen">();
  const { isDark } = useColors();
  const { WebView } = useAuthWebViewKit();
  const base = useSSOWebviewURL();
  const { callbackUrl, receive } = useGoogleLogin();
  const startUrl = params?.initialUrl ?? `${base}/?theme=${isDark ? "dark" : "light"}`;

  return (
    <KeyboardScreenLayout>
      <HistoryWebView
        key={callbackUrl ?? base}
        initialUrl={callbackUrl ?? startUrl}
        title="로그인"
        WebViewComponent={WebView}
        {...standardPageSettings}
        onMessage={receive}
      />
    </KeyboardScreenLayout>
  );
}
