import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import type { EngineMessage } from "@/features/chatEngine/records";
import { replaceShortcutTokensWithSlashName } from "@/lib/shortcutTokens";

/**
 * After a lost connection or a restart: reads the room's newest messages, newest first. A sent text that the server
 * doesn't have returns to the input.
 */
export async function settlePendingText(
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
