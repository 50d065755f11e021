import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { saveStoryTaste } from "./api/saveStoryTaste";
import { storyTasteQueryKeys } from "./storyTasteQueryKeys";

/** The home's taste page and open editors load again. */
export function useSaveStoryTaste() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: saveStoryTaste,
    onSuccess() {
      for (const { _def } of [storyTasteQueryKeys, homeQueryKeys])
        void queryClient.invalidateQueries({ queryKey: _def });
    },
    onError: handleErrorWithToast,
  });
}
