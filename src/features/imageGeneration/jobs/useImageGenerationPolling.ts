import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { getImageGenerationStatus } from "@/features/imageGeneration/api/getImageGenerationStatus";
import { imageGenerationQueryKeys } from "@/features/imageGeneration/imageGenerationQueryKeys";
import type { ImageGenerationType } from "@/features/imageGeneration/records";
import { refreshBalances } from "@/features/wallet/balance";
import { Analytics } from "@/services/analytics/Analytics";
import { useJobPolling } from "@/services/query/useJobPolling";

type Options = {
  generationId: string;
  /** The stored job says that it runs. */
  enabled: boolean;
  screenName: string;
  /** The tab that shows the job; it tells how the job ended. */
  tabType?: ImageGenerationType;
  feMsgId?: string | null;
};

/** Follows a job until it is over. All who follow the same one share the answers. */
export function useImageGenerationPolling({ generationId, enabled, screenName, tabType, feMsgId }: Options) {
  const queryClient = useQueryClient();
  const { answer, isOver } = useJobPolling({
    query: { queryKey: [generationId], queryFn: () => getImageGenerationStatus({ generationId }) },
    isActive: enabled && generationId !== "",
    isOver: ({ status }) => status !== "running",
    onEnd() {
      // What has failed was paid back.
      void refreshBalances(queryClient);
      const { queryKey } = imageGenerationQueryKeys.getImageGenerationResult({ generationId });
      return queryClient.invalidateQueries({ queryKey });
    },
  });

  const logEnd = useEffectEvent(() => {
    if (!tabType || !answer) return;
    const isDone = answer.status === "completed";
    Analytics.logEvent(isDone ? "generate_done" : "generate_fail", {
      ...(isDone && { fe_msg_id: feMsgId }),
      feature_name: "image_create",
      generation_id: generationId,
      is_new: tabType === "generate",
      screen_name: screenName,
      service_detail: "",
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each job ends once
  useEffect(() => {
    if (isOver) logEnd();
  }, [isOver, generationId]);

  return { status: answer?.status };
}
