import { useQuery } from "@tanstack/react-query";
import { partyChatQueryKeys } from "./partyChatQueryKeys";

/** The reader's membership of one party. */
export function useGetUserPartyChat(userPartyChatId = "") {
  const {
    data: partyChat,
    error,
    refetch,
  } = useQuery({
    ...partyChatQueryKeys.getUserPartyChat(userPartyChatId),
    enabled: userPartyChatId !== "",
  });
  return { partyChat, error, refetch };
}
