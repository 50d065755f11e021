import { type RefObject, useRef, useState } from "react";
import type { NavigationState, WebViewHandle } from "@/platform/webView/props";

/** The pages that a view has shown. The view steps back itself while it can; after a restart only this list can. */
export function useWebViewHistory(initialUrl: string, webViewRef: RefObject<WebViewHandle | null>) {
  const urlRef = useRef(initialUrl);
  const addresses = useRef([initialUrl]);
  const viewCanGoBack = useRef(false);
  const [source, setSource] = useState({ uri: initialUrl, key: 0 });

  const canGoBack = () => viewCanGoBack.current || addresses.current.length > 1;

  const dropLast = () => {
    if (addresses.current.length > 1) addresses.current.pop();
    urlRef.current = addresses.current.at(-1) ?? initialUrl;
  };

  return {
    urlRef,
    /** What the view is to load. A new key asks for a new view. */
    source,
    canGoBack,
    handleNavigationStateChange({ url, canGoBack: hasEarlierPage }: NavigationState) {
      viewCanGoBack.current = hasEarlierPage;
      const known = addresses.current.indexOf(url);
      if (!hasEarlierPage) {
        // The page has gone back by itself: what came later is no step any more.
        if (known >= 0) addresses.current.length = known + 1;
      } else if (url.startsWith("https://") && url !== addresses.current.at(-1)) {
        addresses.current.push(url);
        urlRef.current = url;
      }
    },
    /** False when there is no page to return to. */
    goBack(): boolean {
      if (!canGoBack()) return false;
      dropLast();
      if (viewCanGoBack.current) webViewRef.current?.goBack();
      else setSource(({ key }) => ({ uri: urlRef.current, key: key + 1 }));
      return true;
    },
  };
}
