import { type Query, QueryErrorResetBoundary, useQueryClient } from "@tanstack/react-query";
import { type ReactNode, useState } from "react";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { AppErrorBoundaryFallbackComponentWrapper } from "./AppErrorBoundaryFallbackComponentWrapper";
import { ErrorBoundary } from "./ErrorBoundary";

const isLeftFailure = (query: Query) =>
  query.state.status === "error" && query.state.data === undefined && query.getObserversCount() === 0;

/**
 * Lets a screen that opens ask for what an earlier one didn't get. The query would throw its old failure at once,
 * though the network may long be back; so it has to go before anything below is drawn.
 */
function useForgetFailures() {
  const queryClient = useQueryClient();
  useState(() => queryClient.removeQueries({ predicate: isLeftFailure }));
}

/** Wraps a screen's content: what fails in it leaves the other screens and the tab bar alone. */
export function NetworkErrorBoundary({ children }: { children: ReactNode }) {
  const { canGoBack, goBack } = useRootNavigation();
  useForgetFailures();
  return (
    <QueryErrorResetBoundary>
      <ErrorBoundary
        fallback={(failure) => (
          <AppErrorBoundaryFallbackComponentWrapper
            {...failure}
            onPressBack={canGoBack() ? () => goBack() : undefined}
          />
        )}
      >
        {children}
      </ErrorBoundary>
    </QueryErrorResetBoundary>
  );
}

/** Catches what no screen's own boundary caught. */
export const AppErrorBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={(failure) => <AppErrorBoundaryFallbackComponentWrapper {...failure} />}>
    {children}
  </ErrorBoundary>
);
