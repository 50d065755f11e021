import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import type { EngineMessage } from "@/features/chatEngine/records";
import { replaceShortcutTokensWithSlashName } from "@/lib/shortcutTokens";

/**
 * After a lost connection or a restart: a sent text that the server doesn't have returns to the input. `messages` are
 * the room's newest, newest first.
 */
export function settlePendingText(draftKey: string, messages: EngineMessage[], restoreInput?: () => void) {
  const { drafts, flushPending, restorePending } = useChatInputDraftStore.getState();
  const pending = drafts[draftKey]?.pending;
  if (!pending) return;
  const newest = messages.find(({ role }) => role === "user");
  const hasArrived = newest && replaceShortcutTokensWithSlashName(newest.content) === pending;
  if (!hasArrived) (restoreInput ?? (() => restorePending(draftKey)))();
  // Until it is answered, the request can still fail.
  else if (newest !== messages[0]) flushPending(draftKey);
}
