import { QueryErrorResetBoundary, useQueryClient } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { AppErrorBoundaryFallbackComponent } from "./AppErrorBoundaryFallbackComponent";
import { classifyError } from "./classifyError";
import { ErrorBoundary } from "./ErrorBoundary";
import { useNetworkConnected } from "./useNetworkConnected";

/** Wraps a screen's content: what fails in it leaves the other screens and the tab bar alone. */
export function NetworkErrorBoundary({ children }: { children: ReactNode }) {
  const { retryNetworkCheck } = useNetworkConnected();
  const { canGoBack, goBack } = useRootNavigation();
  const queryClient = useQueryClient();
  return (
    <QueryErrorResetBoundary>
      {({ reset: resetQueries }) => (
        <ErrorBoundary
          fallback={({ error, resetError }) => (
            <AppErrorBoundaryFallbackComponent
              error={error}
              errorType={classifyError(error)}
              resetError={async () => {
                if (!(await retryNetworkCheck())) return;
                resetQueries();
                // What the screen stumbled over may be the data itself.
                queryClient.removeQueries({ type: "inactive" });
                resetError();
              }}
              onPressBack={canGoBack() ? () => goBack() : undefined}
            />
          )}
        >
          {children}
        </ErrorBoundary>
      )}
    </QueryErrorResetBoundary>
  );
}
