import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { Platform } from "react-native";
import { WebView as PhoneWebView } from "react-native-webview";
import { isWebAddress } from "./isWebAddress";
import type { WebViewProps } from "./props";

const EVERY_ORIGIN = ["*"];

/** Headers open the session: they go to their own server alone. */
const moveTo = ({ uri, headers }: WebViewProps["source"], address: string) =>
  new URL(address).origin === new URL(uri).origin ? { uri: address, headers } : { uri: address };

/** Asked again in the page, which may have changed since the caller looked. */
const createPost = (text: string, origin: string) => `
if (location.origin === ${JSON.stringify(origin)})
  window.dispatchEvent(new MessageEvent("message", { data: ${JSON.stringify(text)} }));
true;`;

/** One address. The view would load again at any change of its source, such as a renewed token. */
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
  const view = useRef<PhoneWebView>(null);
  const [{ source, count }, setPage] = useState({ source: firstSource, count: 0 });
  const address = useRef(source.uri);
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      postMessage: (text, origin) => view.current?.injectJavaScript(createPost(text, origin)),
    }),
    [],
  );
  // A changed script reaches the page that stands; what is typed there stays.
  const lastScript = useRef(injectedJavaScript);
  useEffect(() => {
    if (injectedJavaScript === lastScript.current) return;
    lastScript.current = injectedJavaScript;
    view.current?.injectJavaScript(`${injectedJavaScript}\ntrue;`);
  }, [injectedJavaScript]);

  return (
    <PhoneWebView
      {...settings}
      // The system ends pages when its memory is short. Android's views don't survive that, iPhones' keep their data.
      key={count}
      onRenderProcessGone={() => setPage({ source: moveTo(firstSource, address.current), count: count + 1 })}
      onContentProcessDidTerminate={() => view.current?.reload()}
      ref={view}
      // Out of the app's reach, the cookies there would outlive a sign-out. On Android it clears them.
      incognito={Platform.OS === "ios"}
      accessibilityLabel={title}
      source={source}
      injectedJavaScript={injectedJavaScript}
      // Else the view hands every unknown scheme to the system by itself.
      originWhitelist={EVERY_ORIGIN}
      onMessage={({ nativeEvent: { data, url } }) => onMessage?.({ data, url })}
      onLoadStart={onLoadStart}
      onLoadProgress={({ nativeEvent }) => onLoadProgress?.(nativeEvent.progress)}
      onLoadEnd={onLoadEnd}
      onError={onError}
      onNavigationStateChange={({ url, canGoBack }) => {
        if (isWebAddress(url)) address.current = url;
        onNavigationStateChange?.({ url, canGoBack });
      }}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        isTopFrame === false || (onShouldStartLoadWithRequest?.({ url }) ?? isWebAddress(url))
      }
      onOpenWindow={({ nativeEvent }) => onOpenWindow?.(nativeEvent.targetUrl)}
    />
  );
}

/** A page of the web inside the app. */
export const WebView = (props: WebViewProps) =>
  isWebAddress(props.source.uri) ? <Page key={props.source.uri} {...props} /> : null;
