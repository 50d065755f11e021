/*
 * Connects the error screen to the query cache and to the network state, so that leaving the
 * screen also makes the failed data load again. A refresh first checks the connection, then resets
 * the queries, and clears the boundary last. A press starts it, and for temporary errors so does a
 * return of the connection or of focus.
 */
import {
  focusManager,
  onlineManager,
  useQueryClient,
  useQueryErrorResetBoundary,
} from "@tanstack/react-query";
import { useEffect, useEffectEvent, useState } from "react";
import { isConnected } from "@/platform/connection";
import { AppErrorBoundaryFallbackComponent } from "./AppErrorBoundaryFallbackComponent";
import { classifyError } from "./classifyError";

/**
 * Assumes a connection until the first check has answered.
 */
function useNetworkConnected() {
  const [isNetworkConnected, setIsNetworkConnected] = useState(true);

  const retryNetworkCheck = async (): Promise<boolean> => {
    const answer = await isConnected();
    setIsNetworkConnected(answer);
    return answer;
  };

  useEffect(() => {
    void isConnected().then(setIsNetworkConnected);
  }, []);
  return { isNetworkConnected, retryNetworkCheck };
}

type Failure = { error: Error; resetError: () => void };

/** Retries on a press, and when the connection or the window's focus returns. */
function useRefreshAfterFailure({ error, resetError }: Failure) {
  const { reset: resetQueries } = useQueryErrorResetBoundary();
  const queryClient = useQueryClient();
  const { retryNetworkCheck } = useNetworkConnected();
  const errorType = classifyError(error);
  // Failures that can pass without a change in the app. They alone are retried unasked, and they
  // keep the cache.
  const isTemporary = errorType === "NETWORK_ERROR" || errorType === "SERVER_ERROR_500";

  async function refresh() {
    // While offline, a press leaves the error screen as it is.
    if (!(await retryNetworkCheck())) return;
    // Otherwise a failed query throws its old error again.
    resetQueries();
    // Cached data can be the cause of a render error. After a network error it is all there is.
    if (!isTemporary) queryClient.removeQueries({ predicate: (query) => query.getObserversCount() === 0 });
    // Has to come last: it renders the children again, and they would meet the old query state if
    // the steps above had not run.
    resetError();
  }

  // An effect event sees the latest refresh, so the subscriptions below needn't be renewed on each
  // render.
  const refreshOnReturn = useEffectEvent((isBack: boolean) => {
    if (isBack) void refresh();
  });
  useEffect(() => {
    if (!isTemporary) return;
    const stops = [onlineManager.subscribe(refreshOnReturn), focusManager.subscribe(refreshOnReturn)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [isTemporary]);

  return { errorType, refresh };
}

type Props = { error: Error; resetError: () => void; onPressBack?: () => void };

export function AppErrorBoundaryFallbackComponentWrapper({ error, resetError, onPressBack }: Props) {
  const { errorType, refresh } = useRefreshAfterFailure({ error, resetError });
  return (
    <AppErrorBoundaryFallbackComponent
      error={error}
      errorType={errorType}
      resetError={refresh}
      onPressBack={onPressBack}
    />
  );
}
