/*
 * Sends the dismissal of a hint and then invalidates the chat's latest hint, staying pending until
 * a refetch of it has settled.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { postDismissHint } from "@/features/storyRooms/api/postDismissHint";
import { invalidateLatestHint } from "./invalidateLatestHint";

export function useDismissHint({ chatId }: { chatId: string }) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (hintId: string) => postDismissHint({ chatId, hintId }),
    onSuccess: () => invalidateLatestHint({ queryClient, chatId }),
  });
}
