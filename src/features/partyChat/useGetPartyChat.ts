import { useQuery } from "@tanstack/react-query";
import { retryUnlessRefused } from "@/services/query/retryUnlessRefused";
import { partyChatQueryKeys } from "./partyChatQueryKeys";

export function useGetPartyChat(partyChatId = "") {
  const {
    data: partyChat,
    isLoading,
    isError,
    error,
    refetch,
  } = useQuery({
    ...partyChatQueryKeys.getPartyChat(partyChatId),
    enabled: partyChatId !== "",
    retry: retryUnlessRefused,
  });
  return { partyChat, isLoading, isError, error, refetch };
}
