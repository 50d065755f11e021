/*
 * Reads the room's paged messages and builds the edits of their cached copies. Both hooks take the
 * room from the party chat context. The reader turns it into a query whose `phase` depends on the
 * party's status and the talk setting, while the edits are bound to `partyChatId` alone and match
 * a message with a list by phase.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useMemo } from "react";
import { createMessageListActions } from "@/features/chat/messageCache";
import { useMessageList, useNextPage } from "@/features/chat/messageList";
import { flattenMessagePages } from "@/features/chat/messagePages";
import { type PartyChatDataState, usePartyChatDataState } from "./contexts/PartyChatDataContext";
import { partyChatInfinityQuery } from "./queries";
import type { PartyMessage } from "./records";

type Room = Pick<PartyChatDataState, "partyChatId" | "partyChatStatus" | "userTalkViewEnabled">;

/** The query of the displayed messages, without user talk if it is hidden. */
export const getPartyMessageList = ({ partyChatId, partyChatStatus, userTalkViewEnabled }: Room) =>
  partyChatInfinityQuery.getPartyChatMessageList({
    partyChatId,
    phase: partyChatStatus === "playing" && !userTalkViewEnabled ? "playing" : undefined,
  });

/**
 * One shared array keeps `messages` identical across renders while there is no data. `hasFailed`
 * also compares against it, so a failed refetch over loaded messages doesn't count as a failure.
 */
const NO_MESSAGES: PartyMessage[] = [];

/** The room's loaded messages, newest first. */
export function useGetPartyChatMessageList() {
  const room = usePartyChatDataState();
  const query = getPartyMessageList(room);
  const { data = NO_MESSAGES, ...loading } = useMessageList({ query, select: flattenMessagePages });
  return {
    messages: data,
    isLoading: loading.isPending,
    hasFailed: loading.isError && data === NO_MESSAGES,
    isFetchNextPageError: loading.isFetchNextPageError,
    refetch: () => void loading.refetch(),
    handleFetchNextPage: useNextPage(loading),
  };
}

const [name] = partyChatInfinityQuery.getPartyChatMessageList._def;

/** Edits of the room's cached messages. */
export function usePartyChatMessageListActions() {
  const queryClient = useQueryClient();
  const { partyChatId } = usePartyChatDataState();
  return useMemo(
    () =>
      createMessageListActions<PartyMessage>(queryClient, {
        name,
        room: { partyChatId },
        getTurnId: ({ _id }) => _id,
        loadMessage: () => Promise.reject(new Error("Parties load their messages page by page")),
        // A list without a phase takes messages of both phases; one with phase "playing" turns a
        // "waiting" message away.
        belongsTo: ({ phase }, message) => phase === undefined || phase === message.phase,
      }),
    [queryClient, partyChatId],
  );
}
