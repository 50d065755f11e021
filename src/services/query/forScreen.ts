import type { QueryKey } from "@tanstack/react-query";

/** The same list with pages of its own, so that two screens which show it don't turn each other's. */
export const forScreen = <Query extends { queryKey: QueryKey }>(query: Query, screenName: string): Query => ({
  ...query,
  queryKey: [...query.queryKey, screenName],
});
