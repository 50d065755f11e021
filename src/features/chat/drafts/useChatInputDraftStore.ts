import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type ChatInputDraft = {
  /** The input's text. */
  draft: string;
  /** The last sent message whose answer has not arrived yet. */
  pending: string;
};

type ChatInputDraftState = {
  drafts: Record<string, ChatInputDraft>;
  setDraft: (key: string, draft: string) => void;
  cachePending: (key: string, pending: string) => void;
  flushPending: (key: string) => void;
  /** Puts the pending text back into the draft, before anything typed since. */
  restorePending: (key: string) => void;
  clearAll: () => void;
};

const EMPTY: ChatInputDraft = { draft: "", pending: "" };

/** The text of every chat input. It survives leaving the room and restarting the app. */
export const useChatInputDraftStore = create<ChatInputDraftState>()(
  typedPersist(
    (set, get) => {
      const read = (key: string) => get().drafts[key] ?? EMPTY;
      const write = (key: string, change: Partial<ChatInputDraft>) => {
        const { [key]: old = EMPTY, ...others } = get().drafts;
        const entry = { ...old, ...change };
        set({ drafts: entry.draft || entry.pending ? { ...others, [key]: entry } : others });
      };
      return {
        drafts: {},
        setDraft: (key, draft) => write(key, { draft }),
        cachePending: (key, pending) => write(key, { pending }),
        flushPending(key) {
          if (read(key).pending) write(key, { pending: "" });
        },
        restorePending(key) {
          const { draft, pending } = read(key);
          if (pending) write(key, { draft: [pending, draft].filter(Boolean).join("\n"), pending: "" });
        },
        clearAll: () => set({ drafts: {} }),
      };
    },
    { name: STORAGE_KEY.CHAT_INPUT_DRAFTS },
  ),
);
