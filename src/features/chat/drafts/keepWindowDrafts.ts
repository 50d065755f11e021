import type { StoreApi } from "zustand";
import { jsonParseSafely } from "@/lib/value";
import { windowStorage } from "@/platform/storage/windowStorage";
import { thisWindow } from "@/platform/thisWindow";
import type { ChatInputDraft, ChatInputDrafts } from "./useChatInputDraftStore";

const KEY = "chat-input-drafts";

type Entries = Record<string, ChatInputDraft>;

/** What other windows of the browser have saved. */
let others: Entries = {};

/** Leaves the texts of other windows to them: one that two had would be sent twice. */
export function leaveOthersDrafts<State extends Partial<ChatInputDrafts>>(saved: State): State {
  const entries = Object.entries(saved.drafts ?? {});
  const isOthers = ([, { owner }]: [string, ChatInputDraft]) => Boolean(owner) && owner !== thisWindow.id;
  others = Object.fromEntries(entries.filter(isOthers));
  return { ...saved, drafts: Object.fromEntries(entries.filter((entry) => !isOthers(entry))) };
}

/**
 * Two windows may write into the same room. What is saved for all is the text of the one that wrote last; loaded
 * anew, each window comes back with its own. The texts of a window that was closed go to the next one.
 */
export async function keepWindowDrafts<State extends ChatInputDrafts>(store: StoreApi<State>) {
  const add = (entries: Entries) => {
    const { drafts } = store.getState();
    if (Object.keys(entries).length) store.setState({ drafts: { ...drafts, ...entries } } as Partial<State>);
  };
  const saved = jsonParseSafely<Partial<ChatInputDrafts>>(windowStorage.get(KEY));
  if (saved.clearedAt === store.getState().clearedAt) add(saved.drafts ?? {});

  store.subscribe(({ clearedAt, drafts }, before) => {
    if (drafts !== before.drafts) windowStorage.set(KEY, JSON.stringify({ clearedAt, drafts }));
  });

  const owners = Object.values(others).map(({ owner = "" }) => owner);
  if (!owners.length) return;
  const closed = await thisWindow.findClosed([...new Set(owners)]);
  const { drafts } = store.getState();
  const left = Object.entries(others).filter(
    ([key, { owner = "" }]) => closed.includes(owner) && !drafts[key],
  );
  add(Object.fromEntries(left.map(([key, entry]) => [key, { ...entry, owner: thisWindow.id }])));
}
