import { useQuery } from "@tanstack/react-query";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { askAgainWhileGone } from "@/services/query/askAgainWhileGone";
import { retryUnlessRefused } from "@/services/query/retryUnlessRefused";
import { partyChatQueryKeys } from "./partyChatQueryKeys";

/** A party as it is now: a screen that comes back to the front asks for it again. */
export function useGetPartyChat(partyChatId = "") {
  const isFocused = useIsScreenFocused();
  const {
    data: partyChat,
    isLoading,
    isError,
    error,
    refetch,
  } = useQuery({
    ...partyChatQueryKeys.getPartyChat(partyChatId),
    ...askAgainWhileGone,
    enabled: partyChatId !== "",
    subscribed: isFocused,
    retry: retryUnlessRefused,
  });
  return { partyChat, isLoading, isError, error, refetch };
}
