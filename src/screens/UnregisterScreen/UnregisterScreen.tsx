/*
 * Hosts the web page for account deletion and acts on the result it reports over the auth bridge.
 * Success is tracked and clears the user session. A failure with a message closes the screen and
 * shows that message as a toast, while any other result leaves the page open.
 */
import { useEffect, useEffectEvent } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { useToast } from "@/components/common/popups/useToast";
import { HistoryWebView } from "@/components/common/webView/HistoryWebView";
import { useAuthWebViewKit } from "@/components/common/webView/kit/authKit";
import { useSSOWebviewURL } from "@/components/common/webView/webViewProps";
import { useUnsetUserSession } from "@/features/signIn/unsetUserSession";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Result = { success?: boolean; error?: { message?: string } };

/** Web page for deleting the account. */
export default function UnregisterScreen() {
  const { isDark } = useColors();
  // The view and the bridge come from one kit: the page must be rendered with this WebView for its
  // result to arrive at this bridge.
  const { WebView, bridge } = useAuthWebViewKit();
  const navigation = useRootNavigation();
  const toast = useToast();
  const unsetUserSession = useUnsetUserSession();
  const base = useSSOWebviewURL();

  const receive = useEffectEvent((result?: Result) => {
    if (result?.success) {
      AirbridgeController.trackEvent("done_withdraw");
      void unsetUserSession();
    } else if (result?.error?.message) {
      navigation.goBack();
      toast({ title: result.error.message });
    }
  });
  // The function returned by addEventListener becomes the cleanup of the effect. Since receive
  // reads the latest render, only a new bridge causes another subscription.
  useEffect(() => bridge.addEventListener("unregister_result", (result) => receive(result)), [bridge]);

  return (
    <ScreenLayout>
      <HistoryWebView
        initialUrl={`${base}/unregister?theme=${isDark ? "dark" : "light"}`}
        title="회원 탈퇴"
        WebViewComponent={WebView}
      />
    </ScreenLayout>
  );
}
