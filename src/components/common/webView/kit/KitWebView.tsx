import { AxiosError } from "axios";
import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { isWebAddress } from "@/platform/webView/isWebAddress";
import type { WebViewHandle, WebViewProps } from "@/platform/webView/props";
import { WebView } from "@/platform/webView/WebView";
import { openExternal } from "@/services/links/openExternal";
import type { WebViewKit } from "./createWebViewKit";

/** A web view whose pages speak with a kit. What isn't a web page opens outside of it, if it is safe to open. */
export function KitWebView({
  kit,
  ref,
  onMessage,
  onShouldStartLoadWithRequest,
  ...props
}: WebViewProps & { kit: WebViewKit }) {
  const view = useRef<WebViewHandle>(null);
  const [page] = useState<WebViewHandle>(() => ({
    goBack: () => view.current?.goBack(),
    postMessage: (text, origin) => view.current?.postMessage(text, origin),
  }));
  useImperativeHandle(ref, () => page, [page]);
  useEffect(() => kit.attach(page), [kit, page]);

  const [hasFailed, setHasFailed] = useState(false);
  // The screen's boundary says so, with a way to try again.
  if (hasFailed) throw new AxiosError("The page did not load", AxiosError.ERR_NETWORK);

  const shouldLoad = ({ url }: { url: string }) => {
    if (onShouldStartLoadWithRequest?.({ url }) === false) return false;
    if (isWebAddress(url) || url === "about:blank") return true;
    void openExternal(url);
    return false;
  };

  return (
    <WebView
      onOpenWindow={(url) => void openExternal(url)}
      onError={() => setHasFailed(true)}
      {...props}
      ref={view}
      onShouldStartLoadWithRequest={shouldLoad}
      onMessage={(message) => {
        void kit.receive(page, message);
        onMessage?.(message);
      }}
    />
  );
}
