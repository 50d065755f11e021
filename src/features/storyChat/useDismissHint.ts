/*
 * Posts that a hint of the chat was dismissed, then invalidates the chat's latest hint.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { invalidateLatestHint } from "./invalidateLatestHint";
import { postDismissHint } from "./postDismissHint";

export function useDismissHint({ chatId }: { chatId: string }) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (hintId: string) => postDismissHint({ chatId, hintId }),
    // Runs on success only; a failed post leaves the cached hint untouched.
    onSuccess: () => invalidateLatestHint({ queryClient, chatId }),
  });
}
