import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { changeFoldersAtOnce } from "@/features/chatFolders/changeFoldersAtOnce";
import { invalidateChatFolderQueries } from "@/features/chatFolders/invalidateChatFolderQueries";

type Options<Target> = { remove: (target: Target) => Promise<void>; getIds: (target: Target) => string[] };

import { acceptStatus } from "@/services/http/acceptStatus";

/** Deletes one folder or several. They leave the list at once, and come back when the server refuses. */
export function useFolderDeletion<Target>({ remove, getIds }: Options<Target>) {
  const queryClient = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: (target: Target) =>
      changeFoldersAtOnce(queryClient, {
        edit: ({ removeItems }) => removeItems(getIds(target)),
        request: () => remove(target).catch(acceptStatus(404)),
      }),
    onSuccess() {
      void invalidateChatFolderQueries(queryClient);
      toast({ title: "보관함이 삭제되었어요" });
    },
    onError: () => toast({ title: "보관함 삭제에 실패했어요" }),
  });
}
