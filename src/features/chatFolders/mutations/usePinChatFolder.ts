import { useMutation, useQueryClient } from "@tanstack/react-query";
import { patchPinChatFolder } from "@/features/chatFolders/api/patchPinChatFolder";
import { patchUnpinChatFolder } from "@/features/chatFolders/api/patchUnpinChatFolder";
import { changeFoldersAtOnce } from "@/features/chatFolders/changeFoldersAtOnce";

type Variables = {
  folderId: string;
  /** Before the change. */
  pinned: boolean;
};

/** The mark changes at once; the folder's new place comes from the server. */
export function usePinChatFolder() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ folderId, pinned }: Variables) =>
      changeFoldersAtOnce(queryClient, {
        edit: ({ mutateItem }) =>
          mutateItem({ _id: folderId, pinnedAt: pinned ? null : new Date().toISOString() }),
        request: () => (pinned ? patchUnpinChatFolder : patchPinChatFolder)(folderId),
      }),
  });
}
