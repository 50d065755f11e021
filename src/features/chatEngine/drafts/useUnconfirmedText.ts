import { useEffect, useState } from "react";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import type { EngineMessage } from "@/features/chatEngine/records";
import { replaceShortcutTokensWithSlashName } from "@/lib/shortcutTokens";

/** A sound line has answered by then. */
const PATIENCE_MS = 700;

/** The text that was sent while nobody has heard of its arrival, from the moment that this is worth a word. */
export function useUnconfirmedText(draftKey: string, newestOwnMessage?: EngineMessage): string | undefined {
  const { pending, pendingId } = useChatInputDraftStore(({ drafts }) => drafts[draftKey]) ?? {};
  const [lateId, setLateId] = useState<string>();
  const { requestId, content = "" } = newestOwnMessage ?? {};
  const hasArrived = requestId
    ? requestId === pendingId
    : replaceShortcutTokensWithSlashName(content) === pending;
  const waitingId = pending && !hasArrived ? pendingId : undefined;

  useEffect(() => {
    if (!waitingId) return;
    const timer = setTimeout(() => setLateId(waitingId), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [waitingId]);
  return waitingId && waitingId === lateId ? pending : undefined;
}
