/*
 * Tells whether the newest real assistant answer failed. Two sources are combined, the displayed
 * message list and the socket state's flag, and either one is enough.
 */
import type { InfiniteData } from "@tanstack/react-query";
import { isPlaceholder } from "@/features/chatEngine/messages/joinMissed";
import { useMessageList } from "@/features/chatEngine/messages/useMessageList";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePartyChatSocketState } from "@/features/partyChat/contexts/PartyChatSocketContext";
import type { PartyMessage } from "@/features/partyChat/records";
import { getPartyMessageList } from "./getPartyMessageList";

/**
 * `find` stops at the first match, so the pages must be newest first. Given a placeholder, a good
 * answer and an older failed one, the result is false.
 */
const hasNewestFailed = ({ pages }: InfiniteData<{ messages: PartyMessage[] }>) =>
  pages
    .flatMap(({ messages }) => messages)
    .find((message) => message.role === "assistant" && !isPlaceholder(message))?.error !== undefined;

/** An answer that failed is paid already, so that its retry costs nothing. */
export function useHasAnswerFailed() {
  const query = getPartyMessageList(usePartyChatDataState());
  const { hasAnswerFailed } = usePartyChatSocketState();
  return useMessageList({ query, select: hasNewestFailed }).data || hasAnswerFailed;
}
