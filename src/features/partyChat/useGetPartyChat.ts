import { useQuery } from "@tanstack/react-query";
import { isTransientError } from "@/services/http/errors";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { retryTransientErrors } from "@/services/query/errorOptions";
import { partyChatQueryKeys } from "./partyChatQueryKeys";

/** A party's record. It is read again when its screen comes back to the front. */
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
    enabled: partyChatId !== "",
    subscribed: isFocused,
    retry: retryTransientErrors,
  });
  /** There is no such party any more, or nothing is known of it. */
  const hasFailed = error !== null && !(partyChat && isTransientError(error));
  return { partyChat, isLoading, isError, hasFailed, error, refetch };
}
