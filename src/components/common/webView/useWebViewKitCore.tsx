import type { WebViewProps } from "@/platform/webView/props";
import { coreKit } from "./kit/coreKit";
import { KitWebView } from "./kit/KitWebView";

const kit = {
  WebView: (props: WebViewProps) => <KitWebView {...props} kit={coreKit} />,
  postMessage: coreKit.postMessage,
  bridge: coreKit.bridge,
};

/** The same everywhere, in sheets too, which lie outside the providers of the screens. */
export const useWebViewKitCore = () => kit;
