import { useRef } from "react";
import { getChatMessageList } from "@/features/chat/api/getChatMessageList";
import { episodeChatDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import { replaceShortcutTokensWithSlashName } from "@/lib/shortcutTokens";

/** The text that was sent and not answered yet: it comes back when it never arrived. */
export function usePendingText(chatId: string) {
  const key = episodeChatDraftKey(chatId);
  const { cachePending, flushPending, setDraft } = useChatInputDraftStore.getState();
  const read = () => useChatInputDraftStore.getState().drafts[key] ?? { draft: "", pending: "" };
  /** The newest request, with the reader's message before it: they may say the same twice. */
  const request = useRef<{ messageBefore?: string }>({});

  /** Puts the text into the input, before whatever was written since. It still waits. */
  function restore() {
    const { draft, pending } = read();
    if (pending && !draft.startsWith(pending)) setDraft(key, draft ? `${pending}\n${draft}` : pending);
  }

  /** The text has arrived after all: what went back into the input must not be sent and paid again. */
  function takeBack() {
    const { draft, pending } = read();
    if (pending && draft === pending) setDraft(key, "");
  }

  return {
    /** A request without a message leaves nothing to wait for. */
    keep(message = "", messageBefore?: string) {
      request.current = { messageBefore };
      if (message) cachePending(key, replaceShortcutTokensWithSlashName(message));
      else flushPending(key);
    },
    drop: () => flushPending(key),
    restore,
    takeBack,
    /** After a cut line or a restart only the server knows whether the text arrived. */
    async settle() {
      const { pending } = read();
      const asked = request.current;
      if (!pending) return;
      const { messages } = await getChatMessageList({ chatId, limit: 4 });
      if (asked !== request.current) return;
      const newest = messages.find(({ role }) => role === "user");
      const isStored =
        newest !== undefined &&
        newest._id !== asked.messageBefore &&
        replaceShortcutTokensWithSlashName(newest.content) === pending;
      if (isStored) takeBack();
      else restore();
      // While its answer is still being written the text may yet come back.
      if (newest !== messages[0] || !isStored) flushPending(key);
    },
  };
}
