import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { WebViewProps as PhoneProps } from "react-native-webview";

export type WebViewMessage = {
  /** What the page posted: a text, as on the phone. */
  data: string;
  /** The address of the page that posted it; of a foreign page in a browser, its origin alone. */
  url: string;
};

export type NavigationState = { url: string; canGoBack: boolean };

export type WebViewHandle = {
  goBack: () => void;
  /** Reaches the page only while the view shows one of this origin. */
  postMessage: (text: string, origin: string) => void;
};

type OwnProps = {
  /** What changes later is the address alone: headers go with a page's first request. */
  source: { uri: string; headers?: Record<string, string> };
  /** What the view shows, for screen readers. */
  title?: string;
  ref?: Ref<WebViewHandle>;
  style?: StyleProp<ViewStyle>;
  onMessage?: (message: WebViewMessage) => void;
  onLoadStart?: () => void;
  /** From 0 to 1. */
  onLoadProgress?: (progress: number) => void;
  onLoadEnd?: () => void;
  onError?: () => void;
  onNavigationStateChange?: (state: NavigationState) => void;
  /** False keeps the view where it is. In a browser only pages of ours ask before they leave. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  /** The page wants a new window. */
  onOpenWindow?: (url: string) => void;
};

/** The phone's further settings mean nothing to a browser's frame. */
export type WebViewProps = OwnProps & Omit<PhoneProps, keyof OwnProps | "originWhitelist">;
