import { create } from "zustand";
import { Dialog } from "@/components/common/popups/Dialog";
import { isEmptyMessage } from "@/lib/markdownText";
import { replaceShortcutTokensWithSlashName } from "@/lib/shortcutTokens";
import { useRedirectUrlStore } from "@/services/session/guestStores";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";
import type { EngineMessage } from "./records";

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

export const episodeChatDraftKey = (chatId: string) => `episode-${chatId}`;
export const characterChatDraftKey = (chatId: string) => `character-${chatId}`;
export const partyChatDraftKey = (partyChatId: string) => `party-${partyChatId}`;

type Room = {
  screen: "EpisodeChatScreen" | "CharacterChatScreen";
  /** The story's or the character's. */
  characterId: string;
  draftKey: string;
};

/**
 * Puts what somebody wrote as a guest into the input of their new room. When no room came of it, the text waits for
 * the work's next one, until they sign out.
 */
export function restoreGuestDraft({ screen, characterId, draftKey }: Room) {
  const { redirectUrl, clearRedirectUrl } = useRedirectUrlStore.getState();
  const { params, prefillText } = redirectUrl ?? {};
  const wantedId = (params as { characterId?: string } | undefined)?.characterId;
  if (!prefillText || redirectUrl?.screen !== screen || wantedId !== characterId) return;
  useChatInputDraftStore.getState().setDraft(draftKey, prefillText);
  clearRedirectUrl();
}

const QUESTIONS = {
  send: { title: "메시지를 전송할까요?", start: "발화를 시작하면" },
  edit: { title: "메시지를 수정할까요?", start: "수정을 시작하면" },
  /** In a talk with a character. */
  editAnswer: { title: "답변을 수정할까요?", start: "수정을 시작하면" },
};

type Change = {
  purpose: keyof typeof QUESTIONS;
  /** What stands in the input. */
  written: string;
  /** What takes its place. */
  next?: string;
};

/** Asks before something else takes the place of what the reader is writing, if anything gets lost by it. */
export function confirmDiscardDraft({ purpose, written, next }: Change, onConfirm: () => unknown) {
  if (isEmptyMessage(written) || written === next) {
    onConfirm();
    return;
  }
  const { title, start } = QUESTIONS[purpose];
  void Dialog.open({
    title,
    description: `${start}\n작성 중인 내용은 사라져요`,
    primaryActionLabel: "확인",
    onPressPrimaryAction: onConfirm,
    secondaryActionLabel: "취소",
  });
}

/**
 * After a lost connection or a restart: reads the room's newest messages, newest first. A sent text that the server
 * doesn't have returns to the input.
 */
export async function resolvePendingText(
  draftKey: string,
  readMessages: () => Promise<EngineMessage[] | undefined>,
  restoreInput?: () => void,
) {
  const { flushPending, restorePending } = useChatInputDraftStore.getState();
  const getPending = () => useChatInputDraftStore.getState().drafts[draftKey]?.pending;
  const pending = getPending();
  const messages = await readMessages();
  // Another text may have been sent since.
  if (!messages || !pending || pending !== getPending()) return;
  const newest = messages.find(({ role }) => role === "user");
  const hasArrived = newest && replaceShortcutTokensWithSlashName(newest.content) === pending;
  if (!hasArrived) (restoreInput ?? (() => restorePending(draftKey)))();
  // Until it is answered, the request can still fail.
  else if (newest !== messages[0]) flushPending(draftKey);
}
