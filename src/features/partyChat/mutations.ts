import { useMutation, useMutationState, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import {
  patchChatReplacementModel,
  patchPartyChatSettings,
  patchPartyChats,
  postKickPartyChatMember,
} from "./api";
import { partyChatQueryKeys } from "./queries";
import type { PartyChatSettings } from "./records";

/** Changes a party for all its members; it is done when the party shows the change. */
export function usePatchPartyChats() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: patchPartyChats,
    onSuccess: (_answer, { partyChatId }) =>
      queryClient.invalidateQueries({ queryKey: partyChatQueryKeys.getPartyChat(partyChatId).queryKey }),
    onError: handleErrorWithToast,
  });
}

type Variables = { partyChatId: string; userPartyChatId: string; nickname: string };

/** Puts a member out of a party for good. */
export function usePostKickPartyChatMember() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ partyChatId, userPartyChatId }: Variables) =>
      postKickPartyChatMember({ partyChatId, userPartyChatId }),
    onSuccess(_answer, { partyChatId, nickname }) {
      toast({ title: `${nickname}님을 내보냈습니다` });
      const { queryKey } = partyChatQueryKeys.getPartyChatMembers(partyChatId);
      return queryClient.invalidateQueries({ queryKey });
    },
    onError: handleErrorWithToast,
  });
}

const mutationKey = ["@partyChat", "patchPartyChatSettings"];

/** Changes the reader's settings for all parties, one change at a time. */
export function usePatchPartyChatSettings() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { queryKey } = partyChatQueryKeys.getPartyChatSettings;
  return useMutation({
    mutationKey,
    scope: { id: mutationKey.join() },
    mutationFn: patchPartyChatSettings,
    onSuccess: (_answer, { userTalk }) =>
      queryClient.setQueryData<PartyChatSettings>(
        queryKey,
        (old) => old && { ...old, userTalk: { ...old.userTalk, ...userTalk } },
      ),
    onError: handleErrorWithToast,
  });
}

/** While a change is being saved the switch rests, and what is sent waits: which kind it is isn't settled. */
export const useIsSavingPartyChatSettings = () =>
  useMutationState({ filters: { mutationKey, status: "pending" } }).length > 0;

/** Moves the party to the chat mode that takes the place of its withdrawn one. */
export function usePatchPartyChatReplacementModel(partyChatId: string) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: () => patchChatReplacementModel(partyChatId),
    onSuccess(party) {
      toast({ title: "대화 모드가 변경됐어요" });
      queryClient.setQueryData(partyChatQueryKeys.getPartyChat(partyChatId).queryKey, party);
    },
    onError: handleErrorWithToast,
  });
}
