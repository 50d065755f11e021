/*
 * Sends the check of a hint and then invalidates the chat's latest hint, staying pending until a
 * refetch of it has settled.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { postCheckHint } from "@/features/storyRooms/api/postCheckHint";
import { invalidateLatestHint } from "./invalidateLatestHint";

export function useCheckHint({ chatId }: { chatId: string }) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (hintId: string) => postCheckHint({ chatId, hintId }),
    onSuccess: () => invalidateLatestHint({ queryClient, chatId }),
  });
}
