import { useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import type { SocketAck } from "@/features/chat/records";
import { NO_ANSWER } from "@/features/chatEngine/connection/NO_ANSWER";
import { usePartyChatMessageListActions } from "@/features/partyChat/messages/usePartyChatMessageListActions";
import type { PartyChatRequests } from "@/features/partyChat/records";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { uuid } from "@/lib/uuid";
import type { usePartyRefusal } from "./usePartyRefusal";

type Name = keyof Pick<PartyChatRequests, "startPartyChat" | "skip" | "proceed" | "retry">;
type Act = { name: Name; requestId: string; isConcluded: boolean };

/** What moves the party on without a message: one thing at a time, and however often it is sent, it is done once. */
export function usePartyActs(explain: ReturnType<typeof usePartyRefusal>) {
  const queryClient = useQueryClient();
  const { hasRequest } = usePartyChatMessageListActions();
  const isWaiting = useRef(false);
  /** Its receipt got lost: what came of it shows when the room has caught up. */
  const unanswered = useRef<Act | undefined>(undefined);

  return {
    conclude() {
      const { current } = unanswered;
      if (!current || current.isConcluded) return;
      void refreshBalances(queryClient);
      if (hasRequest(current.requestId)) {
        unanswered.current = undefined;
        return;
      }
      current.isConcluded = true;
      explain(NO_ANSWER.error);
    },

    async act(name: Name, request: (event: string, payload: object) => Promise<SocketAck>) {
      if (isWaiting.current) return;
      const last = unanswered.current;
      // It may still arrive: the same press once more must not be paid again.
      const requestId = last?.name === name && !hasRequest(last.requestId) ? last.requestId : uuid();
      isWaiting.current = true;
      const { error } = await request(name, { requestId });
      isWaiting.current = false;
      const isLost = error?.statusCode === NO_ANSWER.error.statusCode;
      unanswered.current = isLost ? { name, requestId, isConcluded: false } : undefined;
      if (error && !isLost) explain(error);
    },
  };
}
