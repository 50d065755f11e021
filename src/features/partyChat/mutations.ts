/*
 * Sends changes of a party, its members and the user's settings, and updates the query cache after
 * a success. Some hooks invalidate the affected query, others write the cache directly from the
 * sent values or the answer. The cache is touched only in `onSuccess`, so a failed request leaves
 * it as it was and goes to the error handler.
 */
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

/** Changes a party. Pending until it has been refetched. */
export function usePatchPartyChats() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: patchPartyChats,
    // The mutation waits for the returned promise. A body that dropped it would end the pending
    // state before the refetch is done.
    onSuccess: (_answer, { partyChatId }) =>
      queryClient.invalidateQueries({ queryKey: partyChatQueryKeys.getPartyChat(partyChatId).queryKey }),
    onError: handleErrorWithToast,
  });
}

type Variables = { partyChatId: string; userPartyChatId: string; nickname: string };

/** Removes a member permanently. */
export function usePostKickPartyChatMember() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    // `nickname` stays out of the request; it is among the variables only for the toast.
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

/**
 * Shared by the mutation, its scope and the pending filter below. If they differed,
 * `useIsSavingPartyChatSettings` would miss running saves.
 */
const mutationKey = ["@partyChat", "patchPartyChatSettings"];

/** Changes the user's settings for all parties, one request at a time. */
export function usePatchPartyChatSettings() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { queryKey } = partyChatQueryKeys.getPartyChatSettings;
  return useMutation({
    mutationKey,
    scope: { id: mutationKey.join() },
    mutationFn: patchPartyChatSettings,
    // Lays the sent fields over the cached ones: { viewEnabled: false } over { sendEnabled: true,
    // viewEnabled: true } keeps `sendEnabled` true. Without cached settings the updater returns
    // undefined and nothing is written.
    onSuccess: (_answer, { userTalk }) =>
      queryClient.setQueryData<PartyChatSettings>(
        queryKey,
        (old) => old && { ...old, userTalk: { ...old.userTalk, ...userTalk } },
      ),
    onError: handleErrorWithToast,
  });
}

/** Sending is disabled meanwhile, because the settings decide whether a message is user talk. */
export const useIsSavingPartyChatSettings = () =>
  useMutationState({ filters: { mutationKey, status: "pending" } }).length > 0;

/** Switches the party to the replacement of its removed model. */
export function usePatchPartyChatReplacementModel(partyChatId: string) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: () => patchChatReplacementModel(partyChatId),
    // The answer replaces the whole cached party without a refetch, so it must have the shape that
    // `getPartyChat` loads.
    onSuccess(party) {
      toast({ title: "대화 모드가 변경됐어요" });
      queryClient.setQueryData(partyChatQueryKeys.getPartyChat(partyChatId).queryKey, party);
    },
    onError: handleErrorWithToast,
  });
}
