import { hashKey, type QueryFunction, type QueryKey, useQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { NetworkError } from "@/services/http/errors";

type Options<JobState, Key extends QueryKey> = {
  /** Fetches the job's state. Each job needs its own key. */
  query: { queryKey: Key; queryFn: QueryFunction<JobState, Key> };
  /** Whether there is a job to poll. */
  isActive: boolean;
  isOver: (state: JobState) => boolean;
  /** Called once for each job. If it rejects, the next component that polls the job calls it again. */
  onEnd: (state: JobState) => unknown;
  /** Also stops polling after a request and its retries have failed. */
  endsOnError?: boolean;
  initialIntervalMs?: number;
  intervalMs?: number;
};

const MAX_RETRIES = 3;
const SERVER_ERROR = 500;

const getStatus = (error: unknown) => (error instanceof NetworkError ? error.metadata.statusCode : undefined);

/** Jobs whose `onEnd` was called, shared by all components. */
const endedJobs = new Set<string>();

/** Polls a job on the server until it is over. Connection errors don't stop the polling. */
export function useJobPolling<JobState, Key extends QueryKey>({
  query,
  isActive,
  isOver,
  onEnd,
  endsOnError = false,
  initialIntervalMs = 8000,
  intervalMs = 2000,
}: Options<JobState, Key>) {
  const hasEnded = ({ data }: { data?: JobState }) => data !== undefined && isOver(data);
  const { data } = useQuery({
    queryKey: query.queryKey,
    queryFn: query.queryFn,
    enabled: ({ state }) => isActive && !hasEnded(state),
    refetchInterval({ state }) {
      if (hasEnded(state) || (endsOnError && state.status === "error")) return false;
      return state.status === "error" || state.dataUpdateCount < 2 ? initialIntervalMs : intervalMs;
    },
    retry: (failures, failure) => failures < MAX_RETRIES && getStatus(failure) !== SERVER_ERROR,
  });

  const job = hashKey(query.queryKey);
  const hasJobEnded = isActive && hasEnded({ data });
  const callOnEnd = useEffectEvent(async () => {
    if (data === undefined || endedJobs.has(job)) return;
    endedJobs.add(job);
    try {
      await onEnd(data);
    } catch {
      endedJobs.delete(job);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each job
  useEffect(() => {
    if (hasJobEnded) void callOnEnd();
  }, [hasJobEnded, job]);

  return { data, isOver: hasJobEnded };
}
