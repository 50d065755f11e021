/*
 * Lifts blocks, then confirms with a toast that names their type and invalidates that type's list.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { postBlockClear } from "./api/postBlockClear";
import { blockTypeMap } from "./blockTypeMap";

/** Lifts blocks of one kind. */
export function usePostBlockClear() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: postBlockClear,
    onError: handleErrorWithToast,
    onSuccess(_answer, { type }) {
      toast({ title: `${blockTypeMap[type]} 차단을 해제했어요` });
      // The key must match the one in `getBlockListQuery`. Returning the promise keeps the
      // mutation pending until the active list is reloaded.
      return queryClient.invalidateQueries({ queryKey: ["getBlockList", type] });
    },
  });
}
