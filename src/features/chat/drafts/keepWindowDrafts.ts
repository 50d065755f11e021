import { mapValues } from "es-toolkit/object/mapValues";
import type { StoreApi } from "zustand";
import { jsonParseSafely } from "@/lib/value";
import { windowStorage } from "@/platform/storage/windowStorage";
import { thisWindow } from "@/platform/thisWindow";
import type { ChatInputDraft, ChatInputDrafts } from "./ChatInputDraft";

const KEY = "chat-input-drafts";

/** What other windows of the browser have saved, by the room's key; the newest last. */
let others: [string, ChatInputDraft][] = [];

const getEnding = ({ owner }: ChatInputDraft) => (owner ? ` ${owner}` : "");
const isOwn = ({ owner }: ChatInputDraft) => !owner || owner === thisWindow.id;

/** While a window is loaded anew another may take it for closed: then both have its texts. */
const markAsShared = (entries: [string, ChatInputDraft][]) =>
  mapValues(Object.fromEntries(entries), (entry) =>
    entry.draft || entry.pending ? { ...entry, returned: entry.draft || entry.pending } : entry,
  );

/** Several windows may write into one room: each saves its text under a name of its own. */
export const nameDraftsByWindow = <State extends ChatInputDrafts>(state: State): Partial<State> => ({
  ...state,
  drafts: Object.fromEntries(
    Object.entries(state.drafts).map(([key, entry]) => [key + getEnding(entry), entry]),
  ),
});

/** Leaves the texts of other windows to them: one that two had would be sent twice. */
export function takeOwnDrafts<State extends Partial<ChatInputDrafts>>(saved: State): State {
  const entries = Object.entries(saved.drafts ?? {}).map(([name, entry]): [string, ChatInputDraft] => [
    name.slice(0, name.length - getEnding(entry).length),
    entry,
  ]);
  others = entries.filter(([, entry]) => !isOwn(entry));
  return { ...saved, drafts: Object.fromEntries(entries.filter(([, entry]) => isOwn(entry))) };
}

/** A window that is loaded anew comes back with its own texts. Those of a closed one go to the next that starts. */
export async function keepWindowDrafts<State extends ChatInputDrafts>(store: StoreApi<State>) {
  // Asked for before anything is written: from here on the other windows know that this one is open.
  const { id } = thisWindow;
  const put = (drafts: ChatInputDrafts["drafts"]) => store.setState({ drafts } as Partial<State>);
  const saved = jsonParseSafely<Partial<ChatInputDrafts>>(windowStorage.get(KEY));
  // In what all windows share, another that saved at the same moment may have brought back what this one had dropped.
  if (saved.clearedAt === store.getState().clearedAt)
    put(markAsShared(Object.entries(saved.drafts ?? {}).filter(([, entry]) => isOwn(entry))));

  store.subscribe(({ clearedAt, drafts }, before) => {
    if (drafts !== before.drafts) windowStorage.set(KEY, JSON.stringify({ clearedAt, drafts }));
  });

  const owners = others.map(([, { owner = "" }]) => owner);
  if (!owners.length) return;
  const closed = await thisWindow.findClosed([...new Set(owners)]);
  const { drafts } = store.getState();
  // Of two for one room the older waits until that room's input is free.
  const left = new Map(others.filter(([key, { owner = "" }]) => closed.includes(owner) && !drafts[key]));
  if (!left.size) return;
  const add = (entries: [string, ChatInputDraft][]) =>
    put({ ...store.getState().drafts, ...markAsShared(entries) });
  // First as they are: only what this window has saved itself goes when it gets another name.
  add([...left]);
  add([...left].map(([key, entry]) => [key, { ...entry, owner: id }]));
}
