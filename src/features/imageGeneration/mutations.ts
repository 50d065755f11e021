/*
 * Holds the writes of image generation: ordering images, having a prompt completed, liking and
 * deleting. Ordering is guarded by a balance check and refreshes the balances afterwards. Liking
 * and deleting update no cached data by hand; they invalidate or remove the job's result through
 * the shared query keys, so that the server's state is read again.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { refreshBalances, useGetPebbitInfo } from "@/features/wallet/balance";
import { useGetPebbitCosts } from "@/features/wallet/costs";
import { useExplainShortBalance } from "@/features/wallet/shop";
import { usePaidRequest } from "@/services/http/retry";
import {
  deleteGeneratedImage,
  patchGeneratedImageLike,
  postImageGeneration,
  postPromptAutoComplete,
} from "./api";
import { IMAGE_GENERATION_DEFAULT_PEBBIT_COST } from "./constants";
import { imageGenerationQueryKeys } from "./queries";
import type { GeneratedImageIds, ImageGenerationOptions } from "./records";

export function usePostImageGeneration(onSuccess: (generationId: string) => unknown) {
  const queryClient = useQueryClient();
  const { data: costs } = useGetPebbitCosts();
  const { quantity } = useGetPebbitInfo();
  const explainShortBalance = useExplainShortBalance();
  const { handleErrorWithToast } = useApiErrorHandler();
  const sendPaidRequest = usePaidRequest();
  // The default price stands in while the costs are missing, so the balance check works from the
  // first render.
  const cost = costs?.imageGenerationCost ?? IMAGE_GENERATION_DEFAULT_PEBBIT_COST;

  const { mutate, isPending } = useMutation({
    mutationFn: (options: ImageGenerationOptions) =>
      sendPaidRequest(options, (request) => postImageGeneration(options, request)),
    // The callback's result is returned, so if it is a promise, `isPending` stays true until that
    // has settled.
    onSuccess: ({ generationId }) => onSuccess(generationId),
    onError: handleErrorWithToast,
    // Runs after a failure too. `void` keeps the mutation from waiting for the refresh.
    onSettled: () => void refreshBalances(queryClient),
  });

  return {
    /** Per image. */
    cost,
    isPending,
    generateImages(options: ImageGenerationOptions) {
      if (quantity < cost) explainShortBalance();
      else mutate(options);
    },
  };
}

type PostPromptAutoCompleteVariables = { prompt?: string; onSuccess: (prompt: string) => void };

export const usePostPromptAutoComplete = () =>
  useMutation({
    mutationFn: ({ prompt }: PostPromptAutoCompleteVariables) => postPromptAutoComplete({ prompt }),
    // The callback travels in the variables and is called from the hook's own options, so it still
    // runs if the component has unmounted. After a failure it isn't called, which leaves the
    // caller's text as it was.
    onSuccess: ({ prompt }, { onSuccess }) => onSuccess(prompt),
  });

export function usePatchGeneratedImageLike() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: patchGeneratedImageLike,
    // Returning the promise keeps the mutation pending until a shown result has been read again.
    onSuccess: (_answer, { generationId }) =>
      queryClient.invalidateQueries({
        queryKey: imageGenerationQueryKeys.getImageGenerationResult({ generationId }).queryKey,
      }),
    onError: handleErrorWithToast,
  });
}

type DeleteGeneratedImageVariables = GeneratedImageIds & {
  /** Includes deleted images. */
  imageCount: number;
  onSuccess?: () => void;
};

export function useDeleteGeneratedImage() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ generationId, imageId }: DeleteGeneratedImageVariables) =>
      deleteGeneratedImage({ generationId, imageId }),
    onSuccess(_answer, { generationId, imageCount, onSuccess }) {
      toast({ title: "이미지가 삭제되었어요" });
      // Called before the cache changes, so a screen can start closing before its result is
      // removed.
      onSuccess?.();
      const { queryKey } = imageGenerationQueryKeys.getImageGenerationResult({ generationId });
      // With an `imageCount` of 1 the job has no image left and its entry is removed. With 4 it is
      // refetched, even when this was the last one not yet deleted.
      if (imageCount > 1) return queryClient.invalidateQueries({ queryKey });
      queryClient.removeQueries({ queryKey });
    },
    onError: handleErrorWithToast,
  });
}
