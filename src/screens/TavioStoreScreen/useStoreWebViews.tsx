/*
 * Holds the web view behaviour of the store: page settings, a hook that shows a page in a sheet,
 * and a hook that decides which links a web view may load itself. The rules from the second hook
 * can be passed to the first as settings, so a page in a sheet treats links like the page below
 * it.
 */
import { View } from "react-native";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { CoreWebView } from "@/components/common/webView/CoreWebView";
import type { WebviewBottomSheetRequest } from "@/components/common/webView/kit/coreKit";
import { parseUrl } from "@/lib/urls";
import type { WebViewProps } from "@/platform/WebView";
import { openExternal } from "@/services/links/openExternal";

export const openPageSettings = {
  thirdPartyCookiesEnabled: false,
  sharedCookiesEnabled: false,
  javaScriptCanOpenWindowsAutomatically: true,
  allowsInlineMediaPlayback: true,
} satisfies Partial<WebViewProps>;

type Settings = Omit<WebViewProps, "source" | "style">;

/** Opens web pages in a sheet of the requested height. */
export function useWebViewBottomSheet(settings: Settings = {}) {
  const { show, hide } = useCustomScreenTrueSheet();
  return {
    show,
    hide,
    presentWebviewBottomSheet({ url, height }: WebviewBottomSheetRequest) {
      // Numeric text is accepted, so "480" gives a height of 480. A height of 0, or text such as
      // "50%" that converts to NaN, drops the request silently.
      if (!Number(height)) return;
      // The caller's settings are spread last, so they win over openPageSettings for a prop of the
      // same name.
      const Component = (
        <View style={{ height: Number(height), marginTop: SheetStyle.normal.pt }}>
          <CoreWebView url={url} {...openPageSettings} {...settings} />
        </View>
      );
      void show({ Component });
    },
    dismissWebviewBottomSheet: () => void hide(),
  };
}

type Options = { onError: (error: Error) => void };

/** Links to these hosts open the store app. */
const MARKET_HOSTS = [
  process.env.EXPO_PUBLIC_APP_STORE_HOST ?? "apps.apple.com",
  process.env.EXPO_PUBLIC_PLAY_STORE_HOST ?? "play.google.com",
];
const PHONE_SCHEME = /^(?:tel|mailto|maps|geo|sms):/i;

/** Opens phone, mail and store links outside the app. Blob links are not supported. */
export function useWebViewShouldStartLoading({ onError }: Options) {
  return {
    onShouldStartLoadWithRequest({ url }: { url: string }): boolean {
      if (url.startsWith("blob")) {
        onError(new Error("지원하지 않는 링크예요"));
        return false;
      }
      // Hosts must match exactly, while the scheme test ignores case: both "tel:" and "TEL:" leave
      // the app. Other links stay in the web view.
      if (!MARKET_HOSTS.includes(parseUrl(url)?.hostname ?? "") && !PHONE_SCHEME.test(url)) return true;
      // The web view needs its answer at once, so false is returned without waiting; a failed
      // opening reaches onError later.
      void openExternal(url).then((isOpen) => isOpen || onError(new Error("링크를 열지 못했어요")));
      return false;
    },
  };
}
