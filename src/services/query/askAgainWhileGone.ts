import type { Query } from "@tanstack/react-query";
import { isNotFound } from "@/services/http/isNotFound";

const PAUSE_MS = 30_000;

/** For what an open room stands on: one wrong word that it is gone doesn't close it for good. */
export const askAgainWhileGone = {
  refetchInterval: ({ state }: Pick<Query, "state">) =>
    state.data !== undefined && isNotFound(state.error) && PAUSE_MS,
} as const;
