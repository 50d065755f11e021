/*
 * Carries JSON messages between the app and the pages in its web views. KitWebView attaches a
 * handle to the kit and passes on each message; receive checks the sender's address, remembers its
 * origin, calls the listeners and then the request handler of that name. Until a trusted page has
 * spoken, its view has no origin and gets no messages. The handlers come from configure, which can
 * replace them at any time.
 */
import { AxiosError } from "axios";
import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { isWebUrl } from "@/lib/urls";
import { jsonParseSafely } from "@/lib/value";
import type { WebViewHandle, WebViewMessage, WebViewProps } from "@/platform/WebView";
import { WebView } from "@/platform/WebView";
import { openExternal } from "@/services/links/openExternal";
import { unionLogger } from "@/services/unionLogger";

// biome-ignore lint/suspicious/noExplicitAny: each handler validates the page's data
type Payload = any;
type Listener = (payload: Payload) => void;

/** Handlers by request name. A request with an `id` gets a response. */
export type PageRequests = Record<string, (payload: Payload) => unknown>;

type NamedMessage = { name?: string; payload?: unknown; id?: number } | null;

/** Message channel between the app and its web pages. Ignores untrusted pages. */
export function createWebViewKit(isTrusted: (url: string) => boolean) {
  const listeners = new Map<string, Set<Listener>>();
  /** Open web views in order of focus, with the origin of their page. */
  const pages = new Map<WebViewHandle, string | undefined>();
  let requests: PageRequests = {};
  let isDebugging = false;

  const send = (view: WebViewHandle | undefined, message: object) => {
    const origin = view && pages.get(view);
    if (origin) view.postMessage(JSON.stringify(message), origin);
  };

  return {
    bridge: {
      addEventListener(name: string, handler: Listener) {
        const known = listeners.get(name) ?? new Set();
        // In a Set, a handler added twice is called once, and the first unsubscribe removes it.
        listeners.set(name, known.add(handler));
        return () => void known.delete(handler);
      },
    },
    /** Sends to the visible page. */
    postMessage: (name: string, payload: object) => send([...pages.keys()].at(-1), { name, payload }),
    tellAllPages(name: string, payload: object) {
      for (const view of pages.keys()) send(view, { name, payload });
    },
    configure(next: PageRequests, { debug }: { debug: boolean }) {
      requests = next;
      isDebugging = debug;
    },
    attach(view: WebViewHandle) {
      // Setting a key again keeps its place in a Map, so receive doesn't reorder the views:
      // postMessage reaches the one attached last.
      pages.set(view, undefined);
      return () => void pages.delete(view);
    },
    async receive(view: WebViewHandle, { data, url }: WebViewMessage) {
      const { name, payload, id } = jsonParseSafely<NamedMessage>(data) ?? {};
      if (typeof name !== "string" || !isTrusted(url)) return;
      if (isDebugging) unionLogger.debug(`[webview] ${name}`);
      pages.set(view, new URL(url).origin);
      // Loops over a copy, so a handler may unsubscribe or add others while it runs.
      for (const listener of [...(listeners.get(name) ?? [])]) listener(payload);
      // Names such as "toString" are inherited by plain objects; only the table's own entries
      // count as requests.
      if (!Object.hasOwn(requests, name)) return;
      const answer = await requests[name]?.(payload);
      // Compared with undefined so that an id of 0 is answered too. A view detached during the
      // await has left pages, and send then drops the answer.
      if (id !== undefined) send(view, { id, payload: answer });
    },
  };
}

export type WebViewKit = ReturnType<typeof createWebViewKit>;

/** Opens other addresses outside the app, if they are safe. */
export function KitWebView({
  kit,
  ref,
  onMessage,
  onShouldStartLoadWithRequest,
  ...props
}: WebViewProps & { kit: WebViewKit }) {
  const view = useRef<WebViewHandle>(null);
  // One handle for the component's lifetime: the kit uses it as a Map key, so it must not change,
  // while view.current may.
  const [page] = useState<WebViewHandle>(() => ({
    goBack: () => view.current?.goBack(),
    postMessage: (text, origin) => view.current?.postMessage(text, origin),
  }));
  useImperativeHandle(ref, () => page, [page]);
  useEffect(() => kit.attach(page), [kit, page]);

  const [hasFailed, setHasFailed] = useState(false);
  // Shown by the screen's error boundary.
  if (hasFailed) throw new AxiosError("The page did not load", AxiosError.ERR_NETWORK);

  const shouldLoad = ({ url }: { url: string }) => {
    // Only an explicit false stops here; a missing callback or an undefined result goes on to the
    // address check.
    if (onShouldStartLoadWithRequest?.({ url }) === false) return false;
    if (isWebUrl(url) || url === "about:blank") return true;
    void openExternal(url);
    return false;
  };

  return (
    <WebView
      onOpenWindow={(url) => void openExternal(url)}
      onError={() => setHasFailed(true)}
      {...props}
      ref={view}
      onShouldStartLoadWithRequest={shouldLoad}
      onMessage={(message) => {
        void kit.receive(page, message);
        onMessage?.(message);
      }}
    />
  );
}
