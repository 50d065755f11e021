import { wait } from "@/lib/wait";
import { ENV } from "./env";

export type DocumentData = Record<string, unknown>;
type Listener = (data: DocumentData | undefined) => void;
type Answer = { tag: string; documents: Record<string, DocumentData | null> };

/** The first screen has the connections to itself before one of them is kept waiting for changes. */
const SETTLING_MS = 3000;
const RETRY_MS = 5000;

const watched = new Map<string, Set<Listener>>();
let connection: AbortController | undefined;
let isConnecting = false;
let hasSettled = false;

function deliver({ documents }: Answer) {
  for (const [path, data] of Object.entries(documents)) {
    for (const listener of watched.get(path) ?? []) listener(data ?? undefined);
  }
}

/** The service answers at once when it knows another state than `tag` names, else as soon as it does. */
async function listen(signal: AbortSignal) {
  const paths = [...watched.keys()].map(encodeURIComponent).join(",");
  let tag = "";
  while (!signal.aborted) {
    try {
      const answer = await fetch(`${ENV.DOCUMENTS_URL}?paths=${paths}&tag=${tag}`, { signal });
      if (!answer.ok) throw new Error(`The documents answered ${answer.status}`);
      const news: Answer | undefined = answer.status === 200 ? await answer.json() : undefined;
      if (signal.aborted) return;
      if (news) deliver(news);
      if (news) tag = news.tag;
      if (!hasSettled) await wait(SETTLING_MS);
      hasSettled = true;
    } catch {
      if (!signal.aborted) await wait(RETRY_MS);
    }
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
