import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

export type ChatInputDraft = {
  /** What the input shows. */
  draft: string;
  /** The last message sent whose answer has not arrived yet. */
  pending: string;
};

type ChatInputDraftState = {
  drafts: Record<string, ChatInputDraft>;
  setDraft: (key: string, draft: string) => void;
  cachePending: (key: string, pending: string) => void;
  flushPending: (key: string) => void;
  restorePending: (key: string) => void;
  clearAll: () => void;
};

const EMPTY: ChatInputDraft = { draft: "", pending: "" };

/** The text of every chat input, so that nothing typed is lost by leaving a room or the app. */
export const useChatInputDraftStore = create<ChatInputDraftState>()(
  typedPersist(
    (set, get) => {
      const write = (key: string, change: Partial<ChatInputDraft>) => {
        const { drafts } = get();
        set({ drafts: { ...drafts, [key]: { ...(drafts[key] ?? EMPTY), ...change } } });
      };
      const remove = (key: string) => {
        const { [key]: removed, ...drafts } = get().drafts;
        if (removed) set({ drafts });
      };
      return {
        drafts: {},
        setDraft(key, draft) {
          if (draft || get().drafts[key]?.pending) write(key, { draft });
          else remove(key);
        },
        cachePending: (key, pending) => write(key, { pending }),
        flushPending(key) {
          const entry = get().drafts[key];
          if (!entry?.pending) return;
          if (entry.draft) write(key, { pending: "" });
          else remove(key);
        },
        restorePending(key) {
          const pending = get().drafts[key]?.pending;
          if (pending) write(key, { draft: pending, pending: "" });
        },
        clearAll: () => set({ drafts: {} }),
      };
    },
    { name: STORAGE_KEY.CHAT_INPUT_DRAFTS },
  ),
);
