/*
 * Opens the verification page in a web view and listens to it over two channels. The bridge event
 * carries the result to the callback from the route, while plain messages are read only for the
 * command to go back. Delivering a result does not close the screen; that takes a separate goBack
 * message.
 */
import { useEffect, useEffectEvent } from "react";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { useAuthWebViewKit } from "@/components/common/webView/kit/authKit";
import {
  standardPageSettings,
  useInternalWebViewPropsInjection,
  useSSOWebviewURL,
} from "@/components/common/webView/webViewProps";
import type { VerificationResult } from "@/features/verification/records";
import type { WebViewMessage } from "@/platform/WebView";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { unionLogger } from "@/services/unionLogger";

/** Web page for the adult and identity verification. Its result goes to `onVerificationComplete`. */
export default function PassVerificationScreen() {
  const { type, onVerificationComplete } = useRootRoute<"PassVerificationScreen">().params ?? {};
  const { WebView, bridge } = useAuthWebViewKit();
  const navigation = useRootNavigation();
  // The type is escaped for use in a query: "a b" would give /pass?type=a%20b. Without a type the
  // path is just /pass.
  const url = useSSOWebviewURL() + (type ? `/pass?type=${encodeURIComponent(type)}` : "/pass");
  // The web view below is mounted only when isTokenReady is true, so the page is not requested
  // before that.
  const { props, headers, isTokenReady } = useInternalWebViewPropsInjection(url);

  // An effect event sees the latest onVerificationComplete without being a dependency, so a new
  // callback does not cause a new subscription.
  const receive = useEffectEvent(({ success, data, error }: VerificationResult) =>
    onVerificationComplete?.({ success, data, error }),
  );
  // The return value of addEventListener becomes the effect's cleanup. A null result is turned
  // into an empty object, since destructuring null would throw.
  useEffect(
    () => bridge.addEventListener("pass_authentication_result", (result) => receive(result ?? {})),
    [bridge],
  );

  /** Ignores other navigation commands. */
  const followCommand = ({ data }: WebViewMessage) => {
    // JSON.parse throws on text that is not JSON; such a message is logged and otherwise ignored.
    try {
      if (JSON.parse(data)?.body?.method === "goBack") navigation.goBack();
    } catch (error) {
      unionLogger.error("[PassVerificationScreen] error receiving message", { error, type: "bridge" });
    }
  };

  return (
    <KeyboardScreenLayout>
      {isTokenReady && (
        <WebView
          source={{ uri: url, headers }}
          title="본인 인증"
          {...standardPageSettings}
          onMessage={followCommand}
          {...props}
        />
      )}
    </KeyboardScreenLayout>
  );
}
