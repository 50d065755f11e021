import { jsonParseSafely } from "@/lib/value";
import type { WebViewHandle, WebViewMessage } from "@/platform/webView/props";
import { unionLogger } from "@/services/logging/unionLogger";

// biome-ignore lint/suspicious/noExplicitAny: what a page sends is checked by who reads it
type Payload = any;
type Listener = (payload: Payload) => void;

/** What pages may ask of the app, by the request's name. A page that gave an `id` gets the answer under it. */
export type PageRequests = Record<string, (payload: Payload) => unknown>;

type NamedMessage = { name?: string; payload?: unknown; id?: number } | null;

/** Joins the app with the pages of its web views. Pages that aren't trusted find nobody to talk to. */
export function createWebViewKit(isTrusted: (url: string) => boolean) {
  const listeners = new Map<string, Set<Listener>>();
  /** The open views, the one in front last, with the origin of the page that spoke there. */
  const pages = new Map<WebViewHandle, string | undefined>();
  let requests: PageRequests = {};
  let isDebugging = false;

  const send = (view: WebViewHandle | undefined, message: object) => {
    const origin = view && pages.get(view);
    if (origin) view.postMessage(JSON.stringify(message), origin);
  };

  return {
    bridge: {
      /** Returns the function that ends the subscription. */
      addEventListener(name: string, handler: Listener) {
        const known = listeners.get(name) ?? new Set();
        listeners.set(name, known.add(handler));
        return () => void known.delete(handler);
      },
    },
    /** Tells the page in front. */
    postMessage: (name: string, payload: object) => send([...pages.keys()].at(-1), { name, payload }),
    tellAllPages(name: string, payload: object) {
      for (const view of pages.keys()) send(view, { name, payload });
    },
    configure(next: PageRequests, { debug }: { debug: boolean }) {
      requests = next;
      isDebugging = debug;
    },
    attach(view: WebViewHandle) {
      pages.set(view, undefined);
      return () => void pages.delete(view);
    },
    async receive(view: WebViewHandle, { data, url }: WebViewMessage) {
      const { name, payload, id } = jsonParseSafely<NamedMessage>(data) ?? {};
      if (typeof name !== "string" || !isTrusted(url)) return;
      if (isDebugging) unionLogger.debug(`[webview] ${name}`);
      pages.set(view, new URL(url).origin);
      for (const listener of [...(listeners.get(name) ?? [])]) listener(payload);
      if (!Object.hasOwn(requests, name)) return;
      const answer = await requests[name]?.(payload);
      if (id !== undefined) send(view, { id, payload: answer });
    },
  };
}

export type WebViewKit = ReturnType<typeof createWebViewKit>;
