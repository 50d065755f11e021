import type { WebViewProps } from "@/platform/webView/props";

/** For pages that open windows and play media by themselves, with no cookies but their own. */
export const openPageSettings = {
  thirdPartyCookiesEnabled: false,
  sharedCookiesEnabled: false,
  javaScriptCanOpenWindowsAutomatically: true,
  allowsInlineMediaPlayback: true,
} satisfies Partial<WebViewProps>;
