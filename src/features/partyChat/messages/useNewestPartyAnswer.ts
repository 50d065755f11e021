import type { InfiniteData } from "@tanstack/react-query";
import { isPlaceholder } from "@/features/chatEngine/messages/joinMissed";
import { useMessageList } from "@/features/chatEngine/messages/useMessageList";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePartyChatSocketState } from "@/features/partyChat/contexts/PartyChatSocketContext";
import type { PartyMessage } from "@/features/partyChat/records";
import { getPartyMessageList } from "./getPartyMessageList";

const findNewestAnswer = ({ pages }: InfiniteData<{ messages: PartyMessage[] }>) =>
  pages
    .flatMap(({ messages }) => messages)
    .find((message) => message.role === "assistant" && !isPlaceholder(message)) ?? null;

/**
 * What the story said last. After a cry for help nobody is told a price before the server has said that there is one,
 * and an answer that failed is paid already.
 */
export function useNewestPartyAnswer() {
  const query = getPartyMessageList(usePartyChatDataState());
  const { hasAnswerFailed } = usePartyChatSocketState();
  const { isHelp = false, error } = useMessageList({ query, select: findNewestAnswer }).data ?? {};
  return { isHelp, hasFailed: hasAnswerFailed || error !== undefined };
}
