import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { characterQueryKeys } from "@/features/content/characterQueryKeys";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import { refreshAfterBlock } from "@/features/content/refreshAfterBlock";
import { userProfileQueryKeys } from "@/features/userProfile/userProfileQueryKeys";
import { postBlockClear } from "./api/postBlockClear";
import { blockTypeMap } from "./blockTypeMap";

/** The pages that a block closes. */
const PAGES = [homeQueryKeys.getStory, characterQueryKeys.getCharacter, userProfileQueryKeys.getProfile];

/** Lifts blocks of one kind. What they hid comes back. */
export function usePostBlockClear() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: postBlockClear,
    onError: handleErrorWithToast,
    onSuccess(_answer, { type }) {
      toast({ title: `${blockTypeMap[type]} 차단을 해제했어요` });
      for (const { _def: queryKey } of PAGES) void queryClient.invalidateQueries({ queryKey });
      void refreshAfterBlock(queryClient);
      return queryClient.invalidateQueries({ queryKey: ["getBlockList", type] });
    },
  });
}
