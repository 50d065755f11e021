import type { Query } from "@tanstack/react-query";

/**
 * As `throwOnError`: a first load that fails goes to the nearest error boundary; a later one leaves on screen what
 * is there.
 */
export const throwWithoutData = (_error: Error, query: Pick<Query, "state">) =>
  query.state.data === undefined;
