import { type InfiniteData, useInfiniteQuery } from "@tanstack/react-query";
import type { EngineMessage } from "@/features/chatEngine/records";
import type { MessagePage, MessageQuery } from "./createMessageListActions";

type Options<Message, Selected> = {
  query: MessageQuery<Message>;
  select: (list: InfiniteData<MessagePage<Message>>) => Selected;
  enabled?: boolean;
};

/** A room's cached messages. Events of its connection keep them up to date, so they need no background refetch. */
export const useMessageList = <Message extends EngineMessage, Selected>({
  query,
  ...options
}: Options<Message, Selected>) =>
  useInfiniteQuery({ ...query, ...options, refetchOnReconnect: false, refetchOnWindowFocus: false });
