import type { SituationImage, SituationImageTarget } from "@/features/chat/records";
import { useJobPolling } from "@/services/query/useJobPolling";
import { PENDING_REQUEST_ID } from "./constants";
import { situationImageQueryKeys } from "./situationImageQueryKeys";

type Answer = Pick<SituationImage, "status">;

type Options = SituationImageTarget & {
  /** The picture that is being drawn, if any. */
  runningImage?: SituationImage;
  onComplete?: (answer: Answer) => unknown;
  onFailed?: () => unknown;
};

/** Asks how far a picture is until it is ready or has failed. */
export function useSituationImagePolling({ runningImage, onComplete, onFailed, ...target }: Options) {
  const requestId = runningImage?.requestId ?? "";
  const { data } = useJobPolling({
    query: situationImageQueryKeys.getStatus({ ...target, requestId }),
    isActive: requestId !== "" && requestId !== PENDING_REQUEST_ID,
    isOver: ({ status }) => status === "completed" || status === "failed",
    endsOnError: true,
    onEnd: (end) => (end.status === "completed" ? onComplete?.(end) : onFailed?.()),
  });
  return { runningImageStatus: data?.status };
}
