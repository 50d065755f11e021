import type { Query } from "@tanstack/react-query";
import { isPassingFailure } from "@/services/http/errors";

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 8000;

/**
 * For queries that the app can't do without: a first load that failed is repeated, not only when the connection or
 * the reader comes back.
 */
export const askUntilAnswered = {
  refetchInterval: ({ state }: Pick<Query, "state">) =>
    state.data === undefined &&
    isPassingFailure(state.error) &&
    Math.min(FIRST_PAUSE_MS * 2 ** (state.errorUpdateCount - 1), LONGEST_PAUSE_MS),
} as const;
