/*
 * Polls scripted jobs through the hook, with intervals of a few milliseconds and real timers. Each
 * job has its own query client, list of answers and `onEnd` mock, and its components share them.
 * Call counts then show when polling stops.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { renderHook, waitFor } from "@testing-library/react";
import { AxiosError, type AxiosResponse } from "axios";
import type { ReactNode } from "react";
import { NetworkError } from "@/services/http/errors";
import { useJobPolling } from "./useJobPolling";

const refuse = (status: number) =>
  new NetworkError(new AxiosError("", "", undefined, {}, { status, data: {} } as AxiosResponse));

/**
 * Names must differ between tests: the hook remembers ended jobs by query key for the whole
 * module, so a new client doesn't reset them. Each request takes the next answer from the list.
 */
function createJob(name: string, answers: (string | Error)[], options?: { endsOnError: boolean }) {
  const client = new QueryClient();
  const onEnd = jest.fn();
  const queryFn = jest.fn(async () => {
    const answer = answers.shift() ?? "late";
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const show = () =>
    renderHook(
      () =>
        useJobPolling({
          query: { queryKey: [name], queryFn },
          isActive: true,
          isOver: (answer) => answer === "done",
          onEnd,
          initialIntervalMs: 30,
          intervalMs: 10,
          ...options,
        }),
      {
        wrapper: ({ children }: { children: ReactNode }) => (
          <QueryClientProvider client={client}>{children}</QueryClientProvider>
        ),
      },
    );
  return { show, onEnd, queryFn };
}

test("a job is polled despite errors until it ends, and onEnd is called once for all components", async () => {
  // A 500 isn't retried within a request, so five answers mean exactly five calls. The waits
  // between them are 30, 30, 30 and 10 ms: the short interval starts only after the second
  // successful answer.
  const { show, onEnd, queryFn } = createJob("a", ["running", refuse(500), refuse(500), "running", "done"]);
  const first = show();
  show();
  await waitFor(() => expect(onEnd).toHaveBeenCalledWith("done"));
  first.unmount();
  // A component that mounts after the end reads "done" from the cache, and neither fetches nor
  // calls `onEnd` again.
  expect(show().result.current).toEqual({ data: "done", isOver: true });
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(queryFn).toHaveBeenCalledTimes(5);
});

test("with endsOnError a server error stops the polling without calling onEnd", async () => {
  const { show, onEnd, queryFn } = createJob("b", ["running", refuse(500), "done"], { endsOnError: true });
  show();
  await waitFor(() => expect(queryFn).toHaveBeenCalledTimes(2));
  // More than three times the longer interval, so a poll that was still scheduled would have taken
  // "done" by now.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(queryFn).toHaveBeenCalledTimes(2);
  expect(onEnd).not.toHaveBeenCalled();
});
