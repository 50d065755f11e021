/*
 * Removes a member through the API, then tells the reader by a toast and has the party's member
 * list fetched again. A failure goes to the shared error toast and leaves the list as it was.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { postKickPartyChatMember } from "@/features/partyChat/api/postKickPartyChatMember";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";

type Variables = { partyChatId: string; userPartyChatId: string; nickname: string };

/** Puts a member out of a party for good. */
export function usePostKickPartyChatMember() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    // The nickname is only for the toast and isn't sent.
    mutationFn: ({ partyChatId, userPartyChatId }: Variables) =>
      postKickPartyChatMember({ partyChatId, userPartyChatId }),
    onSuccess(_answer, { partyChatId, nickname }) {
      toast({ title: `${nickname}님을 내보냈습니다` });
      const { queryKey } = partyChatQueryKeys.getPartyChatMembers(partyChatId);
      // Returning the promise keeps the mutation pending until the refetch of a list on screen has
      // ended, so the member is gone from it by then.
      return queryClient.invalidateQueries({ queryKey });
    },
    onError: handleErrorWithToast,
  });
}
