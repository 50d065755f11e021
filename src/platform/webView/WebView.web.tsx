import { useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import type { WebViewProps } from "./props";

const style = { border: 0, flex: 1, width: "100%", background: "transparent" };

/** A page of the web inside the app: in a browser, a frame. */
export function WebView({ uri, title, ref, onMessage, onLoadEnd }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent((event: MessageEvent) => {
    const isOwnPage = event.source && event.source === frame.current?.contentWindow;
    if (isOwnPage && typeof event.data === "string") onMessage?.({ data: event.data, url: event.origin });
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener("message", listener);
    return () => window.removeEventListener("message", listener);
  }, []);
  useImperativeHandle(
    ref,
    () => ({ postMessage: (text) => frame.current?.contentWindow?.postMessage(text, new URL(uri).origin) }),
    [uri],
  );
  return <iframe ref={frame} src={uri} title={title} style={style} onLoad={onLoadEnd} />;
}
