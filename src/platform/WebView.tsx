import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { Platform, type StyleProp, type ViewStyle } from "react-native";
import { WebView as NativeWebView, type WebViewProps as NativeWebViewProps } from "react-native-webview";
import { isWebUrl } from "@/lib/urls";

export type WebViewMessage = {
  data: string;
  /** URL of the page that sent it. In browsers only the origin for cross-origin pages. */
  url: string;
};

export type NavigationState = { url: string; canGoBack: boolean };

export type WebViewHandle = {
  goBack: () => void;
  /** Only sent if the current page has this origin. */
  postMessage: (text: string, origin: string) => void;
};

type OwnProps = {
  /** Headers are only sent with the first request of a page. */
  source: { uri: string; headers?: Record<string, string> };
  /** Accessibility label. */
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
  /** Return false to prevent the navigation. In browsers only called by first-party pages. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onOpenWindow?: (url: string) => void;
};

/** Browsers ignore the other props. */
export type WebViewProps = OwnProps & Omit<NativeWebViewProps, keyof OwnProps | "originWhitelist">;

const ALL_ORIGINS = ["*"];

/** The headers contain tokens, so they are only sent to their own origin. */
const changeUrl = ({ uri, headers }: WebViewProps["source"], url: string) =>
  new URL(url).origin === new URL(uri).origin ? { uri: url, headers } : { uri: url };

/** The script checks the origin itself, because the page may have changed meanwhile. */
const createPostScript = (text: string, origin: string) => `
if (location.origin === ${JSON.stringify(origin)})
  window.dispatchEvent(new MessageEvent("message", { data: ${JSON.stringify(text)} }));
true;`;

/** Keeps its first source, because the view would reload after each change, such as a refreshed token. */
function Page({
  source: firstSource,
  title,
  ref,
  injectedJavaScript,
  onMessage,
  onLoadStart,
  onLoadProgress,
  onLoadEnd,
  onError,
  onNavigationStateChange,
  onShouldStartLoadWithRequest,
  onOpenWindow,
  ...settings
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const [{ source, count }, setPage] = useState({ source: firstSource, count: 0 });
  const currentUrl = useRef(source.uri);
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      postMessage: (text, origin) => view.current?.injectJavaScript(createPostScript(text, origin)),
    }),
    [],
  );
  // Runs a changed script in the current page without reloading it.
  const lastScript = useRef(injectedJavaScript);
  useEffect(() => {
    if (injectedJavaScript === lastScript.current) return;
    lastScript.current = injectedJavaScript;
    view.current?.injectJavaScript(`${injectedJavaScript}\ntrue;`);
  }, [injectedJavaScript]);

  return (
    <NativeWebView
      {...settings}
      // The system may end a page's process. Android needs a new view then, iOS can reload the page.
      key={count}
      onRenderProcessGone={() =>
        setPage({ source: changeUrl(firstSource, currentUrl.current), count: count + 1 })
      }
      onContentProcessDidTerminate={() => view.current?.reload()}
      ref={view}
      // iOS cookies couldn't be cleared when signing out.
      incognito={Platform.OS === "ios"}
      accessibilityLabel={title}
      source={source}
      injectedJavaScript={injectedJavaScript}
      // Otherwise the view opens other schemes in the system itself.
      originWhitelist={ALL_ORIGINS}
      onMessage={({ nativeEvent: { data, url } }) => onMessage?.({ data, url })}
      onLoadStart={onLoadStart}
      onLoadProgress={({ nativeEvent }) => onLoadProgress?.(nativeEvent.progress)}
      onLoadEnd={onLoadEnd}
      onError={onError}
      onNavigationStateChange={({ url, canGoBack }) => {
        if (isWebUrl(url)) currentUrl.current = url;
        onNavigationStateChange?.({ url, canGoBack });
      }}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        isTopFrame === false || (onShouldStartLoadWithRequest?.({ url }) ?? isWebUrl(url))
      }
      onOpenWindow={({ nativeEvent }) => onOpenWindow?.(nativeEvent.targetUrl)}
    />
  );
}

export const WebView = (props: WebViewProps) =>
  isWebUrl(props.source.uri) ? <Page key={props.source.uri} {...props} /> : null;
