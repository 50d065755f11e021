/*
 * Posts that a hint of the chat was checked, then invalidates the chat's latest hint.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { invalidateLatestHint } from "./invalidateLatestHint";
import { postCheckHint } from "./postCheckHint";

export function useCheckHint({ chatId }: { chatId: string }) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (hintId: string) => postCheckHint({ chatId, hintId }),
    // Runs on success only; a failed post leaves the cached hint untouched.
    onSuccess: () => invalidateLatestHint({ queryClient, chatId }),
  });
}
