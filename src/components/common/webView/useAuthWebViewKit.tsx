/*
 * Gives components a web view bound to `authKit`, along with that kit's bridge, from one constant
 * object.
 */
import type { WebViewProps } from "@/platform/webView/props";
import { authKit } from "./kit/authKit";
import { KitWebView } from "./kit/KitWebView";

const kit = {
  WebView: (props: WebViewProps) => <KitWebView {...props} kit={authKit} />,
  bridge: authKit.bridge,
};

export const useAuthWebViewKit = () => kit;
