/*
 * Reads a party's members through the query cache, giving an empty list until they have loaded.
 */
import { useQuery } from "@tanstack/react-query";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";

export function useGetPartyChatMembers(partyChatId: string) {
  const { data, isError, refetch } = useQuery(partyChatQueryKeys.getPartyChatMembers(partyChatId));
  // A failed refetch isn't reported while an earlier list can still be shown.
  return { members: data?.members ?? [], hasFailed: isError && !data, refetch };
}
