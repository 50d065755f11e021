import type { QueryClient, QueryKey } from "@tanstack/react-query";

/** Forgets a record as soon as no screen shows it: one that does would ask for it again. */
export function dropWhenUnused(queryClient: QueryClient, queryKey: QueryKey) {
  const cache = queryClient.getQueryCache();
  const query = cache.find({ queryKey });
  if (!query) return;
  if (query.getObserversCount() === 0) return cache.remove(query);
  const stop = cache.subscribe((event) => {
    if (event.query !== query || event.type !== "observerRemoved" || query.getObserversCount() > 0) return;
    stop();
    cache.remove(query);
  });
}
