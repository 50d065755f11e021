import { hashKey, type QueryFunction, type QueryKey, useQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { NetworkError } from "@/services/http/errors";

type Options<Answer, Key extends QueryKey> = {
  /** Asks how far the job is. Its key tells jobs apart. */
  query: { queryKey: Key; queryFn: QueryFunction<Answer, Key> };
  /** Whether there is a job at all. */
  isActive: boolean;
  isOver: (answer: Answer) => boolean;
  /** When it rejects, the next view calls it again. */
  onEnd: (answer: Answer) => unknown;
  /** Failed requests end the polling, too, once their retries are used up. */
  endsOnError?: boolean;
  /** No job is done sooner. */
  firstWaitMs?: number;
  waitMs?: number;
};

const MOST_RETRIES = 3;
const SERVER_ERROR = 500;

const getStatus = (error: unknown) => (error instanceof NetworkError ? error.metadata.statusCode : undefined);

/** Jobs whose end was told; a view that scrolls out and back, or a second one, doesn't tell it again. */
const toldJobs = new Set<string>();

/** Asks for a job on the server until it is over. Only its own word ends it: a line that is down comes back. */
export function useJobPolling<Answer, Key extends QueryKey>({
  query,
  isActive,
  isOver,
  onEnd,
  endsOnError = false,
  firstWaitMs = 8000,
  waitMs = 2000,
}: Options<Answer, Key>) {
  const hasEnded = ({ data }: { data?: Answer }) => data !== undefined && isOver(data);
  const { data } = useQuery({
    queryKey: query.queryKey,
    queryFn: query.queryFn,
    enabled: ({ state }) => isActive && !hasEnded(state),
    refetchInterval({ state }) {
      if (hasEnded(state) || (endsOnError && state.status === "error")) return false;
      return state.status === "error" || state.dataUpdateCount < 2 ? firstWaitMs : waitMs;
    },
    retry: (failures, failure) => failures < MOST_RETRIES && getStatus(failure) !== SERVER_ERROR,
  });

  const job = hashKey(query.queryKey);
  const isOverNow = isActive && hasEnded({ data });
  const tellEnd = useEffectEvent(async () => {
    if (data === undefined || toldJobs.has(job)) return;
    toldJobs.add(job);
    try {
      await onEnd(data);
    } catch {
      toldJobs.delete(job);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each job ends once
  useEffect(() => {
    if (isOverNow) void tellEnd();
  }, [isOverNow, job]);

  return { answer: data, isOver: isOverNow };
}
