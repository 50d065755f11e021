import { QueryErrorResetBoundary } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { AppErrorBoundaryFallbackComponentWrapper } from "./AppErrorBoundaryFallbackComponentWrapper";
import { ErrorBoundary } from "./ErrorBoundary";
import { useForgetFailures } from "./useForgetFailures";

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
