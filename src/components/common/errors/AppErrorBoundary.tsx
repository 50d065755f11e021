import type { ReactNode } from "react";
import { AppErrorBoundaryFallbackComponentWrapper } from "./AppErrorBoundaryFallbackComponentWrapper";
import { ErrorBoundary } from "./ErrorBoundary";

/** Catches what no screen's own boundary caught. */
export const AppErrorBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={(failure) => <AppErrorBoundaryFallbackComponentWrapper {...failure} />}>
    {children}
  </ErrorBoundary>
);
