import type { StoreApi } from "zustand";
import { jsonParseSafely } from "@/lib/value";
import { windowStorage } from "@/platform/storage/windowStorage";
import type { ChatInputDrafts } from "./useChatInputDraftStore";

const KEY = "chat-input-drafts";

/**
 * Two windows of a browser may write into the same room. What is saved for all is the text of the one that wrote
 * last; loaded anew, each window comes back with its own. What a window takes over, the other may send, too.
 */
export function keepWindowDrafts<State extends ChatInputDrafts>(store: StoreApi<State>) {
  const { clearedAt, drafts } = store.getState();
  const saved = jsonParseSafely<Partial<ChatInputDrafts>>(windowStorage.get(KEY));
  let own = (saved.clearedAt === clearedAt && saved.drafts) || {};
  const takenOver = Object.entries(drafts).map(([key, entry]) => [key, { ...entry, returned: entry.draft }]);
  store.setState({ drafts: { ...Object.fromEntries(takenOver), ...own } } as Partial<State>);

  store.subscribe((now, before) => {
    if (now.drafts === before.drafts) return;
    const isOwn = (key: string) => own[key] !== undefined || now.drafts[key] !== before.drafts[key];
    own = Object.fromEntries(Object.entries(now.drafts).filter(([key]) => isOwn(key)));
    windowStorage.set(KEY, JSON.stringify({ clearedAt: now.clearedAt, drafts: own }));
  });
}
