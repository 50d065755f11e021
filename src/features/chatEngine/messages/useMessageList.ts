import { type InfiniteData, useInfiniteQuery } from "@tanstack/react-query";
import type { EngineMessage } from "@/features/chatEngine/records";
import type { MessagePage, MessageQuery } from "./addMissedMessages";

type Options<Message, Selected> = {
  query: MessageQuery<Message>;
  select: (list: InfiniteData<MessagePage<Message>>) => Selected;
  enabled?: boolean;
};

/**
 * A room's cached messages. Its live connection keeps them up to date: all pages read anew, counted from the newest,
 * would take older ones away from under the reader.
 */
export const useMessageList = <Message extends EngineMessage, Selected>({
  query,
  ...options
}: Options<Message, Selected>) =>
  useInfiniteQuery({ ...query, ...options, refetchOnReconnect: false, refetchOnWindowFocus: false });
