import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { useExplainCardRefusal } from "@/components/endings/useEndingCardGeneration";
import {
  useCustomEndingCardStatusPolling,
  useGenerateCustomEndingCard,
} from "@/features/collectedEndings/customCards";
import { collectedEndingsQueryKeys, useGetCollectedEpilogue } from "@/features/collectedEndings/queries";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Options = {
  storyId: string;
  snapshotId: string;
  epilogueId: string;
  onRequested: () => void;
};

/** Each confirmed price brings its own callback. The browser's forward button brings it again, and must not pay. */
const begun = new WeakSet<Options["onRequested"]>();

/** Has a card made as soon as its screen opens, unless one is being made already. */
export function useOwnCard({ storyId, snapshotId, epilogueId, onRequested }: Options) {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const reloadEpilogue = () =>
    void queryClient.invalidateQueries({ queryKey: collectedEndingsQueryKeys.getCollectedEpilogue._def });
  const explainRefusal = useExplainCardRefusal({ onLeave: () => navigation.goBack() });
  const { epilogue, isFetching } = useGetCollectedEpilogue({ snapshotId, epilogueId });
  const { generate, isPending, requestId } = useGenerateCustomEndingCard({
    storyId,
    epilogueId,
    onSuccess: onRequested,
    onError: explainRefusal,
  });
  const { imageUrl, isCompleted, isFailed, isPolling } = useCustomEndingCardStatusPolling({
    epilogueId,
    requestId: requestId ?? epilogue?.requestId,
  });

  const begin = useEffectEvent(() => {
    if (begun.has(onRequested)) return;
    begun.add(onRequested);
    if (!epilogue?.requestId) generate();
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
    isMaking: isPending || isPolling,
    hasFailed: isFailed && !isPending,
    /** The new picture is there before the epilogue has been read anew. */
    imageUrl: isCompleted && epilogue?.endingCardCount === 1 ? imageUrl : primaryEndingCard?.endingImageUrl,
  };
}
