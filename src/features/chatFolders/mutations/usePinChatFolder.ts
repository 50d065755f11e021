/*
 * Pins or unpins a folder with one mutation and then reloads the folder list. Chats keep their
 * folder, so their lists stay untouched.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { patchPinChatFolder } from "@/features/chatFolders/api/patchPinChatFolder";
import { patchUnpinChatFolder } from "@/features/chatFolders/api/patchUnpinChatFolder";
import { getChatFolderListQueryKey } from "@/features/chatFolders/getChatFolderListQueryKey";

type Variables = {
  folderId: string;
  /** Before the change. */
  pinned: boolean;
};

export function usePinChatFolder() {
  const queryClient = useQueryClient();
  return useMutation({
    // pinned: true means the folder is pinned now, so it gets unpinned.
    mutationFn: ({ folderId, pinned }: Variables) =>
      (pinned ? patchUnpinChatFolder : patchPinChatFolder)(folderId),
    onSuccess: () => void queryClient.invalidateQueries({ queryKey: getChatFolderListQueryKey() }),
  });
}
