import type { Query } from "@tanstack/react-query";
import { isPassingFailure } from "@/services/http/errors";

const PAUSE_MS = 5000;

/**
 * For queries that the app can't do without: a first load that failed is repeated, not only when the connection or
 * the reader comes back.
 */
export const askUntilAnswered = {
  refetchInterval: ({ state }: Pick<Query, "state">) =>
    state.data === undefined && isPassingFailure(state.error) ? PAUSE_MS : false,
} as const;
