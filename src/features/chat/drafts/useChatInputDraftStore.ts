import { create } from "zustand";
import type { ShortcutChip } from "@/features/shortcuts/records";
import { uuid } from "@/lib/uuid";
import { thisWindow } from "@/platform/thisWindow";
import { kvStorageForStores } from "@/services/storage/kvStorageForStores";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";
import type { ChatInputDraft, ChatInputDrafts, EditedMessage } from "./ChatInputDraft";
import { editDraftKey } from "./draftKeys";
import { keepWindowDrafts, nameDraftsByWindow, takeOwnDrafts } from "./keepWindowDrafts";

type ChatInputDraftState = ChatInputDrafts & {
  setDraft: (key: string, draft: string) => void;
  /** For a draft that has its text already. */
  setChip: (key: string, chip?: ShortcutChip) => void;
  cachePending: (key: string, pending: string, pendingId?: string, pendingChip?: ShortcutChip) => void;
  /** With a message's id only when it is that one that waits. */
  flushPending: (key: string, messageId?: string) => void;
  /** Puts the text that was sent back into the input, before whatever was written since. */
  restorePending: (key: string) => void;
  /** The message has arrived: the input keeps only what was written after it. Its answer may still fail. */
  confirmPending: (key: string, arrived: string) => void;
  startEdit: (message: EditedMessage, text: string) => void;
  /** The message is gone: what is being written for it can't be saved any more. */
  orphanEdit: (messageId: string) => void;
  forget: (key: string) => void;
  clearAll: () => void;
};

const EMPTY: ChatInputDraft = { draft: "", pending: "" };
const NOTHING_PENDING = { pending: "", pendingId: undefined, pendingChip: undefined };

const join = (...texts: string[]) => texts.filter(Boolean).join("\n");

/** What follows a text that stands at the beginning; nothing when another text stands there. */
function cutOff(text: string, beginning: string) {
  const [whole, start] = [text.trimStart(), beginning.trim()];
  return start && whole.startsWith(start) ? whole.slice(start.length).trimStart() : undefined;
}

/** The whole words that both texts begin with. */
function getCommonWords(one: string, other: string) {
  const [words, others] = [one.trim().split(/(\s+)/), other.trim().split(/(\s+)/)];
  const end = words.findIndex((word, index) => word !== others[index]);
  return words.slice(0, end < 0 ? words.length : end).join("");
}

/** What is left to send of a text when this one has arrived under the same id. */
function getRest(text: string, arrived: string, returned = "") {
  if (cutOff(arrived, text) !== undefined) return "";
  // Two windows that held one text may both have gone on with it.
  return cutOff(text, arrived) ?? cutOff(text, getCommonWords(returned, arrived)) ?? text;
}

/** The first of these shortcuts whose name still stands in a text that was put together anew. */
function findChip(text: string, ...chips: (ShortcutChip | undefined)[]): ShortcutChip | undefined {
  const chip = chips.find((each) => each && text.includes(`/${each.name}`));
  return chip && { ...chip, start: text.indexOf(`/${chip.name}`) };
}

/** The text of every chat input, so that nothing typed is lost by leaving a room or the app. */
export const useChatInputDraftStore = create<ChatInputDraftState>()(
  typedPersist(
    (set, get) => {
      const read = (key: string) => get().drafts[key] ?? EMPTY;
      const write = (key: string, change: Partial<ChatInputDraft>) => {
        const { draftId, returned, chip, ...entry } = { ...read(key), ...change };
        const own = entry.draft && { draftId: draftId ?? uuid(), ...(chip && { chip }) };
        const isLeft = returned && [entry.draft, entry.pending].some((text) => text.startsWith(returned));
        const owner = thisWindow.id && { owner: thisWindow.id };
        set({
          drafts: { ...get().drafts, [key]: { ...entry, ...own, ...(isLeft && { returned }), ...owner } },
        });
      };
      const forget = (key: string) => {
        const { [key]: removed, ...drafts } = get().drafts;
        if (removed) set({ drafts });
      };
      return {
        drafts: {},
        clearedAt: 0,
        setDraft(key, draft) {
          const { pending, edited } = read(key);
          if (draft || pending || edited) write(key, { draft });
          else forget(key);
        },
        setChip(key, chip) {
          if (read(key).draft && read(key).chip !== chip) write(key, { chip });
        },
        cachePending: (key, pending, pendingId, pendingChip) =>
          write(key, { pending, pendingId, pendingChip }),
        flushPending(key, messageId) {
          const { draft, pending, pendingId } = read(key);
          if (!pending || (messageId && pendingId && pendingId !== messageId)) return;
          if (draft) write(key, NOTHING_PENDING);
          else forget(key);
        },
        restorePending(key) {
          const { draft, chip, pending, pendingId, pendingChip } = read(key);
          if (!pending) return;
          const whole = join(pending, draft);
          const back = { draft: whole, draftId: pendingId, returned: pending };
          write(key, { ...back, chip: findChip(whole, pendingChip, chip), ...NOTHING_PENDING });
        },
        confirmPending(key, arrived) {
          const { draft, draftId, chip, pending, pendingChip, returned } = read(key);
          if (!pending && !draft) return;
          const rest = getRest(pending || draft, arrived, returned);
          const left = pending ? join(rest, draft) : rest;
          write(key, {
            pending: arrived,
            pendingChip: findChip(arrived, pending ? pendingChip : chip),
            draft: left,
            chip: findChip(left, chip, pendingChip),
            ...(!pending && { pendingId: draftId }),
            ...((rest || !pending) && { draftId: undefined }),
          });
        },
        startEdit: (edited, text) => write(editDraftKey(edited._id), { draft: text, edited }),
        orphanEdit(messageId) {
          const key = editDraftKey(messageId);
          if (read(key).edited) write(key, { isOrphaned: true });
        },
        forget,
        clearAll() {
          // Also what other windows have saved.
          kvStorageForStores.removeItem(STORAGE_KEY.CHAT_INPUT_DRAFTS);
          set({ drafts: {}, clearedAt: Date.now() });
        },
      };
    },
    { name: STORAGE_KEY.CHAT_INPUT_DRAFTS, partialize: nameDraftsByWindow, take: takeOwnDrafts },
  ),
);

void keepWindowDrafts(useChatInputDraftStore);
