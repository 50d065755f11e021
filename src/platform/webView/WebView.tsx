import { useImperativeHandle, useRef } from "react";
import { WebView as NativeWebView } from "react-native-webview";
import type { WebViewProps } from "./props";

/** A page of the web inside the app. */
export function WebView({ uri, ref, onMessage, onLoadEnd }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({ postMessage: (text) => view.current?.postMessage(text) }), []);
  return (
    <NativeWebView
      ref={view}
      source={{ uri }}
      onMessage={({ nativeEvent: { data, url } }) => onMessage?.({ data, url })}
      onLoadEnd={onLoadEnd}
    />
  );
}
