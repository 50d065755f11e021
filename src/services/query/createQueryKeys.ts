/**
 * createQueryKeys("@scope", { entry: (id) => ({ queryKey: [id], queryFn: () => getThing(id) }) }):
 * the cache key is the scope, the entry's name and the entry's parts.
 */
export { createQueryKeys } from "@lukemorales/query-key-factory";
