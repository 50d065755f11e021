import { DialogLayer } from "@/components/common/design/dialog/DialogLayer";
import { useColors } from "@/components/common/design/hooks/useColors";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { LAYER_BAND } from "@/components/common/layers/layersStore";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { HistoryWebView } from "@/components/common/webView/HistoryWebView";
import { standardPageSettings } from "@/components/common/webView/standardPageSettings";
import { useAuthWebViewKit } from "@/components/common/webView/useAuthWebViewKit";
import { useSSOWebviewURL } from "@/components/common/webView/useSSOWebviewURL";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useGoogleLogin } from "./useGoogleLogin";

/** The sign-in pages. They end by handing over the session's tokens. */
export default function SSOScreen() {
  const { params } = useRootRoute<"SSOScreen">();
  const { isDark } = useColors();
  const { WebView } = useAuthWebViewKit();
  const base = useSSOWebviewURL();
  const { callbackUrl, receive, isUnavailable, closeNotice } = useGoogleLogin();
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
      {/* These pages may themselves lie above all dialogs. */}
      <LayerPortal isOpen={isUnavailable} band={LAYER_BAND.login} onClose={closeNotice}>
        <DialogLayer
          title="Play Services Not Available"
          primaryButton={{ label: "확인", onPress: closeNotice }}
          onClose={closeNotice}
        />
      </LayerPortal>
    </KeyboardScreenLayout>
  );
}
