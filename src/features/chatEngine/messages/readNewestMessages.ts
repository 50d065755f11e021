import type { QueryClient } from "@tanstack/react-query";
import type { EngineMessage } from "@/features/chatEngine/records";
import { addMissedMessages, getKnownIds, type MessageQuery } from "./addMissedMessages";

/** Brings a room's newest messages to what the server has. The older ones stay, and with them the reader's place. */
export async function readNewestMessages<Message extends EngineMessage>(
  queryClient: QueryClient,
  messages: MessageQuery<Message>,
) {
  const known = getKnownIds(queryClient, messages.queryKey);
  const reading =
    known.size > 0
      ? addMissedMessages(queryClient, messages, known)
      : queryClient.fetchInfiniteQuery(messages);
  await reading.catch(() => {});
}
