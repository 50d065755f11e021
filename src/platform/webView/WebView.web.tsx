import { useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { parseUrl } from "@/lib/urls";
import { jsonParseSafely } from "@/lib/value";
import { isWebAddress } from "./isWebAddress";
import type { WebViewProps } from "./props";

const styles = StyleSheet.create({ box: { flex: 1 } });
const frameStyle = { border: 0, flex: 1, width: "100%", background: "transparent" };

/** Everything that pages need but the right to lead the whole window elsewhere. */
const SANDBOX =
  "allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox";

type FrameRequest = { name?: string; payload?: { url?: string } } | null;

const getOrigin = (address: string) => new URL(address).origin;

/** A page on the app's own origin can be looked into, unless the browser shows an error in its place. */
async function hasFailed(frame: HTMLIFrameElement, uri: string): Promise<boolean> {
  if (getOrigin(uri) !== window.location.origin || frame.contentDocument) return false;
  return fetch(uri, { mode: "no-cors" }).then(
    () => false,
    () => true,
  );
}

/**
 * One address, in a frame. Steps taken inside a frame would become the browser's own steps, between those of the
 * app's screens: pages of ours ask here instead, and the frame keeps their history.
 */
function Page({
  source: { uri },
  title,
  ref,
  style,
  onMessage,
  onLoadStart,
  onLoadProgress,
  onLoadEnd,
  onError,
  onNavigationStateChange,
  onShouldStartLoadWithRequest,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const visited = useRef([uri]);
  const getUrl = () => visited.current.at(-1) ?? uri;

  const show = (addresses: string[]) => {
    visited.current = addresses;
    onLoadStart?.();
    frame.current?.contentWindow?.location.replace(getUrl());
  };
  const goBack = () => {
    if (visited.current.length > 1) show(visited.current.slice(0, -1));
  };
  const open = (relativeUrl: string) => {
    const url = parseUrl(relativeUrl, getUrl())?.href ?? "";
    const isAllowed = onShouldStartLoadWithRequest?.({ url }) ?? true;
    if (isAllowed && isWebAddress(url)) show([...visited.current, url]);
  };

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (!source || source !== frame.current?.contentWindow || typeof data !== "string") return;
    const { name, payload } = jsonParseSafely<FrameRequest>(data) ?? {};
    if (name === "open_page") open(String(payload?.url));
    else if (name === "step_back") goBack();
    else onMessage?.({ data, url: getOrigin(getUrl()) === origin ? getUrl() : origin });
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener("message", listener);
    return () => window.removeEventListener("message", listener);
  }, []);
  useImperativeHandle(ref, () => ({
    goBack,
    postMessage: (text, origin) => frame.current?.contentWindow?.postMessage(text, origin),
  }));

  const handleLoad = () => {
    onNavigationStateChange?.({ url: getUrl(), canGoBack: visited.current.length > 1 });
    onLoadProgress?.(1);
    onLoadEnd?.();
    if (frame.current) void hasFailed(frame.current, getUrl()).then((isFailure) => isFailure && onError?.());
  };

  return (
    <View style={[styles.box, style]}>
      <iframe
        ref={frame}
        src={uri}
        title={title}
        sandbox={SANDBOX}
        allow="clipboard-write"
        style={frameStyle}
        onLoad={handleLoad}
      />
    </View>
  );
}

/** A page of the web inside the app. */
export const WebView = (props: WebViewProps) =>
  isWebAddress(props.source.uri) ? <Page key={props.source.uri} {...props} /> : null;
