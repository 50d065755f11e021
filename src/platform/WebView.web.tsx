/*
 * Shows a web page in a sandboxed iframe. The component keeps its own list of visited URLs, the
 * last of which is the current page. Requests from the page and `goBack` on the ref change that
 * list and replace the frame's location. The frame's load event then reports the new state to the
 * caller.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { isWebUrl, parseUrl } from "@/lib/urls";
import { jsonParseSafely } from "@/lib/value";
import type { WebViewProps } from "./WebView";

const styles = StyleSheet.create({ box: { flex: 1 } });
const frameStyle = { border: 0, flex: 1, width: "100%", background: "transparent" };

/** All permissions except navigating the top window. */
const SANDBOX =
  "allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox";

/**
 * The page decides what it sends, so each field may be missing.
 */
type FrameRequest = { name?: string; payload?: { url?: string } } | null;

const getOrigin = (url: string) => new URL(url).origin;

/** For same-origin pages, `contentDocument` is null if the browser shows an error page. */
async function hasFailed(frame: HTMLIFrameElement, uri: string): Promise<boolean> {
  // `contentDocument` is also null for cross-origin pages, so those can't be judged and count as
  // loaded.
  if (getOrigin(uri) !== window.location.origin || frame.contentDocument) return false;
  // This request only rejects if the network fails. A response with status 404 doesn't count as a
  // failure.
  return fetch(uri, { mode: "no-cors" }).then(
    () => false,
    () => true,
  );
}

/**
 * Navigation inside an iframe would add entries to the browser's history. First-party pages send messages instead, and
 * this component keeps their history.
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
  // Never becomes empty, because `goBack` keeps the first page.
  const history = useRef([uri]);
  const getUrl = () => history.current.at(-1) ?? uri;

  // The list is updated first, because `getUrl` reads the new address from it. `replace` adds no
  // entry to the browser's history.
  const show = (urls: string[]) => {
    history.current = urls;
    onLoadStart?.();
    frame.current?.contentWindow?.location.replace(getUrl());
  };
  const goBack = () => {
    // From [a, b] this shows a and leaves [a]. From [a] it does nothing.
    if (history.current.length > 1) show(history.current.slice(0, -1));
  };
  const open = (relativeUrl: string) => {
    // Relative addresses are resolved against the current page: "next" sent from /a/b becomes
    // /a/next.
    const url = parseUrl(relativeUrl, getUrl())?.href ?? "";
    const isAllowed = onShouldStartLoadWithRequest?.({ url }) ?? true;
    // The callback can refuse a web URL, but it can't permit any other kind.
    if (isAllowed && isWebUrl(url)) show([...history.current, url]);
  };

  // The listener is only added once, but this still sees the current props.
  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    // The window also receives messages from other frames and scripts. A missing source is refused
    // first, since it would equal a missing `contentWindow`.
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
    // The browser drops the message if the frame has another origin by then.
    postMessage: (text, origin) => frame.current?.contentWindow?.postMessage(text, origin),
  }));

  const handleLoad = () => {
    onNavigationStateChange?.({ url: getUrl(), canGoBack: history.current.length > 1 });
    // An iframe reports no progress in between, so it jumps to the end.
    onLoadProgress?.(1);
    onLoadEnd?.();
    // Browsers also fire the load event for their error pages, so a failure is only reported after
    // `onLoadEnd`.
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

/**
 * The key mounts a new page for a new address, so its history starts afresh. Other kinds of URLs
 * render nothing.
 */
export const WebView = (props: WebViewProps) =>
  isWebUrl(props.source.uri) ? <Page key={props.source.uri} {...props} /> : null;
