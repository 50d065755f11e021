/*
 * Wraps the folder requests in React Query mutations and holds the length rule for folder names.
 * Each hook sends its request, then invalidates the cached lists it affects. Creating a folder
 * with chats, deleting folders and moving chats touch several lists; pinning and renaming touch
 * the folder list alone.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { isApiError } from "@/services/http/errors";
import {
  deleteChatFolder,
  deleteChatFolders,
  patchChatFolder,
  patchMoveChats,
  patchPinChatFolder,
  patchUnpinChatFolder,
  postChatFolder,
} from "./api";
import { getChatFolderListQueryKey, invalidateChatFolderQueries } from "./queries";

export function useCreateChatFolder() {
  const queryClient = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: postChatFolder,
    onSuccess(_folder, { chatIds }) {
      // Only a folder created with chats takes them out of other lists; for an empty or absent
      // chatIds, reloading the folder list is enough. With void, the mutation doesn't wait for the
      // reload.
      if (chatIds?.length) void invalidateChatFolderQueries(queryClient);
      else void queryClient.invalidateQueries({ queryKey: getChatFolderListQueryKey() });
      toast({ title: "보관함이 추가되었어요" });
    },
    onError: () => toast({ title: "보관함 생성에 실패했어요" }),
  });
}

/**
 * Shared by single and bulk deletion, so that both refresh the same lists and show the same
 * messages. Target is whatever the request takes: one id or an array of ids.
 */
function useFolderDeletion<Target>(mutationFn: (target: Target) => Promise<void>) {
  const queryClient = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn,
    onSuccess() {
      void invalidateChatFolderQueries(queryClient);
      toast({ title: "보관함이 삭제되었어요" });
    },
    onError: () => toast({ title: "보관함 삭제에 실패했어요" }),
  });
}

export const useDeleteChatFolder = () => useFolderDeletion(deleteChatFolder);
export const useDeleteChatFolders = () =>
  useFolderDeletion((folderIds: string[]) => deleteChatFolders({ folderIds }));

export function useMoveChats() {
  const queryClient = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: patchMoveChats,
    onSuccess() {
      void invalidateChatFolderQueries(queryClient);
      toast({ title: "선택된 목록이 이동되었어요" });
    },
    onError: () => toast({ title: "잠시 후 다시 시도해주세요" }),
  });
}

type Variables = {
  folderId: string;
  /** Before the request. */
  pinned: boolean;
};

export function usePinChatFolder() {
  const queryClient = useQueryClient();
  return useMutation({
    // The flag is the state before the tap, so true sends the unpin request and false the pin
    // request.
    mutationFn: ({ folderId, pinned }: Variables) =>
      (pinned ? patchUnpinChatFolder : patchPinChatFolder)(folderId),
    onSuccess: () => void queryClient.invalidateQueries({ queryKey: getChatFolderListQueryKey() }),
  });
}

const isInvalidNameError = (error: unknown) => isApiError(error) && error.metadata.statusCode === 400;

export function useRenameChatFolder() {
  const queryClient = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: patchChatFolder,
    onSuccess() {
      void queryClient.invalidateQueries({ queryKey: getChatFolderListQueryKey() });
      toast({ title: "보관함 이름이 수정되었어요" });
    },
    onError(error) {
      toast({
        title: isInvalidNameError(error)
          ? "이모지나 특수문자는 사용할 수 없어요"
          : "보관함 이름 수정에 실패했어요",
      });
    },
  });
}

export const CHAT_FOLDER_NAME_MAX_LENGTH = 32;

/**
 * Spreading a string splits it by code points, not UTF-16 units: 32 moon emojis have length 64 but
 * pass. An emoji joined from several code points counts as several.
 */
export const isOverMaxLength = (text: string) => [...text].length > CHAT_FOLDER_NAME_MAX_LENGTH;

/**
 * Cuts by the same units as the check, so a surrogate pair is never split: 32 moons and "!" make
 * 33 and lose the "!".
 */
export const clampToMaxLength = (text: string) =>
  isOverMaxLength(text) ? [...text].slice(0, CHAT_FOLDER_NAME_MAX_LENGTH).join("") : text;
