/*
 * Shares the module-level query client with its children, so the cache outlives a remount of this
 * component.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { rootQueryClient } from "@/services/query/rootQueryClient";

export function RootQueryClientProvider({ children }: { children: ReactNode }) {
  return <QueryClientProvider client={rootQueryClient}>{children}</QueryClientProvider>;
}
