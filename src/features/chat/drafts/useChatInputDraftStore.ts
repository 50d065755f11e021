import { create } from "zustand";
import { uuid } from "@/lib/uuid";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";
import { editDraftKey } from "./draftKeys";
import { keepWindowDrafts } from "./keepWindowDrafts";

/** A stored message that is being changed. */
export type EditedMessage = { _id: string; chatId: string; content: string };

export type ChatInputDraft = {
  /** What the input shows. */
  draft: string;
  /** The last message sent whose answer has not arrived yet. */
  pending: string;
  /** The own id of the message that waits, or that has come back and may have arrived all the same. */
  messageId?: string;
  /** What has come back: the draft begins with it. */
  returned?: string;
  edited?: EditedMessage;
};

export type ChatInputDrafts = {
  drafts: Record<string, ChatInputDraft>;
  /** When somebody has signed out last: nothing older may come back. */
  clearedAt: number;
};

type ChatInputDraftState = ChatInputDrafts & {
  setDraft: (key: string, draft: string) => void;
  cachePending: (key: string, pending: string, messageId?: string) => void;
  /** With a message's id only when it is that one that waits. */
  flushPending: (key: string, messageId?: string) => void;
  /** Puts the text that was sent back into the input, before whatever was written since. */
  restorePending: (key: string) => void;
  /** The message has arrived: the input keeps only what was written after it. Its answer may still fail. */
  confirmPending: (key: string, arrived: string) => void;
  startEdit: (message: EditedMessage, text: string) => void;
  forget: (key: string) => void;
  clearAll: () => void;
};

const EMPTY: ChatInputDraft = { draft: "", pending: "" };

const join = (...texts: string[]) => texts.filter(Boolean).join("\n");

/** What follows a text that stands at the beginning; nothing when another text stands there. */
function cutOff(text: string, beginning: string) {
  const [whole, start] = [text.trimStart(), beginning.trim()];
  return whole.startsWith(start) ? whole.slice(start.length).trimStart() : undefined;
}

/** An id belongs to the text that waits or has come back: once that was changed it is another message. */
function dropLostId({ messageId, returned, ...entry }: ChatInputDraft): ChatInputDraft {
  if (entry.pending) return { ...entry, messageId };
  return returned && entry.draft.startsWith(returned) ? { ...entry, messageId, returned } : entry;
}

/** The text of every chat input, so that nothing typed is lost by leaving a room or the app. */
export const useChatInputDraftStore = create<ChatInputDraftState>()(
  typedPersist(
    (set, get) => {
      const write = (key: string, change: Partial<ChatInputDraft>) => {
        const { drafts } = get();
        set({ drafts: { ...drafts, [key]: dropLostId({ ...(drafts[key] ?? EMPTY), ...change }) } });
      };
      const forget = (key: string) => {
        const { [key]: removed, ...drafts } = get().drafts;
        if (removed) set({ drafts });
      };
      return {
        drafts: {},
        clearedAt: 0,
        setDraft(key, draft) {
          const entry = get().drafts[key];
          if (draft || entry?.pending || entry?.edited) write(key, { draft });
          else forget(key);
        },
        cachePending: (key, pending, messageId) => write(key, { pending, messageId }),
        flushPending(key, messageId) {
          const entry = get().drafts[key];
          if (!entry?.pending || (messageId && entry.messageId && entry.messageId !== messageId)) return;
          if (entry.draft) write(key, { pending: "" });
          else forget(key);
        },
        restorePending(key) {
          const { draft, pending } = get().drafts[key] ?? EMPTY;
          if (pending) write(key, { draft: join(pending, draft), pending: "", returned: pending });
        },
        confirmPending(key, arrived) {
          const { draft, pending, returned = "" } = get().drafts[key] ?? EMPTY;
          if (pending)
            write(key, { pending: arrived, draft: join(cutOff(pending, arrived) ?? pending, draft) });
          else if (returned)
            write(key, {
              pending: arrived,
              draft: cutOff(draft, arrived) ?? cutOff(draft, returned) ?? draft,
            });
        },
        startEdit: (edited, text) => write(editDraftKey(edited._id), { draft: text, edited }),
        forget,
        clearAll: () => set({ drafts: {}, clearedAt: Date.now() }),
      };
    },
    { name: STORAGE_KEY.CHAT_INPUT_DRAFTS },
  ),
);

keepWindowDrafts(useChatInputDraftStore);

/** The own id of what the input holds. A text that came back keeps its id, also with more behind it. */
export const getDraftMessageId = (key: string): string => {
  const { messageId, returned } = useChatInputDraftStore.getState().drafts[key] ?? EMPTY;
  return (returned && messageId) || uuid();
};
