import { useQueryClient, useQueryErrorResetBoundary } from "@tanstack/react-query";
import { AppErrorBoundaryFallbackComponent } from "./AppErrorBoundaryFallbackComponent";
import { useNetworkConnected } from "./useNetworkConnected";

type Props = { error: Error; resetError: () => void };

export function AppErrorBoundaryFallbackComponentWrapper({ error, resetError }: Props) {
  const { retryNetworkCheck } = useNetworkConnected();
  const { reset: resetQueries } = useQueryErrorResetBoundary();
  const queryClient = useQueryClient();

  const refresh = async () => {
    if (!(await retryNetworkCheck())) return;
    // Else a query that failed would fail again without asking.
    resetQueries();
    queryClient.removeQueries({ type: "inactive" });
    resetError();
  };
  return <AppErrorBoundaryFallbackComponent error={error} resetError={refresh} />;
}
