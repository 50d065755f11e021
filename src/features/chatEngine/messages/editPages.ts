import type { InfiniteData, Query, QueryClient } from "@tanstack/react-query";

/** A page on its way brings the list as it was when it was asked for: what changes meanwhile changes again. */
export function editPages<Page>(
  queryClient: QueryClient,
  query: Query,
  change: (list: InfiniteData<Page>) => InfiniteData<Page>,
) {
  const apply = () =>
    void queryClient.setQueryData<InfiniteData<Page>>(query.queryKey, (list) => list && change(list));
  apply();
  if (query.state.fetchStatus !== "idle") query.fetch().then(apply, () => {});
}
