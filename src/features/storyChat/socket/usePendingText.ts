import { episodeChatDraftKey } from "@/features/chatInput/draftKeys";
import { useChatInputDraftStore } from "@/features/chatInput/useChatInputDraftStore";
import { getChatMessageList } from "@/features/storyChat/getChatMessageList";
import { replaceShortcutTokensWithSlashName } from "@/lib/shortcutTokens";

/** The text that was sent and not answered yet: it comes back when it never arrived. */
export function usePendingText(chatId: string) {
  const key = episodeChatDraftKey(chatId);
  const { cachePending, flushPending, setDraft } = useChatInputDraftStore.getState();

  function restore() {
    const { draft = "", pending = "" } = useChatInputDraftStore.getState().drafts[key] ?? {};
    if (pending) setDraft(key, draft && draft !== pending ? `${pending}\n${draft}` : pending);
    flushPending(key);
  }

  return {
    keep: (message: string) => cachePending(key, replaceShortcutTokensWithSlashName(message)),
    drop: () => flushPending(key),
    restore,
    /** After a cut line or a restart only the server knows whether the text arrived. */
    async settle() {
      const pending = useChatInputDraftStore.getState().drafts[key]?.pending;
      if (!pending) return;
      const { messages } = await getChatMessageList({ chatId, limit: 4 });
      const isStored = messages.some(
        ({ role, content }) => role === "user" && replaceShortcutTokensWithSlashName(content) === pending,
      );
      if (isStored) flushPending(key);
      else restore();
    },
  };
}
