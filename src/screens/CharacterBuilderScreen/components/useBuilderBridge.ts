/*
 * Listens to two bridge events while the component is mounted: track_event goes on to Analytics,
 * and set_state is kept in a ref that is handed to the caller.
 */
import { useEffect, useRef } from "react";
import type { WebViewKit } from "@/components/common/webView/kit/createWebViewKit";
import { isObject } from "@/lib/value";
import { Analytics } from "@/services/analytics/Analytics";

/** Passes the builder's events on, and keeps whether the app may leave it on a back press. */
export function useBuilderBridge(bridge: WebViewKit["bridge"]) {
  const canGoBackRef = useRef(true);
  useEffect(() => {
    const stops = [
      bridge.addEventListener("track_event", (payload) => {
        const { event, properties } = payload ?? {};
        if (typeof event === "string" && event)
          Analytics.logEvent(event, isObject(properties) ? { ...properties } : {});
      }),
      bridge.addEventListener("set_state", (payload) => {
        // Writing to a ref causes no render. A payload without canGoBack, or no payload, turns it
        // to false.
        canGoBackRef.current = Boolean(payload?.canGoBack);
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [bridge]);
  return { canGoBackRef };
}
