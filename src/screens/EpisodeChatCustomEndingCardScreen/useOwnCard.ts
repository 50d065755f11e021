import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { useExplainCardRefusal } from "@/components/endings/customCards/useExplainCardRefusal";
import { collectedEndingsQueryKeys } from "@/features/collectedEndings/collectedEndingsQueryKeys";
import { useCustomEndingCardStatusPolling } from "@/features/collectedEndings/customCards/useCustomEndingCardStatusPolling";
import { useGenerateCustomEndingCard } from "@/features/collectedEndings/customCards/useGenerateCustomEndingCard";
import { useGetCollectedEpilogue } from "@/features/collectedEndings/epilogues/useGetCollectedEpilogue";
import { hasOtherPrice } from "@/features/wallet/hasOtherPrice";
import { NetworkError } from "@/services/http/NetworkError";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Options = {
  storyId: string;
  snapshotId: string;
  epilogueId: string;
  price: number;
  onRequested: () => void;
};

const IS_MADE_ALREADY = 409;

/** Those who confirmed a price come with a callback of their own. A browser's way forward brings it again: that pays nothing. */
const begun = new WeakSet<Options["onRequested"]>();

/** Has a card made as soon as its screen opens, unless one is being made already. */
export function useOwnCard({ storyId, snapshotId, epilogueId, price, onRequested }: Options) {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const reloadEpilogue = () =>
    void queryClient.invalidateQueries({ queryKey: collectedEndingsQueryKeys.getCollectedEpilogue._def });
  const explainRefusal = useExplainCardRefusal({ onLeave: () => navigation.goBack() });
  const { epilogue, isFetching } = useGetCollectedEpilogue({ snapshotId, epilogueId });
  const { generate, order, requestId } = useGenerateCustomEndingCard({
    storyId,
    epilogueId,
    onSuccess: onRequested,
    onError(error) {
      const isConflict = error instanceof NetworkError && error.metadata.statusCode === IS_MADE_ALREADY;
      // The epilogue, read anew, tells which one is being made.
      if (!isConflict || hasOtherPrice(error)) explainRefusal(error);
    },
  });
  const { imageUrl, isCompleted, isFailed, isPolling } = useCustomEndingCardStatusPolling({
    epilogueId,
    requestId: requestId ?? epilogue?.requestId,
  });

  const begin = useEffectEvent(() => {
    if (begun.has(onRequested)) return;
    begun.add(onRequested);
    if (!epilogue?.requestId) generate(price);
  });
  useEffect(() => {
    if (!isFetching) begin();
  }, [isFetching]);

  const { primaryEndingCard } = epilogue ?? {};
  return {
    epilogue,
    /** Here and in the room that led here. */
    reload() {
      reloadEpilogue();
      onRequested();
    },
    generate,
    isMaking: order === "new" || isPolling,
    /** While nobody knows yet whether another one is made. */
    order,
    hasFailed: isFailed && !order,
    /** The new picture is there before the epilogue has been read anew. */
    imageUrl: isCompleted && epilogue?.endingCardCount === 1 ? imageUrl : primaryEndingCard?.endingImageUrl,
  };
}
