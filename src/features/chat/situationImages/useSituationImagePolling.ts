import { useQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useRef } from "react";
import type { SituationImage, SituationImageTarget } from "@/features/chat/records";
import { NetworkError } from "@/services/http/NetworkError";
import { PENDING_REQUEST_ID } from "./constants";
import { situationImageQueryKeys } from "./situationImageQueryKeys";

type Answer = Pick<SituationImage, "status">;

type Options = SituationImageTarget & {
  /** The picture that is being drawn, if any. */
  runningImage?: SituationImage;
  onComplete?: (answer: Answer) => void;
  onFailed?: (error: Error | null) => void;
};

/** No picture is ready sooner. */
const FIRST_WAIT_MS = 8000;
const WAIT_MS = 2000;
const MOST_RETRIES = 3;
const SERVER_ERROR = 500;

const isOver = (answer?: Answer) => answer?.status === "completed" || answer?.status === "failed";

/** Asks how far a picture is until it is ready or has failed. */
export function useSituationImagePolling({
  chatId,
  messageId,
  type,
  runningImage,
  onComplete,
  onFailed,
}: Options) {
  const requestId = runningImage?.requestId ?? "";
  const isActive = requestId !== "" && requestId !== PENDING_REQUEST_ID;
  const requests = useRef(0);
  const { queryKey, queryFn } = situationImageQueryKeys.getStatus({ chatId, messageId, type, requestId });

  const { data, error } = useQuery({
    queryKey,
    queryFn(context) {
      requests.current += 1;
      return queryFn(context);
    },
    enabled: ({ state }) => isActive && !isOver(state.data),
    refetchInterval({ state }) {
      if (isOver(state.data)) return false;
      // A line that was down must not leave the picture in the making for ever.
      if (state.status === "error") return FIRST_WAIT_MS;
      return requests.current === 1 ? FIRST_WAIT_MS : WAIT_MS;
    },
    retry: (failures, failure) =>
      failures < MOST_RETRIES &&
      !(failure instanceof NetworkError && failure.metadata.statusCode === SERVER_ERROR),
  });

  const finish = useEffectEvent(() => {
    if (!data || !isOver(data)) return;
    requests.current = 0;
    if (data.status === "completed") onComplete?.(data);
    else onFailed?.(error);
  });
  const runningImageStatus = data?.status;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each request ends once
  useEffect(() => finish(), [requestId, runningImageStatus]);

  return { runningImageStatus };
}
