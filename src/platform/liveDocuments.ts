import axios from "axios";
import { AppState } from "react-native";
import { wait } from "@/lib/async";
import { ENV } from "./env";

export type DocumentData = Record<string, unknown>;
type Listener = (data: DocumentData | undefined) => void;
type PollResponse = { tag: string; documents: Record<string, DocumentData | null> };

/** Delay before the first long poll, because it occupies a connection during the start. */
const START_DELAY_MS = 3000;
const RETRY_MS = 5000;
/** Longer than the service's own timeout for long polls. */
const POLL_TIMEOUT_MS = 40_000;

const listenersByPath = new Map<string, Set<Listener>>();
let connection: AbortController | undefined;
let isConnecting = false;
let hasStarted = false;

function deliver({ documents }: PollResponse) {
  for (const [path, data] of Object.entries(documents)) {
    for (const listener of listenersByPath.get(path) ?? []) listener(data ?? undefined);
  }
}

/** The app doesn't poll in the background. */
const waitForForeground = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== "background") return resolve();
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "background") return;
      subscription.remove();
      resolve();
    });
  });

/** Long polling: the service responds when the documents differ from the state that `tag` identifies. */
async function poll(signal: AbortSignal) {
  const paths = [...listenersByPath.keys()].join(",");
  let tag = "";
  while (!signal.aborted) {
    try {
      const request = { params: { paths, tag }, signal, timeout: POLL_TIMEOUT_MS };
      const { data } = await axios.get<PollResponse | "">(ENV.DOCUMENTS_URL, request);
      if (signal.aborted) return;
      if (data) {
        tag = data.tag;
        deliver(data);
      }
      if (!hasStarted) await wait(START_DELAY_MS);
      hasStarted = true;
    } catch {
      if (!signal.aborted) await wait(RETRY_MS);
    }
    await waitForForeground();
  }
}

/** Polls all documents in one request. Waits a microtask, so that simultaneous changes cause one reconnection. */
function reconnect() {
  if (isConnecting) return;
  isConnecting = true;
  queueMicrotask(() => {
    isConnecting = false;
    connection?.abort();
    connection = listenersByPath.size ? new AbortController() : undefined;
    if (connection) void poll(connection.signal);
  });
}

/** Reports the document's fields and each change, until the returned function is called. */
export function watchDocument(collection: string, doc: string, listener: Listener): () => void {
  const path = `${collection}/${doc}`;
  const listeners = listenersByPath.get(path) ?? new Set();
  listenersByPath.set(path, listeners.add(listener));
  reconnect();
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    listenersByPath.delete(path);
    reconnect();
  };
}
