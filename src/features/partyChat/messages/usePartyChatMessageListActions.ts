/*
 * Binds the shared message cache actions to the open party. The query's name and `partyChatId`
 * identify the room, and `belongsTo` matches messages with lists by phase.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useMemo } from "react";
import { createMessageListActions } from "@/features/chat/messageCache";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { partyChatInfinityQuery } from "@/features/partyChat/partyChatInfinityQuery";
import type { PartyMessage } from "@/features/partyChat/records";

const [name] = partyChatInfinityQuery.getPartyChatMessageList._def;

/** Edits of the room's cached messages, with and without the members' talk. */
export function usePartyChatMessageListActions() {
  const queryClient = useQueryClient();
  const { partyChatId } = usePartyChatDataState();
  // Memoized, so the actions keep their identity until the client or the room changes.
  return useMemo(
    () =>
      createMessageListActions<PartyMessage>(queryClient, {
        name,
        room: { partyChatId },
        getTurnId: ({ _id }) => _id,
        loadMessage: () => Promise.reject(new Error("Parties load their messages page by page")),
        // A "waiting" message fits only a list whose phase is undefined; a "playing" one fits both
        // kinds.
        belongsTo: ({ phase }, message) => phase === undefined || phase === message.phase,
      }),
    [queryClient, partyChatId],
  );
}
