import axios from "axios";
import { AppState } from "react-native";
import { wait } from "@/lib/async";
import { ENV } from "./env";

export type DocumentData = Record<string, unknown>;
type Listener = (data: DocumentData | undefined) => void;
type Answer = { tag: string; documents: Record<string, DocumentData | null> };

/** The first screen has the connections to itself before one of them is kept waiting for changes. */
const SETTLING_MS = 3000;
const RETRY_MS = 5000;
/** The service answers sooner; a connection that is silent for longer has died unnoticed. */
const SILENCE_MS = 40_000;

const watched = new Map<string, Set<Listener>>();
let connection: AbortController | undefined;
let isConnecting = false;
let hasSettled = false;

function deliver({ documents }: Answer) {
  for (const [path, data] of Object.entries(documents)) {
    for (const listener of watched.get(path) ?? []) listener(data ?? undefined);
  }
}

/** An app that nobody looks at keeps no connection. */
const untilInFront = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== "background") return resolve();
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "background") return;
      subscription.remove();
      resolve();
    });
  });

/** The service answers at once when it knows another state than `tag` names, else as soon as it does. */
async function listen(signal: AbortSignal) {
  const paths = [...watched.keys()].join(",");
  let tag = "";
  while (!signal.aborted) {
    try {
      const request = { params: { paths, tag }, signal, timeout: SILENCE_MS };
      const { data } = await axios.get<Answer | "">(ENV.DOCUMENTS_URL, request);
      if (signal.aborted) return;
      if (data) {
        tag = data.tag;
        deliver(data);
      }
      if (!hasSettled) await wait(SETTLING_MS);
      hasSettled = true;
    } catch {
      if (!signal.aborted) await wait(RETRY_MS);
    }
    await untilInFront();
  }
}

/** One connection serves all documents; it opens when all who start watching together have spoken. */
function reconnect() {
  if (isConnecting) return;
  isConnecting = true;
  queueMicrotask(() => {
    isConnecting = false;
    connection?.abort();
    connection = watched.size ? new AbortController() : undefined;
    if (connection) void listen(connection.signal);
  });
}

/** Calls back with the document's fields now and after each change, until the returned function is called. */
export function watchDocument(collection: string, doc: string, listener: Listener): () => void {
  const path = `${collection}/${doc}`;
  const listeners = watched.get(path) ?? new Set();
  watched.set(path, listeners.add(listener));
  reconnect();
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    watched.delete(path);
    reconnect();
  };
}
