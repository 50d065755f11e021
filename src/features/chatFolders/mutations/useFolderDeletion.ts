import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { invalidateChatFolderQueries } from "@/features/chatFolders/invalidateChatFolderQueries";

/** What follows on a deletion, of one folder or of several. */
export function useFolderDeletion<Target>(remove: (target: Target) => Promise<void>) {
  const queryClient = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: remove,
    onSuccess() {
      void invalidateChatFolderQueries(queryClient);
      toast({ title: "보관함이 삭제되었어요" });
    },
    onError: () => toast({ title: "보관함 삭제에 실패했어요" }),
  });
}
