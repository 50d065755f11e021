import { useRef } from "react";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import type { EngineMessage } from "@/features/chatEngine/records";
import { replaceShortcutTokensWithSlashName } from "@/lib/shortcutTokens";

const asTyped = ({ content }: EngineMessage) => replaceShortcutTokensWithSlashName(content);

type Options = {
  draftKey: string;
  /** The newest messages of the room, the newest first. */
  loadNewest: () => Promise<EngineMessage[]>;
  /** A message that has arrived never comes back; else it may until it has its answer. */
  isDoneOnArrival?: boolean;
};

type Request = {
  /** The reader's message before this one: they may say the same twice. */
  messageBefore?: string;
  /** Puts the text back with its chip and cursor. */
  restoreInput?: () => void;
};

/** The text that was sent and not answered yet: it comes back when it never arrived. */
export function usePendingText({ draftKey, loadNewest, isDoneOnArrival = false }: Options) {
  const store = useChatInputDraftStore.getState;
  const read = () => store().drafts[draftKey] ?? { draft: "", pending: "" };
  const request = useRef<Request | undefined>(undefined);

  function restore() {
    const { restoreInput } = request.current ?? {};
    if (restoreInput) restoreInput();
    else store().restorePending(draftKey);
  }

  const getOwnId = () => {
    const { draftId, pending, pendingId } = read();
    return pending ? pendingId : draftId;
  };

  /** Services that don't know the ids of requests leave only the text to go by. */
  const isMine = (message: EngineMessage) => {
    const { pending, returned } = read();
    if (message.requestId) return message.requestId === getOwnId();
    const sent = pending || (request.current && returned);
    return message._id !== request.current?.messageBefore && asTyped(message) === sent;
  };

  /** After a cut line or a restart only the server knows whether the text arrived. Rejects when it can't be asked. */
  async function settle(): Promise<void> {
    const { pending, returned } = read();
    const messageId = getOwnId();
    if (!pending && !returned) return;
    const asked = request.current;
    const messages = await loadNewest();
    if (asked !== request.current || getOwnId() !== messageId) return;
    const mine = messages.filter(({ role }) => role === "user");
    const stored =
      mine.find(({ requestId }) => requestId && requestId === messageId) ?? mine.slice(0, 1).find(isMine);
    if (!stored) return restore();
    store().confirmPending(draftKey, asTyped(stored));
    // While its answer is still being written the text may yet come back.
    if (isDoneOnArrival || stored !== messages[0]) store().flushPending(draftKey);
  }

  return {
    /** What goes out now speaks for itself. */
    begin(next: Request) {
      request.current = next;
    },
    restore,
    /** The text of this request has its answer. */
    drop: (requestId?: string) => store().flushPending(draftKey, requestId),
    /** A message has arrived: if it went back into the input, it must not be sent and paid again. */
    takeBack(message: EngineMessage) {
      if (!read().pending && isMine(message)) store().confirmPending(draftKey, asTyped(message));
    },
    /** The server had this message already, maybe with less text: the rest goes back into the input. */
    keepRest: (message: EngineMessage) => store().confirmPending(draftKey, asTyped(message)),
    settle,
  };
}
