/*
 * Default web view settings: scripts and DOM storage on, cookie sharing and cache off, no bounce
 * or scroll bars, and a see-through background.
 */
import type { WebViewProps } from "@/platform/webView/props";

export const standardPageSettings = {
  domStorageEnabled: true,
  javaScriptEnabled: true,
  mediaPlaybackRequiresUserAction: true,
  sharedCookiesEnabled: false,
  thirdPartyCookiesEnabled: false,
  cacheEnabled: false,
  bounces: false,
  showsHorizontalScrollIndicator: false,
  showsVerticalScrollIndicator: false,
  decelerationRate: "normal",
  automaticallyAdjustContentInsets: false,
  style: { flex: 1, backgroundColor: "transparent" },
} satisfies Partial<WebViewProps>;
