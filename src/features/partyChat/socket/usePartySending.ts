import { useQueryClient } from "@tanstack/react-query";
import { useIsMounted } from "@/components/common/hooks/useIsMounted";
import { partyChatDraftKey } from "@/features/chat/drafts/draftKeys";
import type { SocketAck } from "@/features/chat/records";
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
type Request = (event: string, payload: object) => Promise<SocketAck>;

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
    async loadNewest() {
      const { messages } = await getPartyChatMessageList({ partyChatId, limit: NEWEST });
      return messages.filter(({ userId }) => userId === getOwnId());
    },
    isDoneOnArrival: true,
  });

  return {
    settle: pendingText.settle,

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
      turn.noteSending(shortcutUsage);
      events.logGenerateStart({
        chatEventProperties: turn.read(),
        isWaiting: partyChatStatus === "waiting",
      });
      pendingText.begin();
      const { result, data, error } = await request(eventName, { message, requestId });
      // Whoever has left finds out when they return.
      if (!isMounted()) return;
      if (result === "success") {
        const known = data as KnownRequest<PartyMessage> | undefined;
        if (known?.message) list.storeMessage(known.message);
        pendingText.drop(requestId);
        callbacks.handleSuccessCallback?.();
        return;
      }
      // Without an answer only the server knows whether it has arrived.
      if (error?.statusCode === 0) void pendingText.settle();
      else callbacks.restoreInputCallback();
      if (error) explain(error);
    },
  };
}
