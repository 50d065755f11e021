import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useLayoutEffect } from "react";
import { useStreamingAnswerStore } from "@/features/chatEngine/answers/useStreamingAnswerStore";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePartyChatMessageListActions } from "@/features/partyChat/messages/usePartyChatMessageListActions";
import { partyChatInfinityQuery } from "@/features/partyChat/partyChatInfinityQuery";

/** What was left half-written when the room was closed goes; what came of it is told to the lists when it closes. */
export function useFreshPartyRoom() {
  const queryClient = useQueryClient();
  const { partyChatId } = usePartyChatDataState();
  const { deletePlaceholders, forgetOlderPages } = usePartyChatMessageListActions();
  useEffect(() => forgetOlderPages, [forgetOlderPages]);
  useLayoutEffect(() => {
    deletePlaceholders();
    return () => {
      useStreamingAnswerStore.getState().setAnswer(partyChatId, null);
      void queryClient.invalidateQueries({ queryKey: partyChatInfinityQuery.getPartyChatRoomList._def });
    };
  }, [queryClient, deletePlaceholders, partyChatId]);
}
