import type { Ref } from "react";

export type WebViewMessage = {
  /** What the page posted: a text, as on the phone. */
  data: string;
  /** The address of the page that posted it. */
  url: string;
};

export type WebViewHandle = { postMessage: (text: string) => void };

export type WebViewProps = {
  uri: string;
  title: string;
  ref?: Ref<WebViewHandle>;
  onMessage?: (message: WebViewMessage) => void;
  onLoadEnd?: () => void;
};
