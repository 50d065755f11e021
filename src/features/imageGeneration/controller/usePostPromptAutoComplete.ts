import { useMutation } from "@tanstack/react-query";
import { postPromptAutoComplete } from "@/features/imageGeneration/api/postPromptAutoComplete";

type Variables = { prompt?: string; onSuccess: (prompt: string) => void };

/** Where it fails, the words stay as they were written. */
export const usePostPromptAutoComplete = () =>
  useMutation({
    mutationFn: ({ prompt }: Variables) => postPromptAutoComplete({ prompt }),
    onSuccess: ({ prompt }, { onSuccess }) => onSuccess(prompt),
  });
