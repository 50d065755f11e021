/*
 * Reads a membership by its id and doesn't ask for an empty one.
 */
import { useQuery } from "@tanstack/react-query";
import { throwWithoutData } from "@/services/query/errorOptions";
import { partyChatQueryKeys } from "./partyChatQueryKeys";

/** The reader's membership of one party. */
export function useGetUserPartyChat(
  userPartyChatId = "",
  { throwOnError = false }: { throwOnError?: boolean } = {},
) {
  // With `throwOnError` set, `throwWithoutData` decides whether an error is thrown; otherwise none
  // is.
  const { data: partyChat } = useQuery({
    ...partyChatQueryKeys.getUserPartyChat(userPartyChatId),
    enabled: userPartyChatId !== "",
    throwOnError: throwOnError && throwWithoutData,
  });
  return { partyChat };
}
