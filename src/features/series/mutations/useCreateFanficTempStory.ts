import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { postTempStory } from "@/features/series/api/postTempStory";

/** Begins the story that somebody writes on a series. */
export function useCreateFanficTempStory() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({ mutationFn: postTempStory, onError: handleErrorWithToast });
}
