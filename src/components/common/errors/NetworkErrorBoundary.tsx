import { type Query, QueryErrorResetBoundary, useQueryClient } from "@tanstack/react-query";
import { type ReactNode, useState } from "react";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { AppErrorBoundaryFallbackComponentWrapper } from "./AppErrorBoundaryFallbackComponentWrapper";
import { ErrorBoundary } from "./ErrorBoundary";

const isLeftFailure = (query: Query) =>
  query.state.status === "error" && query.state.data === undefined && query.getObserversCount() === 0;

/** Lets a new screen fetch again what failed on an earlier one: the query would throw its old error at once. */
function useRemoveFailedQueries() {
  const queryClient = useQueryClient();
  useState(() => queryClient.removeQueries({ predicate: isLeftFailure }));
}

/** Wraps a screen's content, so that an error doesn't affect other screens. */
export function NetworkErrorBoundary({ children }: { children: ReactNode }) {
  const { canGoBack, goBack } = useRootNavigation();
  useRemoveFailedQueries();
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

/** Catches errors outside the screens' own boundaries. */
export const AppErrorBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={(failure) => <AppErrorBoundaryFallbackComponentWrapper {...failure} />}>
    {children}
  </ErrorBoundary>
);
