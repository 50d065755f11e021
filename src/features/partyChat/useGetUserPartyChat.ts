import { useQuery } from "@tanstack/react-query";
import { isNotFound } from "@/services/http/isNotFound";
import { askAgainWhileGone } from "@/services/query/askAgainWhileGone";
import { throwWithoutData } from "@/services/query/throwWithoutData";
import { PartyChatUserStatus } from "./enums";
import { partyChatQueryKeys } from "./partyChatQueryKeys";

/** The reader's membership of one party. Whoever has left it has none any more. */
export function useGetUserPartyChat(
  userPartyChatId = "",
  { throwOnError = false }: { throwOnError?: boolean } = {},
) {
  const { data, error } = useQuery({
    ...partyChatQueryKeys.getUserPartyChat(userPartyChatId),
    ...askAgainWhileGone,
    enabled: userPartyChatId !== "",
    throwOnError: throwOnError && throwWithoutData,
  });
  const partyChat = data && isNotFound(error) ? { ...data, status: PartyChatUserStatus.DELETED } : data;
  return { partyChat };
}
