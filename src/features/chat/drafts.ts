import { create } from "zustand";
import { Dialog } from "@/components/common/popups/Dialog";
import { isEmptyMessage } from "@/lib/markdownText";
import { replaceShortcutTokensWithSlashName } from "@/lib/shortcutTokens";
import { useRedirectUrlStore } from "@/services/session/guestStores";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";
import type { BaseMessage } from "./records";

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

/** The drafts of all rooms, persisted. */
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
  /** The id of the story or character. */
  characterId: string;
  draftKey: string;
};

/**
 * Moves the text that the user wrote as a guest into the draft of the new room. Without a room, the text is kept for
 * the next one until the user signs out.
 */
export function restoreGuestDraft({ screen, characterId, draftKey }: Room) {
  const { redirectUrl, clearRedirectUrl } = useRedirectUrlStore.getState();
  const { params, prefillText } = redirectUrl ?? {};
  const wantedId = (params as { characterId?: string } | undefined)?.characterId;
  if (!prefillText || redirectUrl?.screen !== screen || wantedId !== characterId) return;
  useChatInputDraftStore.getState().setDraft(draftKey, prefillText);
  clearRedirectUrl();
}

const DIALOG_TEXTS = {
  send: { title: "메시지를 전송할까요?", start: "발화를 시작하면" },
  edit: { title: "메시지를 수정할까요?", start: "수정을 시작하면" },
  /** In character chats. */
  editAnswer: { title: "답변을 수정할까요?", start: "수정을 시작하면" },
};

type DraftReplacement = {
  purpose: keyof typeof DIALOG_TEXTS;
  /** The input's text. */
  written: string;
  /** Its replacement. */
  next?: string;
};

/** Asks before a written draft is replaced. */
export function confirmDiscardDraft({ purpose, written, next }: DraftReplacement, onConfirm: () => unknown) {
  if (isEmptyMessage(written) || written === next) {
    onConfirm();
    return;
  }
  const { title, start } = DIALOG_TEXTS[purpose];
  void Dialog.open({
    title,
    description: `${start}\n작성 중인 내용은 사라져요`,
    primaryActionLabel: "확인",
    onPressPrimaryAction: onConfirm,
    secondaryActionLabel: "취소",
  });
}

/**
 * After a reconnection or restart: restores a sent text to the input if the server hasn't received it.
 * `readMessages` resolves with the newest messages, newest first.
 */
export async function resolvePendingText(
  draftKey: string,
  readMessages: () => Promise<BaseMessage[] | undefined>,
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
  // An unanswered message stays pending: its request can still fail.
  else if (newest !== messages[0]) flushPending(draftKey);
}
