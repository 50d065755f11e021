/*
 * Sends one's own message to a party and keeps its text until the outcome is known. Success drops
 * the text, a refusal restores the input and is explained, and a missing answer is put aside in
 * `open`. `conclude` later judges that one by the message list, so the list has to be up to date
 * before it is called. `noteArrival` drops the text as soon as the message itself comes in.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import { useIsMounted } from "@/components/common/hooks/useIsMounted";
import { partyChatDraftKey } from "@/features/chat/drafts/draftKeys";
import type { SocketAck } from "@/features/chat/records";
import { NO_ANSWER } from "@/features/chatEngine/connection/NO_ANSWER";
import { usePendingText } from "@/features/chatEngine/drafts/usePendingText";
import type { KnownRequest } from "@/features/chatEngine/records";
import { useLogGeneratePartyChatEvent } from "@/features/partyChat/analytics/useLogGeneratePartyChatEvent";
import { getPartyChatMessageList } from "@/features/partyChat/api/getPartyChatMessageList";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import type { PartySendRequest } from "@/features/partyChat/contexts/PartyChatSocketContext";
import { usePartyChatMessageListActions } from "@/features/partyChat/messages/usePartyChatMessageListActions";
import type { PartyMessage } from "@/features/partyChat/records";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import type { usePartyRefusal } from "./usePartyRefusal";
import type { TurnRecord } from "./useTurnRecord";

/** Others talk meanwhile: one's own last message lies among so many. */
const NEWEST = 60;

type Options = { turn: TurnRecord; explain: ReturnType<typeof usePartyRefusal> };
type Failure = { requestId?: string; error: NonNullable<SocketAck["error"]> };
type Request = (event: string, payload: object) => Promise<SocketAck>;

/**
 * Reads the store at the moment of the call, so a callback that runs late compares with the
 * current user.
 */
const getOwnId = () => useUserProfileStore.getState().userProfile?.userId;

/** The text that is on its way: it is kept until the server has it, and comes back when it never got there. */
export function usePartySending({ turn, explain }: Options) {
  const queryClient = useQueryClient();
  const { partyChatId, partyChatStatus } = usePartyChatDataState();
  const list = usePartyChatMessageListActions();
  const events = useLogGeneratePartyChatEvent();
  const isMounted = useIsMounted();
  const pendingText = usePendingText({
    draftKey: partyChatDraftKey(partyChatId),
    // The limit counts everybody's messages: if 58 of the 60 are from others, two are returned.
    async loadNewest() {
      const { messages } = await getPartyChatMessageList({ partyChatId, limit: NEWEST });
      return messages.filter(({ userId }) => userId === getOwnId());
    },
    isDoneOnArrival: true,
  });

  /** Sent into a line that was cut: whether it has arrived only the server knows. */
  const open = useRef<Failure | undefined>(undefined);

  return {
    settle: pendingText.settle,
    // The failure is taken out before it is judged, so a second call explains nothing.
    conclude() {
      const { requestId = "", error } = open.current ?? {};
      open.current = undefined;
      // If the list has the request, the message arrived and only its answer was lost.
      if (error && !list.hasRequest(requestId)) explain(error);
    },

    /** A member's message: if it is one's own, its text isn't needed any more. */
    noteArrival(message: PartyMessage) {
      if (message.userId !== getOwnId()) return;
      pendingText.takeBack(message);
      pendingText.drop(message.requestId);
      if (message.phase === "playing") void refreshBalances(queryClient);
    },

    async send(
      { eventName, message, requestId, shortcutUsage, ...callbacks }: PartySendRequest,
      request: Request,
    ) {
      // Comes before the logging, so that the start event carries this message's new group id and
      // shortcut.
      turn.noteSending(shortcutUsage);
      events.logGenerateStart({
        chatEventProperties: turn.read(),
        isWaiting: partyChatStatus === "waiting",
      });
      // Registered before the request goes out, because the message may come in while its answer
      // is still awaited.
      pendingText.begin({ restoreInput: callbacks.restoreInputCallback });
      const { result, data, error } = await request(eventName, { message, requestId });
      // Whoever has left finds out when they return.
      if (!isMounted()) return;
      if (result === "success") {
        // An answer may bring the message along; it then goes into the list without waiting for
        // its arrival.
        const known = data as KnownRequest<PartyMessage> | undefined;
        if (known?.message) list.storeMessage(known.message);
        pendingText.drop(requestId);
        callbacks.handleSuccessCallback?.();
        return;
      }
      // The message may have arrived all the same, and restoring its text now could get it sent
      // twice.
      if (error?.statusCode === NO_ANSWER.error.statusCode) {
        open.current = { requestId, error };
        return;
      }
      // Without an error the text still comes back, just unexplained.
      callbacks.restoreInputCallback();
      if (error) explain(error);
    },
  };
}
