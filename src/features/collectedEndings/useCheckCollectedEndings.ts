import { useMutation, useQueryClient } from "@tanstack/react-query";
import { postCollectedEndingsCheck } from "./api/postCollectedEndingsCheck";
import { invalidateCollectedEndingsNewStatus } from "./invalidateCollectedEndingsNewStatus";

/** Marks the story's new endings as seen. When that fails, the next look tries again. */
export function useCheckCollectedEndings({ storyId }: { storyId: string }) {
  const queryClient = useQueryClient();
  const { mutate } = useMutation({
    mutationFn: () => postCollectedEndingsCheck({ storyId }),
    onSuccess: () => invalidateCollectedEndingsNewStatus({ queryClient, storyId }),
  });
  return { viewNewCollectedEnding: () => mutate() };
}
