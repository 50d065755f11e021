/*
 * Sends the chosen card to the server and, once that succeeds, marks the cached data that shows
 * the old choice as stale. Lists go through `refreshEndingCards`, the single epilogue through its
 * own key. Callers get `changePrimary`, which takes the card's id, and `isPending`.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { changePrimaryEndingCard } from "@/features/collectedEndings/api/changePrimaryEndingCard";
import { collectedEndingsQueryKeys } from "@/features/collectedEndings/collectedEndingsQueryKeys";
import { type EndingPlace, refreshEndingCards } from "./refreshEndingCards";

type Options = EndingPlace & {
  epilogueId: string;
  onError?: () => void;
  onSuccess?: (cardId: string) => void;
};

/** Chooses the card that stands for an epilogue. */
export function useChangePrimaryEndingCard({
  epilogueId,
  endingId,
  snapshotId,
  onError,
  onSuccess,
}: Options) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutate: changePrimary, isPending } = useMutation({
    mutationFn: (cardId: string) => changePrimaryEndingCard(epilogueId, cardId),
    onSuccess(_answer, cardId) {
      toast({ title: "대표 이미지를 변경했어요" });
      refreshEndingCards(queryClient, { snapshotId, endingId });
      // The epilogue's key needs both ids, so without a snapshot there is no entry to name.
      if (snapshotId)
        void queryClient.invalidateQueries({
          queryKey: collectedEndingsQueryKeys.getCollectedEpilogue({ snapshotId, epilogueId }).queryKey,
        });
      // The refetches aren't awaited, so the caller may still see the old card here.
      onSuccess?.(cardId);
    },
    onError(error) {
      handleErrorWithToast(error);
      onError?.();
    },
  });
  return { changePrimary, isPending };
}
